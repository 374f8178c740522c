import { observer } from "mobx-react";
import { useRef } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { placeInWindow } from "../../../../common/layers/placeInWindow";
import { makeStyles, perDevice } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { tilePicture } from "../devicePicture";

/** A device whose tile stands here in the window. */
export interface PlacedDevice {
  device: AIoTDeviceRecord;
  x: number;
  y: number;
}

interface Props {
  device: AIoTDeviceRecord;
  onOpen?(device: AIoTDeviceRecord): void;
  /** The device is to move to another room. */
  onMove?(placed: PlacedDevice): void;
}

/** A device on the room management screen. */
export const DeviceTile = observer(function DeviceTile({ device, onOpen, onMove }: Props) {
  const tile = useRef<View>(null);
  const move = () => placeInWindow(tile.current, ({ x, y }) => onMove?.({ device, x, y }));
  return (
    <View ref={tile}>
      <Touch style={styles.card} onPress={() => onOpen?.(device)} onLongPress={move}>
        <Image source={tilePicture(device)} style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {device.deviceName}
        </Text>
      </Touch>
      <Touch style={styles.edit} accessibilityLabel={`编辑${device.deviceName}的分组`} onPress={move}>
        <Text style={styles.editText}>编辑</Text>
      </Touch>
    </View>
  );
});

/** Two tiles fit side by side. */
export const tileSize = perDevice(({ width }) => ({ width: (width - 45) / 2, height: (width - 45) / 4 }));

const NAME_HEIGHT = 20;

const styles = makeStyles(() => {
  // A small phone's tiles are too low for the whole picture above the name.
  const picture = Math.min(50, tileSize.height - NAME_HEIGHT - 10);
  return {
    card: {
      ...tileSize,
      paddingHorizontal: 10,
      justifyContent: "center",
      borderRadius: 5,
      backgroundColor: "white",
      boxShadow: "0 1px 5px rgba(0,0,0,0.15)",
    },
    picture: { width: picture, height: picture },
    name: { fontSize: 14, lineHeight: NAME_HEIGHT, color: colours.ink },
    edit: { position: "absolute", right: 0, top: 0, padding: 15 },
    editText: { fontSize: 14, color: colours.green },
  };
});
