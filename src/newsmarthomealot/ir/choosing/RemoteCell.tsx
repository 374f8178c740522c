/*
 * Provides the two cells of a blaster's grid: one for a remote, with its picture and name, and one
 * with a plus for adding another. Both share one style, so that they are equally large in the
 * grid, and both leave the action to the page.
 */
import { observer } from "mobx-react";
import { Image, Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import picture from "../../images/ic_remote_control.png";
import plus from "../../images/ir_tv_up.png";
import type { IrVirtualDevice } from "../remote/records";

interface Props {
  remote: IrVirtualDevice;
  onPress(remote: IrVirtualDevice): void;
}

/**
 * As an observer it redraws when the name of an observable remote changes, without a reload of the
 * list.
 */
export const RemoteCell = observer(function RemoteCell({ remote, onPress }: Props) {
  return (
    <Touch style={styles.cell} onPress={() => onPress(remote)}>
      <Image source={picture} style={styles.picture} />
      <Text numberOfLines={2} style={styles.name}>
        {remote.deviceName}
      </Text>
    </Touch>
  );
});

/**
 * The cell has no text, so the label is what a screen reader says.
 */
export const AddRemoteCell = ({ onPress }: { onPress(): void }) => (
  <Touch accessibilityLabel="添加遥控器" style={[styles.cell, styles.add]} onPress={onPress}>
    <Image source={plus} style={styles.plus} />
  </Touch>
);

/**
 * Two cells of 0.44 and three spaces of 0.04 fill the window: at 375 wide, 2 × 165 + 3 × 15. A
 * change of this share must be matched in the page's grid.
 */
const styles = makeStyles(({ width }) => ({
  cell: {
    width: 0.44 * width,
    height: 85,
    paddingHorizontal: 10,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 1px 5px rgba(0,0,0,0.15)",
  },
  add: { justifyContent: "center" },
  picture: { width: 40, height: 40 },
  plus: { width: 30, height: 30 },
  name: { flex: 1, marginLeft: 6, fontSize: 14, color: colours.ink },
}));
