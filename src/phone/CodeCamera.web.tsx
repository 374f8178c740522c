/*
 * Draws a blurred, gently swaying table top in place of a camera's picture, and passes on the
 * codes that the simulated phone reports as scanned.
 */
import { useEffect, useRef } from "react";
import type { CodeCameraProps } from "./CodeCamera";

/** A table top in soft light, held by a hand that isn't quite steady. */
const sway = `@keyframes sway {
  0%, 100% { transform: scale(1.12) translate(0, 0) rotate(0) }
  30% { transform: scale(1.12) translate(5px, -7px) rotate(0.5deg) }
  65% { transform: scale(1.12) translate(-6px, 4px) rotate(-0.4deg) }
}`;
/**
 * The first layer is painted on top: a spot of light, then shading, then the boards.
 */
const table = [
  "radial-gradient(circle at 50% 48%, rgba(255,255,255,0.85) 0 12%, rgba(255,255,255,0.12) 30%, transparent 55%)",
  "linear-gradient(160deg, rgba(255,240,214,0.5), transparent 45%, rgba(40,28,20,0.45))",
  "repeating-linear-gradient(94deg, #a98a68 0 46px, #9f8060 46px 49px, #b2946f 49px 92px, #a2845f 92px 94px)",
].join(", ");

export function CodeCamera({ onCode }: CodeCameraProps) {
  const latest = useRef(onCode);
  // Renewed at each render, so that the one subscription made at mounting calls the current
  // onCode.
  latest.current = onCode;
  useEffect(() => globalThis.simulatedPhone.onScan(text => latest.current(text)), []);
  return (
    <div style={{ flex: 1, overflow: "hidden", backgroundColor: "black" }}>
      <style>{sway}</style>
      <div
        style={{
          height: "100%",
          backgroundImage: table,
          filter: "blur(1.5px)",
          animation: "sway 9s ease-in-out infinite",
        }}
      />
    </div>
  );
}
