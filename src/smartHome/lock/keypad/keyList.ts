/** What the keys of the unlock keypad that are no digit hand over. */
export const KeyTag = { back: -1, open: 10 } as const;

interface LockKey {
  title: string;
  tag: number;
}

const digit = (tag: number): LockKey => ({ title: String(tag), tag });

/** The keys of the unlock keypad, in the order of its grid. */
export const keyList: readonly LockKey[] = [
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(digit),
  { title: "退格", tag: KeyTag.back },
  digit(0),
  { title: "开锁", tag: KeyTag.open },
];
