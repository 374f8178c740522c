/*
 * Draws one member's tile and, while `showDelete` is set, a cross that reports the member for
 * removal. The parent decides what is possible through the props. The cross is a sibling of the
 * tile, not its child, so it can be pressed while the tile is disabled.
 */
import { Image, Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import cross from "../../images/image_delete.png";
import type { GroupMember } from "./GroupMember";
import { memberTile as styles } from "./memberTile";

interface Props {
  /**
   * A `state` of 0, as a number or a text, adds the waiting note; a missing one becomes
   * "undefined" and adds none.
   */
  data: GroupMember;
  showDelete: boolean;
  /** Left out where a tap does nothing. */
  itemPress?(member: GroupMember): void;
  onDeletePress(member: GroupMember): unknown;
}

/** A member's tile. Whoever was only invited waits in it, too. */
export const FamilyMemberRow = ({ data, showDelete, itemPress, onDeletePress }: Props) => (
  <View>
    <Touch
      style={styles.tile}
      accessibilityRole={itemPress ? "button" : "text"}
      disabled={!itemPress}
      onPress={() => itemPress?.(data)}
    >
      <HeadPicture address={data.icon} size={50} />
      <Text numberOfLines={1} style={styles.name}>
        {data.username}
      </Text>
      {String(data.state) === "0" && <Text style={styles.awaited}>等待加入</Text>}
    </Touch>
    {showDelete && (
      <Touch
        accessibilityLabel={`移出${data.username}`}
        hitSlop={8}
        style={styles.mark}
        onPress={() => onDeletePress(data)}
      >
        <Image source={cross} style={styles.cross} />
      </Touch>
    )}
  </View>
);
