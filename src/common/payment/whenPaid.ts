import type { ScreenLife } from "../ScreenLife";

/** Runs a step when something may have been paid, by the resident or somebody else: what a screen shows may be settled. */
export function whenPaid(life: ScreenLife, step: () => unknown): void {
  life.listen("payResult", paid => {
    if (paid) step();
  });
}
