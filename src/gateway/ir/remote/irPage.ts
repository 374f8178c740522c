import type { Params } from "../../../common/Navigation";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { isAndroid } from "../../../phone/device";
import type { FeebiIrRemote } from "../remotes/FeebiIrRemote";
import type { StepBarStore } from "./bar/StepBarStore";
import menuIcon from "./images/ic_more.png";
import type { FeebiIrKey } from "./keys/FeebiIrKey";

/** Where a remote's page was opened from, its parameter `type`. */
export const IrOpener = {
  /** The steps of adding a remote: it is named and saved here. */
  adding: 1,
  /** The repeater's settings: the remote may be renamed, deleted and taught. */
  settings: 2,
  /** The gateway's home: the remote is only used. */
  home: 3,
} as const;

export interface IrPageParams extends Params {
  device: FeebiIrRemote;
  /** An `IrPageMode`. */
  mode?: number;
  type?: number;
  /** How many screens the adding has stacked, this one included. */
  backStep?: number;
  /** Whoever uses the remote manages the house. */
  isAddMaster?: boolean;
  onAddIr?(remote: FeebiIrRemote): void;
  onUpdateIrDevice?(remote: FeebiIrRemote): void;
  onDeleteIrDevice?(remote: FeebiIrRemote): void;
  /** Gets the key that was picked in the mode for that. */
  onOrderChosen?(key: FeebiIrKey): void;
}

const menu = { rightIco: menuIcon, rightLabel: "更多", rightItemText: undefined };
const button = (rightItemText?: string) => ({ rightIco: undefined, rightItemText });

function rightItem(mode?: number, type?: number): Partial<StepBarStore> {
  if (type === IrOpener.home) return button();
  if (type === IrOpener.settings) return menu;
  switch (mode) {
    case IrPageMode.STUDY:
    case IrPageMode.EDIT:
      return button("完成");
    case IrPageMode.ADD:
      return button(type === IrOpener.adding ? "保存" : "完成");
    case IrPageMode.CHOSEN_ACTION:
      return button();
    default:
      return menu;
  }
}

/** What the title bar shows besides the title. */
export function barFor({ mode, type }: IrPageParams): Partial<StepBarStore> {
  const isMatched = mode === IrPageMode.ADD;
  const isTaught = mode === IrPageMode.STUDY;
  const step = isMatched ? 4 : -1;
  return {
    ...rightItem(mode, type),
    // Whoever teaches a new remote ends that with "完成".
    leftItemText: isTaught && type === IrOpener.adding ? " " : "",
    isDrawBottomLine: !isMatched && !isTaught,
    step,
    maxStep: step,
  };
}

/**
 * How many screens close when a remote has been added. On an iPhone the resident is back on the repeater's settings, on
 * Android on the screen before. An own remote comes here without the screen that matches codes.
 */
export function screensOfAdding(backStep: number, isOwn: boolean): number {
  const toSettings = isAndroid() ? 0 : 1;
  return Math.max(1, backStep - toSettings - (isOwn ? 1 : 0));
}
