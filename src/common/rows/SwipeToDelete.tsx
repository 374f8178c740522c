import { type ReactNode, useRef } from "react";
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { colours } from "../colours";
import { SwipeRow } from "../lists/SwipeRow";
import { Touch } from "../Touch";

interface Props {
  /** The button takes no second press while the promise that this returns is open. */
  onDelete(): unknown;
  text?: string;
  /** The button's colour, where it doesn't delete. */
  colour?: string;
  disabled?: boolean;
  /** Margins between rows belong here: on the row itself the button would show in them. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const BUTTON = 74;

/** A row that slides to the left and uncovers its delete button. */
export function SwipeToDelete({
  onDelete,
  text = "删除",
  colour = colours.red,
  disabled,
  style,
  children,
}: Props) {
  const row = useRef<SwipeRow>(null);
  const press = () => {
    row.current?.closeRow();
    return onDelete();
  };
  return (
    <SwipeRow
      ref={row}
      style={style}
      rightOpenValue={-BUTTON}
      disableLeftSwipe={disabled}
      hidden={
        !disabled && (
          <Touch style={[styles.button, { backgroundColor: colour }]} dim={0.8} onPress={press}>
            <Text style={styles.text}>{text}</Text>
          </Touch>
        )
      }
    >
      {children}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 0,
    top: 0,
    bottom: 0,
    width: BUTTON,
    justifyContent: "center",
    alignItems: "center",
  },
  text: { fontSize: 14, color: "white" },
});
