/*
 * Draws one tile of the room grid: a pill with the name, cut to one line, and a delete button over
 * its corner if the room is being edited. The tile that adds a room never gets that button, even
 * with `isEdit` set. Nothing here reacts to a tap on the name, so the page wraps the cell in a
 * Touch where it wants one.
 */
import { Image, Text, View, type ViewProps } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import cross from "../../../../images/image_delete.png";

/** Properties beyond these go to the cell's box. */
interface Props extends ViewProps {
  buttonName: string;
  /** The tile that adds a room. */
  isAdd?: boolean;
  /** The room can be deleted. */
  isEdit?: boolean;
  deletePostion?(): unknown;
}

/** A room in a grid of two columns. */
export const EditableButtonCell = ({ buttonName, isAdd, isEdit, deletePostion, style, ...box }: Props) => (
  <View {...box} style={[styles.cell, style]}>
    <View style={[styles.pill, isAdd && styles.add]}>
      <Text numberOfLines={1} style={styles.name}>
        {buttonName}
      </Text>
    </View>
    {isEdit && !isAdd && (
      <Touch
        accessibilityLabel={`删除${buttonName}`}
        hitSlop={10}
        style={styles.badge}
        onPress={deletePostion}
      >
        <Image source={cross} style={styles.cross} />
      </Touch>
    )}
  </View>
);

/**
 * The 45 are the grid's padding of 15 on both sides and its gap of 15 between the columns, so the
 * two have to change together. A width of 375 gives cells of 165. The cell's top padding leaves
 * room for the badge to stick out above the pill.
 */
const styles = makeStyles(({ width }) => ({
  cell: { width: (width - 45) / 2, paddingTop: 8 },
  pill: {
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  add: { borderColor: colours.green },
  name: { fontSize: 16, color: colours.green },
  badge: { position: "absolute", top: 0, right: 2 },
  cross: { width: 22, height: 22 },
}));
