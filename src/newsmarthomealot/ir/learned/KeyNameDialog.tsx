import type { Ref } from "react";
import { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";

/** Asks for a key's new name. Open it with `showByObj`. */
export const KeyNameDialog = ({ ref }: { ref: Ref<AIoTTextInputDialog> }) => (
  <AIoTTextInputDialog ref={ref} title="按键名称" placeholder="输入按钮名称" maxLength={10} />
);
