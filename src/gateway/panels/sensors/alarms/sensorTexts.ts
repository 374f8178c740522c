import { DeviceType } from "../../../base/FeebiConstants";

/**
 * What security sensors report, by zone type: the value that raises the alarm, what that means, and what any other value
 * means.
 */
export const sensorTexts: Record<number, [alarm: number, begun: string, ended: string]> = {
  [DeviceType.SENSOR_HUMAN]: [1, "人体传感器检测有人经过，请立即处理！", "人体传感器检测人走开了。"],
  [DeviceType.SENSOR_DOOR]: [1, "门窗传感器打开，请立即处理！", "门窗传感器关闭，请立即处理！"],
  [DeviceType.SENSOR_CO]: [1, "一氧化碳报警器发生报警，请立即处理！", "一氧化碳报警器状态正常"],
  [DeviceType.SENSOR_CO2]: [1, "一氧化碳报警器发生报警，请立即处理！", "一氧化碳报警器状态正常"],
  [DeviceType.SENSOR_SMOKE]: [1, "烟雾报警器发生报警，请立即处理！", "烟雾报警器状态正常。"],
  [DeviceType.SENSOR_GAS]: [2, "可燃气体报警器发生报警，请立即处理！", "可燃气体报警器状态正常。"],
  [DeviceType.SENSOR_WATER]: [1, "水浸探测器检测有水浸入，请立即处理！", "水浸探测器检测无水，状态正常。"],
  [DeviceType.SENSOR_SOS]: [2, "有人按下紧急按钮，请立即处理！", "紧急按钮状态正常。"],
};
