/*
 * Shows a door's address, its code and how long that holds, and passes the code to the host's
 * share view when tapped. The card takes both texts ready-made from the door record. Without a
 * code the touch is disabled, so sharing never starts with an empty one.
 */
import { Image, Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
import { RTModule } from "../../../host/RTModule";
import { isAndroid } from "../../../phone/device";
import codeDoor from "../images/codeDoor.png";
import share from "../images/share.png";
import type { DoorCodeRecord } from "./DoorCodes";
import { DoorPasswordStyle as styles } from "./DoorPasswordStyle";

interface Props {
  door: DoorCodeRecord;
  /**
   * Goes into the shared text even where the card doesn't show it.
   */
  unitName: string;
  /** Says which community the door belongs to, where no header does: many have an "东门". */
  named?: boolean;
}

/** A door's visitor code; a tap hands it to a visitor, if there is one. */
export const DoorCodeCard = ({ door, unitName, named }: Props) => (
  <Touch
    style={styles.card}
    accessibilityHint="分享访客码"
    disabled={!door.currentPwd}
    onPress={() => shareCode(door, unitName)}
  >
    <View style={styles.door}>
      <Image source={codeDoor} />
      <Text numberOfLines={1} style={styles.address}>
        {door.address}
      </Text>
      {named && (
        <Text numberOfLines={1} style={styles.unitName}>
          {unitName}
        </Text>
      )}
      <Image source={share} />
    </View>
    <View style={styles.code}>
      <Text style={styles.codeLabel}>访客码：</Text>
      <Text style={styles.digits}>{door.currentPwd}</Text>
    </View>
    <Text style={styles.validity}>{door.memoNew}</Text>
  </Touch>
);

function shareCode({ address, currentPwd, memoNew }: DoorCodeRecord, unitName: string): void {
  // A missing part leaves no loose dash: "A区" and "东门" give "A区-东门", and without a unit name it is
  // "东门".
  const place = [unitName, address].filter(Boolean).join("-");
  const content = `${currentPwd}访客码可在“${place}”使用，${memoNew}`;
  // The host has a separate share view for each platform; both take the same content.
  if (isAndroid()) RTModule.showPasswordOpenDoorShareView({ content });
  else RTModule.showShareView({ content });
}
