import { useEffect, useState } from "react";
import { ScreenLife } from "./ScreenLife";

/** Timers and listeners that end with the component. `begin` runs once, when it is first shown. */
export function useLife(begin: (life: ScreenLife) => void): void {
  const [first] = useState(() => begin);
  useEffect(() => {
    const life = new ScreenLife();
    first(life);
    return () => life.end();
  }, [first]);
}
