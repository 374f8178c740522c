import { type ReactElement, useLayoutEffect, useState } from "react";
import { endIndicator } from "../common/indicator";
import type { Navigation, Route } from "../common/Navigation";
import { NetworkManager } from "../host/NetworkManager";
import { FaultBoundary } from "./FaultBoundary";
import { FaultView } from "./FaultView";
import { ReturnShield } from "./ReturnShield";

interface Props {
  children: ReactElement;
  navigation: unknown;
  route: unknown;
  options: { headerShown?: boolean };
}

/**
 * The host has its indicator up while it opens a function. That ends with the function's first screen, before the screen
 * shows one for what it loads.
 */
function Opening({ navigation }: { navigation: Navigation }): null {
  const [isFirst] = useState(() => !navigation.canGoBack());
  useLayoutEffect(() => {
    if (isFirst) endIndicator(NetworkManager);
  }, [isFirst]);
  return null;
}

/** What lies around every screen of both stacks. */
export function screenLayout({ children, options, ...props }: Props) {
  const navigation = props.navigation as Navigation;
  const back = () => {
    const { keyPage } = (props.route as Route).params ?? {};
    if (!keyPage && navigation.canGoBack()) navigation.pop();
    else NetworkManager.backToPrevious(keyPage ?? "");
  };
  // The stack's header has a back button already.
  const ownBack = options.headerShown === false ? back : undefined;
  return (
    <>
      <Opening navigation={navigation} />
      <ReturnShield>
        <FaultBoundary instead={retry => <FaultView onRetry={retry} onBack={ownBack} />}>
          {children}
        </FaultBoundary>
      </ReturnShield>
    </>
  );
}
