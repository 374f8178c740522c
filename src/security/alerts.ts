import { systemAlert } from "../common/dialogs/SystemAlert";

/** Tells the resident what they mustn't miss. */
export const alertResident = (message: string, { title = "温馨提示", button = "确认" } = {}): void =>
  systemAlert({ title, message, buttons: [{ text: button }] });

const LONGEST_NAME = 10;

/** Whether a gateway or a terminal can be called so. If not, the resident is told why. The name comes trimmed. */
export function isGoodName(name: string, what: "网关" | "设备"): boolean {
  const fault = !name ? "不能为空" : name.length > LONGEST_NAME ? `不能超过${LONGEST_NAME}个字` : undefined;
  if (fault) alertResident(`${what}名称${fault}`);
  return !fault;
}
