import type { Ref } from "react";
import { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";

/** Asks for a new room's name. Open it with `showByObj`. */
export const RoomNameDialog = ({ ref }: { ref: Ref<AIoTTextInputDialog> }) => (
  <AIoTTextInputDialog
    ref={ref}
    title="分组名称"
    placeholder="请输入分组名称"
    maxLength={20}
    maxLengthAlert={10}
  />
);
