import { PairingGuideView } from "../../../../newsmarthomealot/home/adding/pairing/PairingGuideView";
import type { FeebiDevicesAddVm } from "../FeebiDevicesAddVm";

interface Props {
  /** A `DeviceCategory`. */
  type?: number | string;
  vm: Pick<FeebiDevicesAddVm, "getDeviceCategoryInfo">;
  startAddClick(): unknown;
}

/** How a device is made ready to be found, and the button that starts adding it. */
export const FeebiDevicesAddExplainView = ({ type, vm, startAddClick }: Props) => (
  <PairingGuideView guide={vm.getDeviceCategoryInfo(type)} onStart={startAddClick} />
);
