/** A home that the host has opened. */
interface OpenHome {
  /** Another one lies over it: what it does now would reach the house of that one. */
  end(): void;
  /** The last one over it has closed. */
  showAgain(): void;
}

const homes: OpenHome[] = [];

/**
 * The host may open the home over another one, and close them in any order. The SDK, the login record and the events serve
 * them all, so that only the newest may do anything. Gives what closes the home.
 */
export function openHome(home: OpenHome): () => void {
  homes.at(-1)?.end();
  homes.push(home);
  return () => {
    const wasOnTop = isOnTop(home);
    homes.splice(homes.indexOf(home), 1);
    if (wasOnTop) homes.at(-1)?.showAgain();
  };
}

export const isOnTop = (home: OpenHome): boolean => homes.at(-1) === home;
