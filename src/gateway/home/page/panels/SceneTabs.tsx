/*
 * Puts the scenes and the automations behind two titles. Which page is open is kept in `initVm`,
 * not here, and turning to the automations loads them afresh once the house is checked.
 */
import { observer } from "mobx-react";
import { View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import type { GatewayHome } from "../stores/GatewayHome";
import { AutomationStrip } from "./AutomationStrip";
import { SceneStrip } from "./SceneStrip";
import { TabPages, TITLES_HEIGHT } from "./TabPages";

/**
 * The place of the automations in both `titles` and `pages`, which have to keep the same order.
 */
const AUTOMATIONS = 1;

/** What the house does at a tap, and what it does by itself. */
export const SceneTabs = observer(function SceneTabs({ home }: { home: GatewayHome }) {
  const { initVm } = home;
  const turn = (page: number) => {
    // A report of the page that is already shown ends here, so it doesn't load the automations
    // again.
    if (page === initVm.currentP) return;
    initVm.showPage(page);
    // A house that is still loading brings them along.
    if (page === AUTOMATIONS && home.houseVm.isChecked) home.refreshtask();
  };
  return (
    <View style={styles.tabs}>
      <TabPages
        titles={["智能场景", "自动化"]}
        pages={[<SceneStrip key="scenes" home={home} />, <AutomationStrip key="automations" home={home} />]}
        page={initVm.currentP}
        onTurn={turn}
        height={styles.tabs.height - TITLES_HEIGHT}
      />
    </View>
  );
});

/**
 * At a width of 400 this is 0.29 * 400 + 80 = 196 points, of which the titles take 40 and the
 * pages 156. A scene tile with its padding needs 108 + 30 = 138 of them.
 */
const styles = makeStyles(({ width }) => ({
  tabs: { height: 0.29 * width + 80, backgroundColor: "white" },
}));
