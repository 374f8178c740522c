import { runInAction } from "mobx";
import { currentGroupId } from "../../../smartHome/FB";
import type { SceneItem } from "../../base/SceneItem";
import type { SceneHome } from "./SceneHome";

// Each answers what the resident is to be told: nothing while an earlier command for the scene is under way, or when
// they have turned to another home meanwhile.

const FAILED = "执行失败";

export async function runScene(home: SceneHome, item: SceneItem): Promise<string | undefined> {
  const outcome = await send(item, () => home.controlScene(item));
  return outcome && (outcome === "done" ? `\n${item.automaticName} 执行完毕\n` : FAILED);
}

/** Enables an automation, or disables it. */
export async function switchScene(home: SceneHome, item: SceneItem): Promise<string | undefined> {
  const state = item.automaticState === 1 ? 0 : 1;
  const outcome = await send(item, () => home.setLinkageState(item, state));
  if (outcome !== "done") return outcome && FAILED;
  runInAction(() => {
    item.automaticState = state;
  });
  return `\n${item.automaticName} ${state ? "已启用\n\n等待条件自动触发\n" : "已禁用\n\n即使条件满足也不会被触发\n"}`;
}

/** Shows the scene as busy until the command is answered. Run twice, it would turn a television off again. */
async function send(
  item: SceneItem,
  command: () => Promise<boolean>,
): Promise<"done" | "refused" | undefined> {
  if (item.isControl) return undefined;
  const busy = (isControl: boolean) => runInAction(() => Object.assign(item, { isControl }));
  const group = currentGroupId();
  busy(true);
  const agreed = await command();
  busy(false);
  if (group !== currentGroupId()) return undefined;
  return agreed ? "done" : "refused";
}
