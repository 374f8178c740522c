import { PagedList } from "../../common/lists/PagedList";
import { listFrom } from "../../common/replies";
import { askUnit } from "../askUnit";
import type { PassVoucher } from "../PassVoucher";

/** A line of the pass list. */
export interface PassLine {
  pass: PassVoucher;
  isValid: boolean;
  /** Above the first line of a group. */
  heading?: string;
}

interface Passes {
  validList?: PassVoucher[] | null;
  historyList?: PassVoucher[] | null;
}

const group = (passes: PassVoucher[] | null | undefined, heading: string, isValid: boolean): PassLine[] =>
  listFrom(passes).map((pass, place) => ({ pass, isValid, heading: place === 0 ? heading : undefined }));

/** A resident's passes in a community: the valid ones, then whatever else was applied for. */
export const passList = (resident: { userId?: string; unitId?: string }): PagedList<PassLine> =>
  new PagedList(
    async () => {
      const answer = await askUnit<Passes | undefined>("ncov/pass-voucher/query", resident);
      if (!answer.ok) return undefined;
      const { validList, historyList } = answer.data ?? {};
      return [...group(validList, "有效凭证", true), ...group(historyList, "历史申请", false)];
    },
    { whole: true },
  );
