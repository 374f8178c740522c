import { type ComponentType, useLayoutEffect, useRef, useState } from "react";
import type { ModalProps } from "react-native";
import { device } from "../../../src/phone/device";

/** How long a window fades or slides out, in milliseconds. */
const LEAVING = 500;

/** What an iPhone shows over the screens. */
let shown: object | undefined;

/** A page of the phone itself. */
const ALBUM = {};

/** A fresh phone shows nothing. */
export const closeWindows = (): void => {
  shown = undefined;
};

export const openAlbum = (): void => {
  shown = ALBUM;
};

/**
 * An iPhone shows one modal window at a time. Another that is to open meanwhile, or in the same drawing in which the
 * first one closes, is never shown. (One within the other's content would be, but then the outer one can't be closed.)
 */
export const oneWindow = (Modal: ComponentType<ModalProps>) =>
  function OneWindow(props: ModalProps) {
    const { visible = true, animationType = "none" } = props;
    const [isRefused, setRefused] = useState(false);
    const animation = useRef(animationType);
    animation.current = animationType;
    const tellShown = useRef(props.onShow);
    tellShown.current = props.onShow;

    useLayoutEffect(() => {
      if (!visible || device().os === "android") return undefined;
      if (shown) {
        if (shown !== ALBUM) console.error("An iPhone never shows this window: another one is open");
        setRefused(true);
        return () => setRefused(false);
      }
      const own = {};
      shown = own;
      setTimeout(() => tellShown.current?.({} as never));
      return () => {
        const leave = () => {
          if (shown === own) shown = undefined;
        };
        setTimeout(leave, animation.current === "none" ? 0 : LEAVING);
      };
    }, [visible]);

    return <Modal {...props} visible={visible && !isRefused} />;
  };
