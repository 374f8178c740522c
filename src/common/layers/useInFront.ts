/*
 * Follows a screen's focus through its navigation's events.
 */
import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";

/** Whether no other screen lies over the one that the component belongs to. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  // Outside a navigator there is no such object, and the component counts as in front.
  const [inFront, setInFront] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation) return;
    // Focus may have changed between the first render and this subscription, which no event would
    // tell.
    setInFront(navigation.isFocused());
    const endings = [
      navigation.addListener("focus", () => setInFront(true)),
      navigation.addListener("blur", () => setInFront(false)),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation]);
  return inFront;
}
