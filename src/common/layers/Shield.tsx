import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** By then the second of two quick taps has come, in milliseconds. */
export const DOUBLE_TAP = 400;

/**
 * Keeps touches from what it covers for a moment after it has come up. The second of two quick taps would otherwise
 * press whatever the first one has opened or uncovered: let a new `key` tell of each such change. What is `gone` can be
 * touched no more, though it may still be sliding out.
 */
export function Shield({ gone = false }) {
  const [covers, setCovers] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setCovers(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  // Without the prop a phone drops a view that draws nothing, and touches would pass.
  return (covers || gone) && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
