/*
 * Draws the keys of irKeyVm.irKeys in a wrapping row, two abreast, and offers a menu for a held
 * key. The menu's entries hand the key on to handlers that come from BaseIrPage, as keyHandlers
 * do.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { BaseIrPage } from "./BaseIrPage";
import type { FeebiIrKey } from "./keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "./keys/FeebiIrKeyUtils";
import { IrKeyBtn } from "./widgets/IrKeyBtn";

/** A remote whose keys the resident adds, names and teaches. */
export class CustomIrKeysPage extends BaseIrPage {
  protected override holdKey(key: FeebiIrKey): void {
    // The button that adds keys can be held like the rest, but there is nothing on it to teach,
    // rename or delete.
    if (FeebiIrKeyUtils.isAddBtn(key.keyCode)) return;
    this.showKeyMenu(key, [
      [FeebiIrKeyUtils.hasIrCode(key) ? "重新学习" : "学习", this._onStudy],
      ["修改名称", this._onChangeKeyName],
      ["删除按键", this._onDelete],
    ]);
  }

  override renderView(): ReactNode {
    return (
      <ScrollView>
        <View style={styles.keys}>
          {this.irKeyVm.irKeys.map(key => (
            <IrKeyBtn
              key={key.id}
              irKey={key}
              width={keyWidth.width}
              height={56}
              style={styles.key}
              {...this.keyHandlers}
            />
          ))}
        </View>
      </ScrollView>
    );
  }
}

/** Two fit side by side. */
const keyWidth = perDevice(({ width }) => ({ width: (width - 2 * THEME.space.pagePadding - 38) / 2 }));

/**
 * Two keys and both paddings leave 38 of the width, which space-between puts between the pair. An
 * odd last key stands at the left.
 */
const styles = makeStyles(() => ({
  keys: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    paddingHorizontal: THEME.space.pagePadding,
  },
  key: { marginTop: 5, marginBottom: 10 },
}));
