/** What a repeater calls the keys that most remotes have. */
const functionCodes: Record<string, number> = {
  开: 1,
  电源: 1,
  "TV/AV": 2,
  ...Object.fromEntries(Array.from({ length: 9 }, (_, place) => [String(place + 1), place + 3])),
  "0": 12,
  返回: 13,
  静音: 15,
  菜单: 16,
  "音量+": 17,
  音量: 17,
  音量加: 17,
  "音量-": 18,
  上: 19,
  下: 20,
  左: 21,
  右: 22,
  确定: 23,
  "节目+": 24,
  节目: 24,
  节目加: 24,
  "节目-": 25,
  "--/--": 65,
};

/** Nothing for a key without a usual name. */
export const functionCode = (keyName: string): number | undefined => functionCodes[keyName.trim()];
