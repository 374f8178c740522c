/*
 * Supplies the text of the agreement on the property office's access; showing it is left to
 * `DocumentPage`. The blocks appear in the order of the array: dates, introduction, then the
 * sections with their headings.
 */
import type { Block } from "../../../common/views/DocumentView";
import { dates, indented, section } from "../documents/agreement";
import { DocumentPage } from "../documents/DocumentPage";
import { maker } from "../documents/maker";

const { company, shortName } = maker;

/** What the property office learns of a home while the security service runs. */
export class AIoTPropertyVisitProtocol extends DocumentPage {
  override titleLabel = { title: "小区物业访问协议" };
  /**
   * The numbers of sections and clauses are part of the texts, so adding or moving one means
   * renumbering those after it by hand. The second section lists what an alarm message contains
   * and has to agree with what is really sent.
   */
  protected override readonly blocks: readonly Block[] = [
    ...dates,
    indented(
      `小区安全服务由${company}（以下简称“${shortName}”）提供。您离家时开启本服务，小区物业人员将协助照看您的房屋；您回家后关闭本服务，即收回物业的访问权限。`,
      `本协议约定小区安全服务运行期间您与${shortName}之间的权利和义务。您点击同意，即表示您接受本协议的全部条款。`,
      `${shortName}可能适时更新本协议。更新后您继续使用本服务，即表示您接受更新后的协议。`,
    ),
    section(
      "一、什么是小区物业",
      "1. 本协议所称小区物业，是指您的认证房屋所在小区的物业管理处，包括其安保人员、管理人员以及监控屏幕。",
    ),
    section(
      "二、服务运行后，小区物业会获得哪些数据",
      "1. 当您已布防的传感器发生报警时，系统会向您所在小区的物业发送一条消息，内容包括：",
      "（1）小区的编号和名称；",
      "（2）房屋的位置，例如单元和房号；",
      "（3）报警设备的名称；",
      "（4）报警的类型。",
    ),
    section(
      "三、如何撤销本协议",
      "1. 您可以在服务详情页点击开关取消服务，物业的访问随即停止。",
      "2. 取消服务即撤销授权，此后不再有任何数据发送给小区物业。",
    ),
    section(
      "四、忘记关闭服务的隐私风险",
      `1. ${shortName}无法得知您何时不再希望发送数据。因您忘记关闭服务而继续发送的数据，${shortName}不承担责任。`,
    ),
    section(
      "五、安全保障的范围",
      "1. 小区物业无法完全保证您的住宅、财产和人身安全，只能协助减少损失。请您同时采取必要的安全措施。",
    ),
  ];
}
