import { Countdown } from "./Countdown";

interface Props {
  /** In whole seconds; 60 when absent or 0. */
  timeout?: number;
  tips?: string;
  /** The time's end calls `timeoutBtnClick`; otherwise it counts as a cancel. */
  isCameraIPC?: boolean;
  cancelBtnClick(): void;
  timeoutBtnClick?(): void;
}

/** Shown while a gateway or a camera looks for a new device. */
export function FeebiDevicesAddStartView({
  timeout,
  tips = "正在添加设备",
  isCameraIPC,
  cancelBtnClick,
  timeoutBtnClick,
}: Props) {
  return (
    <Countdown
      timeout={timeout}
      tips={tips}
      onButton={cancelBtnClick}
      onTimeout={() => (isCameraIPC ? timeoutBtnClick?.() : cancelBtnClick())}
    />
  );
}
