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

export const DELETE_WIDTH = 74;

/** A row that slides to the left and uncovers its delete button. */
export function SwipeToDelete({ onDelete, text, colour, disabled, style, children }: Props) {
  const row = useRef<SwipeRow>(null);
  const press = () => {
    row.current?.closeRow();
    return onDelete();
  };
  return (
    <SwipeRow
      ref={row}
      style={style}
      rightOpenValue={-DELETE_WIDTH}
      disableLeftSwipe={disabled}
      hidden={!disabled && <DeleteButton text={text} colour={colour} onPress={press} />}
    >
      {children}
    </SwipeRow>
  );
}

interface ButtonProps extends Pick<Props, "text" | "colour"> {
  onPress(): unknown;
}

/** Lies behind a row, as wide as the row slides: for rows that need a swipe of their own. */
export const DeleteButton = ({ text = "删除", colour = colours.red, onPress }: ButtonProps) => (
  <Touch style={[styles.button, { backgroundColor: colour }]} dim={0.8} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 0,
    top: 0,
    bottom: 0,
    width: DELETE_WIDTH,
    justifyContent: "center",
    alignItems: "center",
  },
  text: { fontSize: 14, color: "white" },
});
