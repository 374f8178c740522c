import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import { Touch } from "../../../common/Touch";
import unchosen from "../images/icon_uncheck.png";
import type { VoteOption } from "../VoteInfo";

interface Props {
  option: VoteOption;
  /** The mark of a chosen option. */
  chosen: ImageSourcePropType;
  /** Missing while the vote isn't open. */
  onPress?(): void;
  /** What stands beside the mark, and is tapped with it. */
  children: ReactNode;
}

/** An option that can be chosen or dropped. */
export const ChoiceMark = observer(function ChoiceMark({ option, chosen, onPress, children }: Props) {
  return (
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: option.selected }}
      disabled={!onPress}
      style={styles.row}
      onPress={onPress}
    >
      <Image source={option.selected ? chosen : unchosen} style={styles.mark} />
      {children}
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  mark: { width: 20, height: 20, marginRight: 10 },
});
