import type { ReactElement } from "react";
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
    <ReturnShield>
      <FaultBoundary instead={retry => <FaultView onRetry={retry} onBack={ownBack} />}>
        {children}
      </FaultBoundary>
    </ReturnShield>
  );
}
