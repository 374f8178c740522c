interface Amounts {
  freeValue?: string;
  videoValue?: string;
  imageValue?: string;
}

const percent = (share: number): string => `${(100 * share).toFixed(2)}%`;

/** How much of a camera's card is used and free. Without a card, or before it is known, it all looks free. */
export function storageShares({ freeValue, videoValue, imageValue }: Amounts): [used: string, free: string] {
  const [free, video, images] = [freeValue, videoValue, imageValue].map(text =>
    Number.parseFloat(String(text)),
  );
  const whole = video + images;
  if (!(free >= 0 && whole > 0)) return ["0.001%", "99.999%"];
  if (free === 0) return ["99.999%", "0.001%"];
  // Some cameras round the free space up, beyond the whole.
  return [percent(Math.max(0, whole - free) / whole), percent(Math.min(1, free / whole))];
}
