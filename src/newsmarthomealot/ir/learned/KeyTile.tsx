/*
 * Draws learned keys as tiles of one fixed size that wrap in a grid. A press hands on the button
 * itself; a hold first measures where the tile stands, and hands on both as a `PlacedKey`, from
 * which another layer can draw the same tile in the same place.
 */
import { type ReactNode, useRef } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { placeInWindow } from "../../../common/layers/placeInWindow";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import type { IrButton } from "../remote/records";

/** A key whose tile stands here in the window. */
export interface PlacedKey {
  button: IrButton;
  x: number;
  y: number;
}

interface Props {
  button: IrButton;
  onPress?(button: IrButton): void;
  onHold?(placed: PlacedKey): void;
}

/** A learned key. */
export function KeyTile({ button, onPress, onHold }: Props) {
  const tile = useRef<View>(null);
  // Measured at each hold and not kept, since the tile's place in the window changes when the keys
  // scroll.
  const hold = () => placeInWindow(tile.current, ({ x, y }) => onHold?.({ button, x, y }));
  return (
    <View ref={tile} collapsable={false}>
      <Touch style={styles.tile} onPress={() => onPress?.(button)} onLongPress={onHold && hold}>
        <Text numberOfLines={2} style={styles.name}>
          {button.buttonName}
        </Text>
      </Touch>
    </View>
  );
}

export const KeyGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

/**
 * Also the grid's padding, so a row has four gaps: at a width of 375 a tile gets (375 - 60) / 3 =
 * 105.
 */
const GAP = 15;

/** Three fit side by side. */
export const keySize = perDevice(({ width }) => ({ width: Math.floor((width - 4 * GAP) / 3), height: 50 }));

const styles = makeStyles(() => ({
  grid: { flexDirection: "row", flexWrap: "wrap", alignSelf: "stretch", gap: GAP, padding: GAP },
  tile: {
    ...keySize,
    paddingHorizontal: 5,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 1px 4px rgba(0,0,0,0.15)",
  },
  name: { fontSize: 14, lineHeight: 18, color: colours.ink, textAlign: "center" },
}));
