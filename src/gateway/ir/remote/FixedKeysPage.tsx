/*
 * Draws a keypad from lists of key codes that a subclass gives: a first row, further rows, then
 * the pads for volume, direction and channel. Each code is turned into its key by this.key as the
 * page is drawn, and the buttons share the same handlers. Holding a key leads to learning, with
 * the power key as the gate for the others.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { BaseIrPage } from "./BaseIrPage";
import type { FeebiIrKey } from "./keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "./keys/FeebiIrKeyUtils";
import type { StbCode, TvCode } from "./keys/keyCodes";
import { IrAddSubButton } from "./widgets/IrAddSubButton";
import { IrDirection } from "./widgets/IrDirection";
import { IrKeyBtn } from "./widgets/IrKeyBtn";

/** The keys that televisions and set-top boxes have alike. */
type SharedKey = Exclude<keyof typeof TvCode & keyof typeof StbCode, "prototype">;

/** A remote whose keys are always the same, each in its place. */
export abstract class FixedKeysPage extends BaseIrPage {
  /**
   * Typed by the names that both code tables have, so the pads can be drawn from either table even
   * where the numbers behind a name differ.
   */
  protected abstract readonly codes: Record<SharedKey, number>;
  /** From the second row on. */
  protected abstract readonly rows: readonly (readonly number[])[];
  protected abstract readonly firstRow: readonly number[];

  /** The power key is learned first: it shows that the repeater stands well. */
  protected override holdKey(key: FeebiIrKey): void {
    const { KEY_POWER } = this.codes;
    // Three cases. With no code on the power key, any other key gives just the message, even one
    // that was learned before. A key with a code gets the menu. What is left, such as the power
    // key at the start, goes straight to learning.
    if (key.keyCode !== KEY_POWER && !FeebiIrKeyUtils.hasIrCode(this.key(KEY_POWER)))
      this.showToast('请先学习"开/关"按键');
    else if (FeebiIrKeyUtils.hasIrCode(key))
      this.showKeyMenu(key, [
        ["重新学习", this._onStudy],
        ["清空状态", this._onDelete],
      ]);
    else this._onStudy(key);
  }

  override renderView(): ReactNode {
    const { codes, keyHandlers: handlers } = this;
    return (
      <ScrollView contentContainerStyle={styles.keys}>
        {this.renderRow(this.firstRow)}
        {this.rows.map(row => this.renderRow(row, styles.inner))}
        <View style={styles.pads}>
          <IrAddSubButton
            addIrKey={this.key(codes.KEY_COLUMN_ADD)}
            subIrKey={this.key(codes.KEY_COLUMN_SUB)}
            text="音量"
            height={sizes.pad}
            {...handlers}
          />
          <IrDirection
            upIrKey={this.key(codes.KEY_UP)}
            leftIrKey={this.key(codes.KEY_LEFT)}
            sureIrKey={this.key(codes.KEY_MENU)}
            rightIrKey={this.key(codes.KEY_RIGHT)}
            downIrKey={this.key(codes.KEY_DOWN)}
            size={sizes.pad}
            {...handlers}
          />
          <IrAddSubButton
            addIrKey={this.key(codes.KEY_CHANNEL_ADD)}
            subIrKey={this.key(codes.KEY_CHANNEL_SUB)}
            text="节目"
            height={sizes.pad}
            {...handlers}
          />
        </View>
      </ScrollView>
    );
  }

  /**
   * The first code is the row's React key and each code its button's, so a row mustn't be empty,
   * rows mustn't begin alike, and a code mustn't come twice in a row.
   */
  private renderRow(row: readonly number[], style?: object): ReactNode {
    return (
      <View key={row[0]} style={[styles.row, style]}>
        {row.map(code => (
          <IrKeyBtn
            key={code}
            irKey={this.key(code)}
            width={sizes.key}
            height={sizes.key}
            {...this.keyHandlers}
          />
        ))}
      </View>
    );
  }
}

/** On a short phone the keys are smaller, so that all are in sight. */
const sizes = perDevice(({ height }) => (height < 600 ? { key: 52, pad: 140 } : { key: 60, pad: 160 }));

const styles = makeStyles(() => {
  // Height left over on a tall screen is shared by flexGrow, one part to a row and two to the
  // pads. StbPage has five rows, so seven parts: of 70 to spare a row gets 10 and the pads 20.
  const line = { flexDirection: "row", justifyContent: "space-between", alignItems: "center" } as const;
  return {
    keys: { flexGrow: 1, paddingHorizontal: THEME.space.pagePadding },
    row: { ...line, flexGrow: 1 },
    inner: { paddingHorizontal: 30 },
    pads: { ...line, flexGrow: 2 },
  };
});
