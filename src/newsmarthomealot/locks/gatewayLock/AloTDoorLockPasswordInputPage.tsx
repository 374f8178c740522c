import { makeObservable, observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { emptyNavBar } from "../../../common/bars/NavBarModel";
import { colours } from "../../../common/colours";
import type { Params, ScreenProps } from "../../../common/Navigation";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { device as phone } from "../../../phone/device";
import { DevicePanelPage } from "../../devices/panel/DevicePanelPage";
import lockIcon from "../../images/ic_gate_lock.png";
import { AloTDoorLockVm } from "../lock/AloTDoorLockVm";
import { KeyTag, keyList } from "../lock/keyList";
import { openDoorResultMsgs } from "../lock/openDoorResultMsgs";
import { isOpening, whileOpening } from "../lock/openings";
import { DoorLockPassItem } from "./DoorLockPassItem";
import { KeypadKey } from "./KeypadKey";

const LONGEST = 10;

/** Takes a gateway lock's password, and opens the door with it. */
export class AloTDoorLockPasswordInputPage extends DevicePanelPage {
  override titleLabel = { title: "智能门锁" };
  override rightButton1 = emptyNavBar().rightButton1;
  /** The store of the lock's screen, whose poll goes on beneath this one. */
  private readonly lockVM: AloTDoorLockVm = this.params.lockVM ?? new AloTDoorLockVm(this.params);
  inputText = "";

  constructor(props: ScreenProps<Params>) {
    super(props);
    makeObservable(this, { inputText: observable });
  }

  private readonly press = (tag: number): unknown => {
    const { inputText } = this;
    if (tag === KeyTag.open) return this.open();
    if (tag === KeyTag.back) this.write(inputText.slice(0, -1));
    else if (inputText.length < LONGEST) this.write(inputText + tag);
    else this.showToast("至多只能输入10位数字");
    return undefined;
  };

  private write(text: string): void {
    runInAction(() => {
      this.inputText = text;
    });
  }

  private async open(): Promise<void> {
    if (!this.inputText) {
      this.showToast("请输入开锁密码");
      return;
    }
    if (isOpening(this.device.deviceId)) {
      this.showToast("开锁中");
      return;
    }
    // The resident hears of their door also when they have left this screen.
    const opening = this.lockVM.requestSetDoorLockState(this.inputText).then(verdict => {
      this.showToast(verdict);
      return verdict;
    });
    const verdict = await this.waitFor(whileOpening(this.device.deviceId, opening));
    if (verdict !== openDoorResultMsgs.opened) return;
    // Awaited, so that the key takes no second press before the keypad has gone.
    await new Promise<void>(resolve => this.life.after(700, resolve));
    const { navigation } = this.props;
    if (navigation.isFocused()) navigation.popToTop();
    this.params.getStateRefresh?.();
  }

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.entry}>
          <Image source={lockIcon} style={styles.icon} />
          <Text style={styles.text}>请输入密码</Text>
          <DoorLockPassItem password={this.inputText} topDistance={15} />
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
                onClick={this.press}
              />
            </View>
          ))}
        </View>
      </View>
    );
  }
}

const scaled = (points: number): number => (points * phone().width) / 375;

const styles = makeStyles(({ width, height }) => ({
  page: { flex: 1, backgroundColor: colours.ground },
  entry: { flexGrow: 1, flexShrink: 1, justifyContent: "center", alignItems: "center", paddingBottom: 10 },
  icon: { width: 50, height: 50 },
  text: { marginTop: 10, fontSize: 16, color: colours.ink },
  keys: { flexDirection: "row", flexWrap: "wrap" },
  cell: {
    width: width / 3,
    height: (90 * height) / 667,
    justifyContent: "center",
    alignItems: "center",
  },
}));
