/*
 * Fits five keys of a remote into an arrow pad: each is turned into a name, an icon, a text style
 * and two handlers, with `useKeyPress` deciding what a press does in the page's mode.
 */
import { observer } from "mobx-react";
import { colours } from "../../../../common/colours";
import { ArrowPad, type PadKey } from "../../../../common/widgets/ArrowPad";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "../keys/FeebiIrKeyUtils";
import { type IrKeyHandlers, nameOf, useKeyPress } from "./keyPress";

interface Props extends IrKeyHandlers {
  leftIrKey: FeebiIrKey;
  upIrKey: FeebiIrKey;
  rightIrKey: FeebiIrKey;
  downIrKey: FeebiIrKey;
  /** In the middle. */
  sureIrKey: FeebiIrKey;
  size: number;
}

export const IrDirection = observer(function IrDirection(props: Props) {
  const { leftIrKey, upIrKey, rightIrKey, downIrKey, sureIrKey, size } = props;
  const { isLearned, press, hold } = useKeyPress(props, "该按键未学习，请先学习");
  // The ground is common to all five, so a single learned key lights it. Its picture follows from
  // the left key's code.
  const isAnyLearned = [leftIrKey, upIrKey, rightIrKey, downIrKey, sureIrKey].some(isLearned);
  // Icon and colour go by the key itself: beside a learned key, an unlearned one stays grey.
  const padKey = (key: FeebiIrKey): PadKey => ({
    name: nameOf(key),
    icon: FeebiIrKeyUtils.getKeyImg(key.keyCode)[isLearned(key) ? 0 : 1],
    textStyle: {
      fontSize: FeebiIrKeyUtils.getKeyFontSize(key.keyCode),
      color: isLearned(key) ? colours.green : colours.grey,
    },
    onPress: () => press(key),
    onLongPress: () => hold(key),
  });
  return (
    <ArrowPad
      size={size}
      ground={FeebiIrKeyUtils.getKeyBgImg(leftIrKey.keyCode)[isAnyLearned ? 0 : 1]}
      up={padKey(upIrKey)}
      left={padKey(leftIrKey)}
      centre={padKey(sureIrKey)}
      right={padKey(rightIrKey)}
      down={padKey(downIrKey)}
    />
  );
});
