import { useState } from "react";
import { LocalStore, stored } from "../../../common/LocalStore";
import { useLife } from "../../../common/useLife";
import { RemoteTip } from "./RemoteTip";

/** Kept on the phone once a first remote was taught: from then on nobody needs to be told how. */
const TOLD = "haveSaveMatchingKeyTimes";

/** Tells how keys are learned, once on each phone. */
export function LearningTip() {
  const [isShown, setShown] = useState(false);
  useLife(life => {
    const tell = life.whileOpen((value: number | null | Error) => {
      if (typeof stored(value) === "number") return;
      setShown(true);
      LocalStore.saveData(TOLD, 1);
    });
    LocalStore.inquireData<number>(TOLD, tell);
  });
  return isShown && <RemoteTip text="请长按要学习的按键进入学码状态" onEnd={() => setShown(false)} />;
}
