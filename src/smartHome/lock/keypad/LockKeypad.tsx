/*
 * Collects a lock's password digit by digit and hands it to `onOpen`. The keys come from
 * `keyList`; their tags end up in `press`, which either changes the `password` state, shows a
 * toast or starts the opening. `DoorLockPassItem` draws from the same state, so it follows the
 * presses.
 */
import { useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { ScreenUtil } from "../../../common/ScreenUtil";
import lockIcon from "../../../newsmarthomealot/images/ic_gate_lock.png";
import { device as phone } from "../../../phone/device";
import { DoorLockPassItem } from "./DoorLockPassItem";
import { KeypadKey } from "./KeypadKey";
import { KeyTag, keyList } from "./keyList";

/**
 * The eleventh digit is turned down with a toast, and the ten before it stay.
 */
const LONGEST = 10;

interface Props {
  /** The key takes no second press while the promise that it returns is open. */
  onOpen(password: string): Promise<unknown>;
  showToast(text: string): void;
}

/** Takes a lock's password. Nobody else keeps it, and it is gone with the keypad. */
export function LockKeypad({ onOpen, showToast }: Props) {
  const [password, setPassword] = useState("");

  // The promise of `onOpen` has to be returned: it passes through `KeypadKey` to `Touch`, which
  // can't wait for it otherwise. A digit is appended to a string, so "12" and the tag 0 give
  // "120", and leading zeros survive.
  const press = (tag: number): unknown => {
    // On an empty password `slice` gives an empty string again, so this key needs no check.
    if (tag === KeyTag.back) setPassword(password.slice(0, -1));
    else if (tag !== KeyTag.open && password.length < LONGEST) setPassword(password + tag);
    else if (tag !== KeyTag.open) showToast("至多只能输入10位数字");
    else if (password) return onOpen(password);
    else showToast("请输入开锁密码");
    return undefined;
  };

  return (
    <View style={styles.page}>
      <View style={styles.entry}>
        <Image source={lockIcon} style={styles.icon} />
        <Text style={styles.text}>请输入密码</Text>
        <DoorLockPassItem password={password} topDistance={15} />
      </View>
      <RowLine />
      <View style={styles.keys}>
        {keyList.map(({ title, tag }) => (
          <View key={tag} style={styles.cell}>
            <KeypadKey
              title={title}
              tag={tag}
              outWidth={scaled(62)}
              innerWidth={scaled(60)}
              fontSize={title.length > 1 ? 18 : 30}
              onClick={press}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Sizes are meant for a screen 375 wide: 62 stays 62 there and becomes 68.2 on one of 412.
 */
const scaled = (points: number): number => (points * phone().width) / 375;

/**
 * Cells a third of the width wrap after three, so the order of `keyList` makes the grid.
 */
const styles = makeStyles(({ width, height }) => ({
  page: { flex: 1, backgroundColor: colours.ground },
  entry: { flexGrow: 1, flexShrink: 1, justifyContent: "center", alignItems: "center", paddingBottom: 10 },
  icon: { width: 50, height: 50 },
  text: { marginTop: 10, fontSize: 16, color: colours.ink },
  keys: { flexDirection: "row", flexWrap: "wrap", paddingBottom: ScreenUtil.getTabbarSafeHeight() },
  cell: {
    width: width / 3,
    height: (90 * height) / 667,
    justifyContent: "center",
    alignItems: "center",
  },
}));
