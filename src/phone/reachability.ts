import NetInfo from "@react-native-community/netinfo";

/** Tells each time that the phone finds or loses the network, until the returned function is called. */
export function onReachable(listener: (reachable: boolean) => void): () => void {
  let known: boolean | undefined;
  return NetInfo.addEventListener(({ isConnected }) => {
    // The first news is how things stand, and null says that the phone doesn't know yet.
    const isNews = known !== undefined && isConnected !== null && isConnected !== known;
    known = isConnected ?? known;
    if (isNews) listener(known === true);
  });
}
