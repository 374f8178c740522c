/*
 * Offers a gateway and a camera as two fixed rows, and below them the way to the page for more
 * devices. Both rows hand their record to `add`, which picks the screen by it. Each way on passes
 * the check for managers first.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import gateway from "../../../../newsmarthomealot/images/ic_host.png";
import camera from "../../../../newsmarthomealot/images/icon_camera.png";
import type { FeebiDevice } from "../../../base/records";
import { FeebiDeviceListRow } from "../rooms/FeebiDeviceListRow";
import type { GatewayHome } from "../stores/GatewayHome";
import { asManager } from "./allowed";
import { feebiSmartHomeStyle } from "./feebiSmartHomeStyle";

/**
 * `add` compares with this very object, so the row has to hand back the same one. A copy with
 * equal fields would open the camera's screen.
 */
const GATEWAY: FeebiDevice = { deviceName: "智能主机", deviceType: -1 };
const CAMERA: FeebiDevice = { deviceName: "智能摄像头", deviceType: -2 };

/** What a house begins with. */
export const EmptyHouseList = observer(function EmptyHouseList({ home }: { home: GatewayHome }) {
  // A house may have its gateway and still nothing else to show. The gateway's row then reads as
  // added and can't be pressed, while the camera's row stays open.
  const { isAddMaster } = home.houseVm.houseBean;
  // The name in the row goes along as the page's title: the gateway's row opens
  // "FeebiDevicesAddDetail" with "智能主机".
  const add = (device: FeebiDevice) =>
    asManager(home, () =>
      home.openScreen(device === GATEWAY ? "FeebiDevicesAddDetail" : "XMAddCameraPage", {
        pageType: 0,
        pageTitle: device.deviceName,
      }),
    );
  return (
    <View>
      <Text style={styles.title}>设备列表</Text>
      <FeebiDeviceListRow
        device={GATEWAY}
        leftImg={gateway}
        rigthText={isAddMaster ? "已添加" : "添加"}
        rigthtextStyle={isAddMaster && styles.added}
        enableBtn={!isAddMaster}
        onDeviceBtnClick={add}
      />
      <FeebiDeviceListRow device={CAMERA} leftImg={camera} onDeviceBtnClick={add} />
      <Touch
        style={feebiSmartHomeStyle.moreDevices}
        onPress={() => asManager(home, () => home.openScreen("FeebiDevicesAddPage"))}
      >
        <Text style={feebiSmartHomeStyle.moreDevicesText}>更多设备，请添加+</Text>
      </Touch>
    </View>
  );
});

const styles = makeStyles(() => ({
  title: {
    height: 44,
    lineHeight: 44,
    paddingHorizontal: 15,
    borderBottomWidth: 0.5,
    borderColor: colours.line,
    fontSize: 16,
    color: colours.ink,
  },
  added: { borderColor: colours.greySoft, color: colours.grey },
}));
