import type { ReactNode } from "react";

interface Props {
  title: string;
  /** What a resident of the page finds in it while it is folded. */
  about: ReactNode;
  /** Whether it is unfolded at first. */
  open?: boolean;
  children: ReactNode;
}

/** A part of the control panel that folds. */
export const Section = ({ title, about, open, children }: Props) => (
  <details className="section" open={open}>
    <summary>
      {title} <small>{about}</small>
    </summary>
    <div>{children}</div>
  </details>
);
