import { useEffect, useRef, useState } from "react";
import { isAndroid } from "../../phone/device";

/** By then an iPhone has shown a window, in milliseconds. */
const SHOWN = 1500;

/**
 * An iPhone never shows a window that was to open while a page of the phone, such as the album, lay over the screens. It
 * opens anew until it has been shown: those behind it would wait for ever.
 */
export function useOpening(visible: boolean): { opening: number; onShow(): void } {
  const [opening, setOpening] = useState(0);
  const again = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!visible || isAndroid()) return undefined;
    again.current = setTimeout(() => setOpening(opening + 1), SHOWN);
    return () => clearTimeout(again.current);
  }, [visible, opening]);
  return { opening, onShow: () => clearTimeout(again.current) };
}
