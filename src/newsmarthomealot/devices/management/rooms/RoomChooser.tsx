import { ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { device as phone } from "../../../../phone/device";
import type { ManagedRoom } from "../ManagedRoom";
import { DeviceTile, type PlacedDevice, tileSize } from "./DeviceTile";

interface Props {
  /** The device that is to move; without one nothing is shown. */
  placed?: PlacedDevice;
  /** The last one stands for a new room. */
  rooms: readonly ManagedRoom[];
  onChoose(room: ManagedRoom): void;
  onClose(): void;
}

/** The rooms that a device can move to, beside its tile, which stays lit where it is. */
export function RoomChooser({ placed, rooms, onChoose, onClose }: Props) {
  return (
    <ModalFrame visible={placed !== undefined} dim={colours.shadeDeep} onOutsideTap={onClose}>
      {placed && (
        <>
          <View aria-hidden style={[styles.tile, { left: placed.x, top: placed.y }]}>
            <DeviceTile device={placed.device} />
          </View>
          <View style={[styles.panel, panelPlace(placed, rooms.length)]}>
            <ScrollView contentContainerStyle={styles.rooms}>
              {rooms.map((room, place) => (
                <Touch key={place} style={styles.room} onPress={() => onChoose(room)}>
                  <Text numberOfLines={1} style={styles.name}>
                    {room.groupName}
                  </Text>
                </Touch>
              ))}
            </ScrollView>
          </View>
        </>
      )}
    </ModalFrame>
  );
}

/** Above a tile in the lower half of the window, otherwise below. */
function panelPlace({ x, y }: PlacedDevice, rooms: number) {
  const height = Math.min(200, 40 * Math.floor(rooms / 3) + 40) + 10;
  return {
    height,
    top: y > phone().height / 2 ? y - height - 2 : y + tileSize.height + 2,
    ...(x <= 100 ? { left: x } : { right: 15 }),
  };
}

const panelWidth = (window: number): number => Math.min(310, window - 30);

const styles = makeStyles(({ width }) => ({
  tile: { position: "absolute", pointerEvents: "none" },
  panel: {
    position: "absolute",
    width: panelWidth(width),
    borderRadius: 5,
    backgroundColor: "white",
  },
  rooms: { flexDirection: "row", flexWrap: "wrap", gap: 10, padding: 10 },
  room: {
    // Three to a line.
    width: (panelWidth(width) - 40) / 3,
    height: 30,
    paddingHorizontal: 4,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.greySoft,
    backgroundColor: "white",
  },
  name: { fontSize: 14, color: colours.ink },
}));
