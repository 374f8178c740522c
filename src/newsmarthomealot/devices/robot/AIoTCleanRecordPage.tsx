import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";

/** What a robot has cleaned. The servers don't tell it yet. */
export class AIoTCleanRecordPage extends AIoTBasePage {
  override titleLabel = { title: "清扫记录" };
  override rightButton1 = { title: "清除数据" };
}
