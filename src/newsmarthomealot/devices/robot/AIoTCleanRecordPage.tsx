import type { ReactNode } from "react";
import { FlatList, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { SweepRobotStore } from "./SweepRobotStore";

/** What a robot has cleaned. The servers don't tell it yet. */
export class AIoTCleanRecordPage extends AIoTBasePage {
  override titleLabel = { title: "清扫记录" };
  override rightButton1 = { title: "清除数据" };
  readonly robotVm = new SweepRobotStore(this.life);

  override renderView(): ReactNode {
    return (
      <FlatList
        data={this.robotVm.recordList}
        keyExtractor={(_, index) => String(index)}
        renderItem={() => <Text style={styles.row}>清扫记录</Text>}
      />
    );
  }
}

const styles = makeStyles(() => ({
  row: { height: 50, lineHeight: 50, paddingHorizontal: 15, fontSize: 16, color: colours.ink },
}));
