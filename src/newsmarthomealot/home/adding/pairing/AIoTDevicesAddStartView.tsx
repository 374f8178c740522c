import { observer } from "mobx-react";
import { Countdown } from "../../../../common/views/Countdown";
import type { PairingStore } from "./PairingStore";

interface Props {
  vm: Pick<PairingStore, "devicesAdd">;
  /** The resident has ended it while nothing was found. */
  onCancel(): void;
  /** Ended by time, or after something was found. */
  onEnd(): void;
}

/** Shown while a gateway looks for new devices. */
export const AIoTDevicesAddStartView = observer(function AIoTDevicesAddStartView(props: Props) {
  const { vm, onCancel, onEnd } = props;
  const found = vm.devicesAdd.length;
  return (
    <Countdown
      timeout={70}
      last={0}
      tips={found > 0 ? `已添加${found}个设备` : "正在添加设备"}
      buttonTitle={found > 0 ? "完成" : "取消"}
      onButton={found > 0 ? onEnd : onCancel}
      onTimeout={onEnd}
    />
  );
});
