/*
 * Shows the scene bound to a panel key and, when pressed, either opens the choice of a scene or,
 * after a failed load, loads again.
 */
import { observer } from "mobx-react";
import type { Loaded } from "../../../common/Loaded";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import arrow from "../../../images/close_more.png";
import type { FeebiScene } from "../../base/records";
import { rowStyle } from "../../base/views/rowStyle";

interface Props {
  binding: Loaded<Partial<FeebiScene>>;
  onChoose(): void;
}

/** The scene that a key of a scene panel runs. */
export const SceneKeyRow = observer(function SceneKeyRow({ binding, onChoose }: Props) {
  const { data, hasFailed } = binding;
  // Stays undefined until the data is there, so the invitation to bind shows only for a key known
  // to have no scene name.
  const bound = data && (data.senceName || "前往绑定");
  return (
    <SettingItemRow
      title="选择场景"
      value={hasFailed ? "加载失败，点击重试" : bound}
      rightImg={arrow}
      clickable
      onPress={hasFailed ? binding.load : onChoose}
      {...rowStyle}
    />
  );
});
