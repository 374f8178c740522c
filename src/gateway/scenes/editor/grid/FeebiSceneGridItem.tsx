/*
 * Draws scenes as a wrapping grid of tiles and leaves every action to its caller. Which callbacks
 * are passed decides what a tile offers: a tap, a delete badge or a last tile for adding. The
 * sizes derive from the screen's width, so that three cells and two gaps fit in a row, and the
 * circle and its icon scale with the cell.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { OptionalTouch } from "../../../../common/buttons/OptionalTouch";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { CircleOutline } from "../../../../common/widgets/CircleOutline";
import cross from "../../../../images/image_delete.png";
import icon from "../../../base/images/ic_scene_default.png";
import type { FeebiScene } from "../../../base/records";
import { shortSceneName } from "../../../base/scenes";
import add from "../images/add_scene.png";

interface Props {
  scenes: readonly FeebiScene[];
  /**
   * When it is missing, the tile gets no press handler, but looks the same.
   */
  onChoose?(scene: FeebiScene): unknown;
  /** Gives each scene a badge that deletes it. */
  onDelete?(scene: FeebiScene): unknown;
  /** Adds a last tile, for a new scene. */
  onAdd?(): void;
  /** Stands under the tiles. */
  children?: ReactNode;
}

/** Scenes as tiles, three in a row. */
export const FeebiSceneGridItem = ({ scenes, onChoose, onDelete, onAdd, children }: Props) => (
  <ScrollView>
    <View style={styles.grid}>
      {scenes.map(scene => (
        <View key={`${scene.id} ${scene.senceID}`} style={styles.cell}>
          <OptionalTouch
            accessibilityLabel={scene.senceName}
            style={styles.tile}
            onPress={onChoose && (() => onChoose(scene))}
          >
            <Text numberOfLines={1} style={styles.name}>
              {shortSceneName(scene.senceName)}
            </Text>
            <View style={styles.circle}>
              <CircleOutline width={styles.circle.width} height={styles.circle.height} />
              <Image source={icon} style={styles.icon} />
            </View>
          </OptionalTouch>
          {onDelete && (
            <Touch
              accessibilityLabel={`删除${scene.senceName}`}
              hitSlop={10}
              style={styles.badge}
              onPress={() => onDelete(scene)}
            >
              <Image source={cross} style={styles.cross} />
            </Touch>
          )}
        </View>
      ))}
      {onAdd && (
        <View style={styles.cell}>
          <Touch accessibilityLabel="添加场景" style={styles.tile} onPress={onAdd}>
            <Image source={add} style={styles.add} />
          </Touch>
        </View>
      )}
    </View>
    {children}
  </ScrollView>
);

/**
 * The width formula below subtracts two of these for three columns; a different number of columns
 * needs both changed.
 */
const GAP = 11;
/** The badge stands over the tile's corner, which leaves this much of it outside. */
const OVERHANG = 12.5;

const styles = makeStyles(({ width }) => {
  // 15 is the left padding. On the right 2.5 stays free, which with the 12.5 beside the tile makes
  // 15 again. At a width of 375 it is 335.5 / 3, rounded down to 111; rounding up could push the
  // third cell into the next row.
  const cell = Math.floor((width - 2 * GAP - 15 - 2.5) / 3);
  // A cell of 111 gives a circle of 52. The 25-point cross in the cell's corner has its centre
  // exactly on the tile's corner, as OVERHANG is half of 25.
  const circle = Math.round(0.47 * cell);
  return {
    grid: {
      flexDirection: "row",
      flexWrap: "wrap",
      columnGap: GAP,
      rowGap: 32,
      paddingVertical: 32,
      paddingLeft: 15,
    },
    cell: { width: cell, height: cell },
    tile: {
      width: cell - OVERHANG,
      height: cell - OVERHANG,
      marginTop: OVERHANG,
      justifyContent: "center",
      alignItems: "center",
      gap: 6,
      borderRadius: 8,
      backgroundColor: "white",
    },
    name: { fontSize: width > 321 ? 14 : 13, color: colours.ink },
    circle: { width: circle, height: circle, justifyContent: "center", alignItems: "center" },
    icon: { width: 0.6 * circle, height: 0.6 * circle },
    add: { width: circle / 2, height: circle / 2 },
    badge: { position: "absolute", top: 0, right: 0 },
    cross: { width: 25, height: 25 },
  };
});
