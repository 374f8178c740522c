import { Keyboard } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";

/** Whether the resident wants to leave an application that hasn't been sent. */
export function mayLeave(page: Pick<BasePage, "asks">): Promise<boolean> {
  // The focus would come back to the field after "取消", and empty one that is typed anew.
  Keyboard.dismiss();
  return page.asks({ text: "您尚未完成申请，确定要退出吗?" });
}
