import { type ReactElement, useEffect, useState } from "react";
import type { Navigation } from "../common/Navigation";
import { Shield } from "../common/Shield";

interface Props {
  navigation: unknown;
  children: ReactElement;
}

/** Keeps touches from a screen that another one covers or has just uncovered, and from one that is sliding in. */
function ReturnShield({ navigation, children }: Props) {
  const [covered, setCovered] = useState(false);
  useEffect(() => {
    const { addListener } = navigation as Navigation;
    const endings = [
      addListener("blur", () => setCovered(true)),
      addListener("focus", () => setCovered(false)),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation]);
  return (
    <>
      {children}
      <Shield fresh open={covered} />
    </>
  );
}

export const screenLayout = (props: Props) => <ReturnShield {...props} />;
