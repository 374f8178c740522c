/*
 * Supplies the title and the text blocks of the privacy terms, which `DocumentPage` is left to
 * show. The dates and an introduction come first, then the shared `provisions`, and the company's
 * name closes the text like a signature. Names come from `maker`.
 */
import type { Block } from "../../../common/views/DocumentView";
import { dates, indented } from "../documents/agreement";
import { DocumentPage } from "../documents/DocumentPage";
import { maker } from "../documents/maker";
import { provisions } from "./provisions";

const { company, shortName, product } = maker;

/** The terms on which the home's data are kept and passed on. */
export class AIoTPrivacyProtectionProvisions extends DocumentPage {
  override titleLabel = { title: "Corvane家居隐私保护条款" };
  protected override readonly blocks: readonly Block[] = [
    ...dates,
    indented(
      `请您仔细阅读本协议，特别是免除或者限制责任的条款。未成年人应当在监护人陪同下阅读。您注册、登录或者使用${product}，即表示您已阅读并接受本协议。`,
      `本协议适用于您注册、登录和使用${product}的全部行为，由您与${company}（以下简称“${shortName}”）共同订立。`,
      `${shortName}可能随时更新本协议。更新后您继续使用${product}，即表示您接受更新后的协议。`,
    ),
    ...provisions,
    company,
  ];
}
