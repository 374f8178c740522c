import type { ReactNode } from "react";

/** The browser phone and tests know the window beforehand. */
export const WindowEdges = ({ children }: { children: ReactNode }): ReactNode => children;
