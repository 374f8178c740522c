import { createRef, type ReactNode } from "react";
import { FlatList } from "react-native";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { FeebiDevicesAddStartView } from "../../../common/views/FeebiDevicesAddStartView";
import { events, HomeChange } from "../../../host/events";
import { isAndroid } from "../../../phone/device";
import { AIoTDeviceType } from "../../home/base/devices/AIoTDeviceType";
import { bellRegistration, serialOf } from "./bellRegistration";
import type { DoorBellLanRecord, NewPassword } from "./DoorBellModel";
import { DoorBellRow } from "./DoorBellRow";
import { DoorBellVm } from "./DoorBellVm";
import { NoDoorBellView } from "./NoDoorBellView";

const RESET_FIRST = "建议门铃重置初始化后重新添加";

/** Finds the wired door bells on the home's network and adds one to the family group. */
export class AIoTBellListPage extends AIoTBasePage {
  override titleLabel = { title: "添加智能可视门铃" };
  override rightButton1 = { title: "刷新" };
  private readonly vm = new DoorBellVm(this);
  private readonly alert = createRef<CustomAlertView>();
  private adding = false;

  override componentDidMount(): void {
    super.componentDidMount();
    this.vm.getDoorBellList();
  }

  override _rightBtnPress1(): void {
    if (isAndroid()) this.vm.setAndroidSearch(true);
    this.vm.refreshBellList();
  }

  private readonly addDevice = (bell: DoorBellLanRecord): void => {
    if (bell.isInitPassword === 1) {
      this.showToast("请重置门铃设备");
      return;
    }
    if (this.adding) return;
    this.adding = true;
    const given = {
      deviceId: bell.deviceId,
      password: ScreenUtil.rndNum(9),
      customId: bell.customID,
      macAddr: bell.macAddress,
    };
    this.vm.addDoorBell(
      given,
      added => this.register(bell, { ...given, ...added }),
      () => this.fail("添加门铃失败", RESET_FIRST),
    );
  };

  /** Goes on when the screen has closed: the bell has its new password, which nobody else will ever know. */
  private register(bell: DoorBellLanRecord, { deviceId, password }: NewPassword): void {
    const registration = this.vm.createVirtualDev(bellRegistration(deviceId, password), (_, reply) => {
      const code = String(reply?.code);
      if (code === "200")
        this.openDevice({
          ...bell,
          deviceId: reply?.data?.[0]?.deviceId ?? bell.deviceId,
          deviceType: AIoTDeviceType.ID_DOOR_BELL,
          sn: serialOf(deviceId),
        });
      else if (code === "431") this.fail("添加失败", "门铃已被绑定，请从设备列表删除门铃后再重新添加");
      else this.fail("添加失败", RESET_FIRST);
    });
    this.waitFor(registration);
  }

  private openDevice(device: object): void {
    this.adding = false;
    events.emit("updateMain", HomeChange.devices);
    if (!this.life.closed) this.openScreen("AIoTDevicesDetailPage", { isAdd: true, device });
  }

  private fail(title: string, messText: string): void {
    this.adding = false;
    this.alert.current?.show({
      title,
      messText,
      buttons: [{ txt: "知道了", txtStyle: { color: colours.ink } }],
    });
  }

  override navigationView(): ReactNode {
    return this.vm.isAndroidSearch ? null : super.navigationView();
  }

  override renderView(): ReactNode {
    return (
      <>
        {this.currentView()}
        <CustomAlertView ref={this.alert} />
      </>
    );
  }

  private currentView(): ReactNode {
    const { isAndroidSearch, deviceDataSource, setAndroidSearch } = this.vm;
    if (isAndroidSearch)
      return (
        <FeebiDevicesAddStartView
          timeout={60}
          tips="正在搜索设备"
          isCameraIPC
          cancelBtnClick={() => this._handleBackPress()}
          timeoutBtnClick={() => setAndroidSearch(false)}
        />
      );
    if (deviceDataSource.length === 0) return <NoDoorBellView />;
    return (
      <FlatList
        data={deviceDataSource}
        keyExtractor={({ deviceId }) => deviceId}
        renderItem={({ item }) => <DoorBellRow rowData={item} addDevice={this.addDevice} />}
      />
    );
  }
}
