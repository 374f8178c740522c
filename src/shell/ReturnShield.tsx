import { useIsFocused } from "@react-navigation/native";
import type { ReactElement } from "react";
import { Shield } from "../common/layers/Shield";

interface Props {
  children: ReactElement;
}

/** Keeps the second of two quick taps from a screen, or its header, that the first has opened or uncovered. */
export function ReturnShield({ children }: Props) {
  const focused = useIsFocused();
  return (
    <>
      {children}
      <Shield key={String(focused)} gone={!focused} />
    </>
  );
}
