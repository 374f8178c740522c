/*
 * Keeps track of which items of a statement are checked and what they come to. Loading sets the
 * total to zero; from then on a toggle of everything counts it anew from the months, whereas a
 * toggle of a month or an item starts from the total that its action brings and adds or takes away
 * the difference. A toggle that changes nothing returns the scene itself.
 */
import { countFloatAdd, countFloatSub, sumOf, twoDecimals, type Yuan } from "../../common/payment/money";
import type { AccountStatementMonth, ResultData } from "./AccountStatement";
import type { RowCheck, SectionCheck, StatementAction } from "./PaySceneActions";

/** A room's unpaid statement, and what of it is to be paid. */
export interface UnPayDetailListScene {
  resultData: ResultData;
  /** Yuan, with two decimals. */
  sum: string;
  /** How many items are checked. */
  sumNum: number;
  allChecked: boolean;
}

/** Records that a change doesn't touch stay the same ones, so that their rows aren't drawn again. */
export function unPayDetailListSceneReducer(
  scene: UnPayDetailListScene | undefined,
  action: StatementAction,
): UnPayDetailListScene | undefined {
  if (action.type === "InitUnpayDetailListScene") {
    // The flags in the data aren't looked at, so it has to arrive with nothing checked for the
    // zero to be true.
    return { resultData: action.data.resultData, sum: "0.00", sumNum: 0, allChecked: false };
  }
  // A toggle before the statement has been loaded has nothing to work on.
  if (!scene) return scene;
  switch (action.type) {
    case "AllCheckToggle":
      return checkAll(scene, action.data.checked);
    case "SectionCheckToggle":
      return checkMonth(scene, action.data);
    case "RowCheckToggle":
      return checkItem(scene, action.data);
    default:
      return scene;
  }
}

const withAll = (month: AccountStatementMonth, checked: boolean): AccountStatementMonth => ({
  ...month,
  checked,
  items: month.items.map(item => (item.checked === checked ? item : { ...item, checked })),
});

/**
 * Adds up the server's month sums, not the items: 100.50 and 20 give "120.50", with a count of 3.
 */
function checkAll({ resultData }: UnPayDetailListScene, checked: boolean): UnPayDetailListScene {
  const months = [...resultData].map(([name, month]) => [name, withAll(month, checked)] as const);
  const all = months.map(([, month]) => month);
  return {
    resultData: new Map(months),
    sum: checked ? twoDecimals(sumOf(all.map(({ amount }) => amount))) : "0.00",
    sumNum: checked ? all.reduce((count, { items }) => count + items.length, 0) : 0,
    allChecked: checked,
  };
}

function checkMonth(scene: UnPayDetailListScene, { sectionID, ...now }: SectionCheck): UnPayDetailListScene {
  const month = scene.resultData.get(sectionID);
  // Without this, a repeated toggle would still make a new scene, and its rows would be drawn
  // again for nothing.
  if (!month || month.checked === now.checked) return scene;
  // Items already in the wanted state are in the total as they should be. With 60.20 of "202405"
  // checked, choosing the month adds only 40.30 and a count of 1.
  const changed = month.items.filter(({ checked }) => checked !== now.checked);
  const amounts = changed.map(({ amount }) => amount);
  return replaced(scene, sectionID, withAll(month, now.checked), total(now, sumOf(amounts), changed.length));
}

function checkItem(scene: UnPayDetailListScene, check: RowCheck): UnPayDetailListScene {
  const { sectionID, rowID, ...now } = check;
  const month = scene.resultData.get(sectionID);
  const item = month?.items[rowID];
  // A place outside the month gives no item, and a repeated toggle would count the same amount
  // twice; both leave the scene alone.
  if (!item || item.checked === now.checked) return scene;
  const items = month.items.map(one => (one === item ? { ...item, checked: now.checked } : one));
  // Unchecking one item takes the month's own mark away, and checking the last missing one sets
  // it.
  const changed = { ...month, items, checked: items.every(({ checked }) => checked) };
  return replaced(scene, sectionID, changed, total(now, item.amount, 1));
}

function total({ sum, sumNum, checked }: Omit<SectionCheck, "sectionID">, amount: Yuan, count: number) {
  // "120.50" less "40.30" becomes "80.20", with the second decimal put back by `twoDecimals`.
  const added = checked ? countFloatAdd(sum, amount) : countFloatSub(sum, amount);
  return { sum: twoDecimals(added), sumNum: checked ? sumNum + count : sumNum - count };
}

function replaced(
  scene: UnPayDetailListScene,
  name: string,
  month: AccountStatementMonth,
  selected: { sum: string; sumNum: number },
): UnPayDetailListScene {
  // The copy leaves the earlier scene's map untouched, and setting a key that exists keeps its
  // place, so the months stay in the server's order.
  const resultData = new Map(scene.resultData).set(name, month);
  return { resultData, ...selected, allChecked: [...resultData.values()].every(({ checked }) => checked) };
}
