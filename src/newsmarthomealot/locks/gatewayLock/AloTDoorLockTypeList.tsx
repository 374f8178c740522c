import type { ReactNode } from "react";
import { ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { LockBrandRow } from "../../home/instructions/LockBrandRow";
import { typeList } from "../lock/typeList";

/** The brands of gateway locks whose waking is explained. */
export class AloTDoorLockTypeList extends AIoTBasePage {
  override titleLabel = { title: "远程开锁激活帮助" };

  override renderView(): ReactNode {
    return (
      <ScrollView>
        <Text style={styles.header}>支持的品牌列表</Text>
        {typeList.map(lockInfo => (
          <Touch key={lockInfo.type} onPress={() => this.openScreen("AloTDoorLockHelpPage", { lockInfo })}>
            <LockBrandRow name={lockInfo.name} />
          </Touch>
        ))}
      </ScrollView>
    );
  }
}

const styles = makeStyles(() => ({
  header: {
    height: 44,
    lineHeight: 44,
    paddingLeft: 15,
    fontSize: 16,
    color: colours.grey,
    backgroundColor: colours.ground,
  },
}));
