import { type RefObject, useRef } from "react";
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
} from "react-native";
import { isAndroid } from "../../phone/device";

interface Props extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** What an iPhone itself leaves under a field. */
const GAP = 15;

/**
 * The fields of a form within `AboveKeyboard`. An iPhone's scroll view makes room for a keyboard, but not for a foot that
 * the keyboard lifts. So this one shrinks, and then shows the field that is typed in, as Android's does by itself.
 */
export function FormScroll({ ref, children, ...props }: Props) {
  const own = useRef<ScrollView>(null);
  const view = ref ?? own;
  const content = useRef<View>(null);
  const showField = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const field = TextInput.State.currentlyFocusedInput();
    if (isAndroid() || !field || !content.current) return;
    field.measureLayout(content.current, (_left, top, _width, height) =>
      view.current?.scrollTo({ y: top + height + GAP - layout.height }),
    );
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={view} onLayout={showField}>
      <View ref={content} style={styles.content}>
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
