/*
 * Pads a view at the bottom by the part the keyboard covers. Keyboard events supply the keyboard's
 * top edge and onLayout the view's frame; the overlap is worked out anew at each drawing. Only the
 * "padding" behavior has an effect.
 */
import { useEffect, useState } from "react";
import type { KeyboardAvoidingViewProps, KeyboardEvent, LayoutRectangle } from "react-native";
import { View } from "react-native-web";
import { isAndroid } from "../../../src/phone/device";
import { Keyboard } from "./Keyboard";

/** Leaves as much of itself free as the keyboard covers. The browser's own one does nothing. */
export function KeyboardAvoidingView({
  behavior,
  keyboardVerticalOffset = 0,
  style,
  ...props
}: KeyboardAvoidingViewProps) {
  const [frame, setFrame] = useState<LayoutRectangle>();
  const [top, setTop] = useState<number>();
  useEffect(() => {
    // Keyboard sends the "Will" events on iOS alone, so Android has to wait for the "Did" ones.
    const [comes, goes] = isAndroid()
      ? (["keyboardDidShow", "keyboardDidHide"] as const)
      : (["keyboardWillShow", "keyboardWillHide"] as const);
    const follow = (event: KeyboardEvent) => setTop(event.endCoordinates.screenY);
    const listeners = [
      Keyboard.addListener(comes, follow),
      Keyboard.addListener(goes, () => setTop(undefined)),
    ];
    return () => {
      for (const { remove } of listeners) remove();
    };
  }, []);
  // A frame ending at 800 with the keyboard's top at 500 gives 300; a view ending above the
  // keyboard gives 0.
  const covered =
    frame && top !== undefined ? Math.max(frame.y + frame.height + keyboardVerticalOffset - top, 0) : 0;
  return (
    <View
      {...props}
      style={[style, behavior === "padding" && { paddingBottom: covered }]}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
    />
  );
}
