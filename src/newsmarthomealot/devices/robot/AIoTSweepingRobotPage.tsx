/*
 * Shows the robot's heading and suction, a middle part that changes with its state, and the panel
 * of functions. The store holds what is shown, and the link sends commands and asks for the state.
 * A press passes the link both the command and the state expected from it, so the screen changes
 * before the robot answers. If the command fails, the earlier state returns.
 */
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { ParamsOf } from "../../../common/Navigation";
import { makeStyles } from "../../../common/perDevice";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { THEME } from "../../../common/Theme";
import { Touch } from "../../../common/Touch";
import { DevicePanelPage } from "../../../smartHome/panel/DevicePanelPage";
import { OfflineNotice } from "../../../smartHome/panel/OfflineNotice";
import arrowIcon from "../../images/arrowDown.png";
import robotPicture from "../../images/robot.png";
import { DirectionPad } from "./DirectionPad";
import { CleaningMap } from "./map/CleaningMap";
import { RobotLink } from "./RobotLink";
import { RobotPanel } from "./RobotPanel";
import { Mode, type RobotFunction } from "./robotFunctions";
import { MOPPING, STANDBY, SweepRobotStore } from "./SweepRobotStore";

/** Controls a sweeping robot, and draws its map while it cleans. */
export class AIoTSweepingRobotPage extends DevicePanelPage {
  override bottomLine = { hidden: true };
  override navBackgroundColor = THEME.colorStyle.irPageColor;
  readonly robotVm = new SweepRobotStore();
  /**
   * Must stay below `robotVm`, since fields are set in the order they are written and the link
   * takes the store.
   */
  private readonly link = new RobotLink(this.robotVm, this.device, this);
  private readonly sheet = createRef<ActionSheet>();

  protected override begin(): void {
    this.link.begin();
  }

  protected override detailParams(): ParamsOf<"AIoTDevicesDetailPage"> {
    return { refreshList: this.life.whileOpen(this.link.askState) };
  }

  /**
   * A function without a mode switches the robot off, as the manual one does before the arrows
   * take over. Any function not marked manual ends manual control. A mode's number also serves as
   * the state shown, 2 for 2, except for mopping: its mode is 4, but state 4 is a different one,
   * so `MOPPING` is shown.
   */
  private readonly choose = ({ mode, manual = false }: RobotFunction): void => {
    this.robotVm.setManual(manual);
    if (mode === undefined) this.link.command("Turnonoff", { onoff: 0 }, { state: STANDBY });
    else this.link.command("Mode", { switchMode: mode }, { state: mode === Mode.MOP ? MOPPING : mode });
  };

  /**
   * The sheet's number goes unchanged to the robot and into the shown state, so the order of the
   * sheet's items must match the robot's numbers.
   */
  private readonly chooseSuction = (suction: number): void =>
    this.link.command("Suction", { switchSuction: suction }, { suction });

  /**
   * Passes no expected state, so an arrow changes nothing in the store by itself. The stop when an
   * arrow is let go comes this way too.
   */
  private readonly move = (moveDirection: number): void => this.link.command("Move", { moveDirection });

  override renderView(): ReactNode {
    const { robotVm } = this;
    return (
      <View style={styles.page}>
        <OfflineNotice device={this.device} />
        <ScrollView bounces={false} style={styles.upper} contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <View accessible style={styles.title}>
              <Text style={styles.words}>WiFi智能</Text>
              <Text style={styles.words}>扫地机器人</Text>
            </View>
            <Touch style={styles.suction} hitSlop={8} onPress={() => this.sheet.current?.show()}>
              <Text style={styles.suctionText}>吸力:{robotVm.suction}</Text>
              <Image source={arrowIcon} style={styles.arrow} />
            </Touch>
          </View>
          <View style={styles.robot}>{this.renderRobot()}</View>
        </ScrollView>
        <RobotPanel robotVm={robotVm} onPress={this.choose} />
        <ActionSheet ref={this.sheet} items={["正常风力", "强风力"]} action={this.chooseSuction} />
      </View>
    );
  }

  private renderRobot(): ReactNode {
    const { robotVm } = this;
    // Asked before the map, so the arrows take its place during manual control even if there is a
    // map to draw.
    if (robotVm.isManual) return <DirectionPad onMove={this.move} />;
    if (robotVm.hasMap) return <CleaningMap robotVm={robotVm} />;
    return <Image source={robotPicture} style={styles.picture} />;
  }
}

/**
 * The robot's part grows into free height between 200, which is just the size of the direction
 * pad, and 0.9 of the window's width, 337.5 at 375. On a low screen the upper part scrolls, while
 * the panel of functions stays in place.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: THEME.colorStyle.irPageColor },
  upper: { flex: 1 },
  content: { flexGrow: 1 },
  heading: {
    height: 80,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
  },
  // On a phone it takes two lines, and neither word breaks.
  title: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap" },
  words: { fontSize: 32, lineHeight: 40, color: THEME.colorStyle.textColor },
  suction: {
    width: 100,
    height: 28,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 6,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.ink,
  },
  suctionText: { fontSize: 14, color: THEME.colorStyle.textColor },
  arrow: { width: 10, height: 6 },
  robot: {
    width,
    flexGrow: 1,
    minHeight: 200,
    maxHeight: 0.9 * width,
    justifyContent: "center",
    alignItems: "center",
  },
  picture: { width: 130, height: 130 },
}));
