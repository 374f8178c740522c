import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** By then the second of two quick taps has come, in milliseconds. */
export const DOUBLE_TAP = 400;

interface Props {
  /** Something lies over the view that this one covers. */
  open?: boolean;
  /** That view is new itself: it has come up under the finger. */
  fresh?: boolean;
}

/**
 * Keeps touches from what lies beneath a dialog or a screen, and for a moment after that has closed. The second of
 * two quick taps would otherwise press whatever it has opened or uncovered.
 */
export function Shield({ open = false, fresh = open }: Props) {
  const [covers, setCovers] = useState(fresh);
  useEffect(() => {
    if (open) {
      setCovers(true);
      return undefined;
    }
    const timer = setTimeout(() => setCovers(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [open]);
  // Without the prop a phone drops a view that draws nothing, and touches would pass.
  return covers && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
