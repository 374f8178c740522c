/*
 * Gives FixedKeysPage the codes and rows of a set-top box's keypad, and leaves to it the drawing,
 * the pads and what holding a key does.
 */
import { FixedKeysPage } from "./FixedKeysPage";
import { StbCode } from "./keys/keyCodes";

/** The remote of a set-top box. */
export class StbPage extends FixedKeysPage {
  protected override readonly codes = StbCode;
  protected override readonly firstRow = [StbCode.KEY_POWER, StbCode.KEY_GUIDE];
  protected override readonly rows = [
    [StbCode.KEY_1, StbCode.KEY_2, StbCode.KEY_3],
    [StbCode.KEY_4, StbCode.KEY_5, StbCode.KEY_6],
    [StbCode.KEY_7, StbCode.KEY_8, StbCode.KEY_9],
    [StbCode.KEY_OK, StbCode.KEY_0, StbCode.KEY_BACK],
  ];
}
