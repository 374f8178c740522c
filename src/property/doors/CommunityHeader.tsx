import { Image, Text } from "react-native";
import { Touch } from "../../common/Touch";
import arrow from "../../images/arrowDown.png";
import { DoorVisitorStyle as styles } from "./DoorVisitorStyle";
import community from "./images/community.png";

interface Props {
  name: string;
  open: boolean;
  onPress(): void;
}

/** Above a community's doors; a tap shows or hides them. */
export const CommunityHeader = ({ name, open, onPress }: Props) => (
  <Touch
    style={[styles.header, !open && styles.closedHeader]}
    accessibilityState={{ expanded: open }}
    onPress={onPress}
  >
    <Image source={community} />
    <Text numberOfLines={1} style={styles.community}>
      {name}
    </Text>
    <Image source={arrow} style={!open && styles.closedArrow} />
  </Touch>
);
