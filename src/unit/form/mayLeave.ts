import type { BasePage } from "../../common/pages/BasePage";

/** Whether the resident wants to leave an application that hasn't been sent. */
export const mayLeave = (page: Pick<BasePage, "asks">): Promise<boolean> =>
  page.asks({ text: "您尚未完成申请，确定要退出吗?" });
