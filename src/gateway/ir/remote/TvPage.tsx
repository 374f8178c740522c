/*
 * Gives FixedKeysPage a television's codes and rows; the last row has just two keys, which the
 * row's space-between puts at its two ends.
 */
import { FixedKeysPage } from "./FixedKeysPage";
import { TvCode } from "./keys/keyCodes";

export class TvPage extends FixedKeysPage {
  protected override readonly codes = TvCode;
  protected override readonly firstRow = [TvCode.KEY_POWER, TvCode.KEY_MUTE];
  protected override readonly rows = [
    [TvCode.KEY_1, TvCode.KEY_2, TvCode.KEY_3],
    [TvCode.KEY_4, TvCode.KEY_5, TvCode.KEY_6],
    [TvCode.KEY_7, TvCode.KEY_8, TvCode.KEY_9],
    [TvCode.KEY_SELECT, TvCode.KEY_0, TvCode.KEY_TV_AV],
    [TvCode.KEY_OK, TvCode.KEY_BACK],
  ];
}
