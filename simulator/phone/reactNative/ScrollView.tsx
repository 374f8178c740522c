import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from "react";
import type { ScrollView as PhoneScrollView, ScrollViewProps } from "react-native";
import { ScrollView as BrowserScrollView } from "react-native-web";
import { isAndroid } from "../../../src/phone/device";
import { Keyboard } from "./Keyboard";

/**
 * Shows the field that the keyboard would hide, which the browser's own one never does: an Android phone's when it
 * shrinks, an iPhone's only if it has been told to make room for keyboards. That is no drag, which may end typing.
 */
export function ScrollView({
  ref,
  automaticallyAdjustKeyboardInsets: makesRoom = false,
  keyboardDismissMode,
  ...props
}: ScrollViewProps & { ref?: Ref<PhoneScrollView> }) {
  const area = useRef<PhoneScrollView & HTMLElement>(null);
  useImperativeHandle(ref, () => area.current as PhoneScrollView);
  useLayoutEffect(() => {
    const view = area.current;
    const content = view?.lastElementChild as HTMLElement | null | undefined;
    if (!view || !content || !(isAndroid() || makesRoom)) return undefined;
    let room = 0;
    const showField = () => {
      const field = document.activeElement;
      if (!field?.matches("input, textarea") || !view.contains(field)) return;
      const hidden = field.getBoundingClientRect().bottom - view.getBoundingClientRect().bottom + room;
      if (hidden > 0) view.scrollTop += hidden;
    };
    const makeRoom = (height: number) => {
      room = height;
      content.style.marginBottom = height ? `${height}px` : "";
      showField();
    };
    const size = new ResizeObserver(showField);
    size.observe(view);
    view.addEventListener("focusin", showField);
    const listeners = [
      Keyboard.addListener("keyboardWillShow", ({ endCoordinates }) =>
        makeRoom(Math.max(view.getBoundingClientRect().bottom - endCoordinates.screenY, 0)),
      ),
      Keyboard.addListener("keyboardWillHide", () => makeRoom(0)),
    ];
    return () => {
      size.disconnect();
      view.removeEventListener("focusin", showField);
      for (const { remove } of listeners) remove();
    };
  }, [makesRoom]);
  const drag = keyboardDismissMode === "on-drag" ? Keyboard.dismiss : undefined;
  return <BrowserScrollView onTouchMove={drag} {...props} ref={area} />;
}
