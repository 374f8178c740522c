import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { WaitingView } from "../../../../common/views/WaitingView";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice } from "../../../base/records";
import type { GatewayHome } from "../stores/GatewayHome";
import { EmptyHouseList } from "./EmptyHouseList";
import { RoomTabs } from "./RoomTabs";

/** The house's devices, or how to begin where it has none. */
export const DeviceArea = observer(function DeviceArea({ home }: { home: GatewayHome }) {
  return <View style={styles.area}>{content(home)}</View>;
});

function content(home: GatewayHome): ReactNode {
  const { houseVm, deviceVm } = home;
  const { house, isExitCamera, isAddMaster } = houseVm.houseBean;
  // The first camera is there before the server is asked again what the house has.
  const isCamera = ({ deviceType }: FeebiDevice) => toNumber(deviceType) !== DeviceType.GW_DOOR_BELL;
  const hasDevices = isExitCamera || deviceVm.isHaveMainDevice || deviceVm.devices.some(isCamera);
  // Another house opens on all of its rooms again.
  if (hasDevices) return <RoomTabs key={house?.rid} home={home} />;
  if (deviceVm.state === "loaded" || (houseVm.isChecked && !isAddMaster))
    return <EmptyHouseList home={home} />;
  if (deviceVm.state === "loading") return <WaitingView />;
  return <NetworkErrorView hintText="加载失败，点击重试" _clickToRefresh={() => home.reload()} />;
}

const styles = makeStyles(({ height }) => ({
  area: { minHeight: 0.25 * height, marginTop: 10.5, marginBottom: 10.5, backgroundColor: "white" },
}));
