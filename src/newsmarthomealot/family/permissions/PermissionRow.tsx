/*
 * Draws one permission item as a card that acts as a switch. What it shows comes from the item and
 * from `isChanging`, with no state of its own, so after a tap it keeps the old setting, dimmed,
 * until the store has its answer and updates the item.
 */
import { observer } from "mobx-react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { isAllowed } from "../../base/isAllowed";
import { tilePicture } from "../../devices/management/devicePicture";
import automation from "../../images/automation.png";
import gateway from "../../images/ic_host.png";
import { itemName, type PermissionItem } from "./PermissionItem";

interface Props {
  data: PermissionItem;
  /** A change waits for its answer. */
  isChanging(item: PermissionItem): boolean;
  onPress(item: PermissionItem): void;
}

/**
 * A device type decides first. Without one, an automation or the right "1" gets the automation
 * picture; whatever is left, such as the right "0" or a device of no stated type, gets the
 * gateway.
 */
function pictureOf(item: PermissionItem): ImageSourcePropType | undefined {
  const { deviceType, automaticId, otherId } = item;
  if (deviceType) return tilePicture({ deviceName: itemName(item), deviceType });
  return automaticId || otherId === "1" ? automation : gateway;
}

/** A card that is the switch of what it shows. */
export const PermissionRow = observer(function PermissionRow({ data, isChanging, onPress }: Props) {
  const allowed = isAllowed(data);
  // Only dims the card and tells screen readers. The card can still be pressed; the store drops
  // the second tap.
  const busy = isChanging(data);
  return (
    <Touch
      accessibilityRole="switch"
      accessibilityLabel={itemName(data)}
      accessibilityState={{ checked: allowed, busy }}
      style={[styles.card, busy && styles.busy]}
      onPress={() => onPress(data)}
    >
      <Image source={pictureOf(data)} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.right}>
          <Text style={[styles.rightText, allowed && styles.allowed]}>
            {allowed ? "允许控制" : "不允许控制"}
          </Text>
          <ChoiceMark checked={allowed} style={styles.mark} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {itemName(data)}
        </Text>
      </View>
    </Touch>
  );
});

/**
 * Two cards share a line with 45 of margins and gap: a width of 375 gives 165 each. The height of
 * 82 holds a name of two lines, as 8 + 16 + 6 + 40 + 8 makes 78.
 */
const styles = makeStyles(({ width }) => ({
  card: {
    width: (width - 45) / 2,
    height: 82,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 8,
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 1px 5px rgba(0,0,0,0.15)",
  },
  busy: { opacity: 0.5 },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, alignSelf: "stretch", paddingHorizontal: 8, paddingVertical: 8, gap: 6 },
  right: { flexDirection: "row", justifyContent: "flex-end", alignItems: "center", gap: 4 },
  rightText: { fontSize: 11, lineHeight: 16, color: colours.grey },
  allowed: { color: colours.green },
  mark: { width: 14, height: 14 },
  name: { fontSize: 14, lineHeight: 20, color: colours.ink },
}));
