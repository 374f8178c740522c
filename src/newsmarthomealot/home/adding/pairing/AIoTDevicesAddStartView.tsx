import { observer } from "mobx-react";
import { Countdown } from "../../../../common/views/Countdown";

interface Props {
  /** Its `devicesAdd`, where there is one, holds what has been found so far. */
  vm: { devicesAdd?: readonly unknown[] };
  /** In whole seconds; 60 when absent or 0. */
  timeout?: number;
  /** Ended by the resident while nothing was found … */
  cancelBtnClick?(): void;
  /** … or by time. */
  timeoutCancel?(): void;
  /** Ended either way after something was found. */
  finishBtnClick?(): void;
  /** The time's end calls `timeoutBtnClick`, whatever was found. */
  isCameraIPC?: boolean;
  timeoutBtnClick?(): void;
}

/** Shown while a new device is looked for. */
export const AIoTDevicesAddStartView = observer(function AIoTDevicesAddStartView(props: Props) {
  const found = props.vm.devicesAdd?.length ?? 0;
  const timeOver = () => {
    if (props.isCameraIPC) props.timeoutBtnClick?.();
    else if (found > 0) props.finishBtnClick?.();
    else props.timeoutCancel?.();
  };
  return (
    <Countdown
      timeout={props.timeout}
      last={0}
      tips={found > 0 ? `已添加${found}个设备` : "正在添加设备"}
      buttonTitle={found > 0 ? "完成" : "取消"}
      onButton={() => (found > 0 ? props.finishBtnClick?.() : props.cancelBtnClick?.())}
      onTimeout={timeOver}
    />
  );
});
