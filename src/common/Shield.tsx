import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** By then the second of two quick taps has come, in milliseconds. */
export const DOUBLE_TAP = 400;

/**
 * Keeps touches from what lies beneath a dialog or a screen, and for a moment after that has closed. The second of
 * two quick taps on what closed it would otherwise press whatever lies there.
 */
export function Shield({ open }: { open: boolean }) {
  const [covers, setCovers] = useState(open);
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
