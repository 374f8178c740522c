import type { ReactNode } from "react";
import { ClearOfSystem } from "../common/layers/ClearOfSystem";
import { WindowEdges } from "../phone/WindowEdges";

/** Between the host's window and the screens of a root. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <WindowEdges>
    <ClearOfSystem>{children}</ClearOfSystem>
  </WindowEdges>
);
