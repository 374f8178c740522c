import { createRef, type ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { THEME } from "../../../common/Theme";
import { Touch } from "../../../common/Touch";
import { controlRequest } from "../../home/base/devices/controlRequest";
import { userInGroup } from "../../home/base/FB";
import arrowIcon from "../../images/arrowDown.png";
import robotPicture from "../../images/robot.png";
import { DevicePanelPage } from "../panel/DevicePanelPage";
import { CleaningMap } from "./CleaningMap";
import { DirectionPad } from "./DirectionPad";
import { RobotPanel } from "./RobotPanel";
import { Mode, type RobotFunction } from "./robotFunctions";
import type { RobotState } from "./SweepRobotModel";
import { MOPPING, STANDBY, SweepRobotStore } from "./SweepRobotStore";

const STATE_INTERVAL = 5000;
const MAP_INTERVAL = 3000;
/** What a robot needs to follow a command, and to report that it does. */
const TIME_TO_FOLLOW = 3000;

/** Controls a sweeping robot, and draws its map while it cleans. */
export class AIoTSweepingRobotPage extends DevicePanelPage {
  override bottomLine = { hidden: true };
  override navBackgroundColor = THEME.colorStyle.irPageColor;
  readonly robotVm = new SweepRobotStore(this.life);
  private readonly sheet = createRef<ActionSheet>();

  /** Requests for the map follow one another. */
  private isRequestRecord = false;
  /** Until when the last of them asked, in milliseconds. */
  private lastTime = 0;
  private stopNextRecord = (): void => {};

  protected override begin(): void {
    this.robotVm.deviceInfo({ ...userInGroup(), deviceId: this.device.deviceId });
    this.pollState();
    this.life.every(STATE_INTERVAL, this.pollState);
  }

  private readonly pollState = (): void => {
    const { robotVm, life, device } = this;
    const answered = () => {
      if (!robotVm.isCleaning) this.endRecords();
      else if (!this.isRequestRecord) this.requestRecord(robotVm.robotStateTime.state ?? Date.now());
    };
    robotVm.deviceState({ deviceIds: [device.deviceId] }, life.whileOpen(answered));
  };

  /** Asks where the robot has cleaned since a time, and goes on asking while it cleans. */
  private requestRecord(startTime: number): void {
    const endTime = Date.now();
    this.isRequestRecord = true;
    this.lastTime = endTime;
    const continueFrom = (time: number) => () => {
      // Meanwhile these requests have ended, and others may have begun.
      if (!this.isRequestRecord || this.lastTime !== endTime) return;
      if (this.robotVm.isCleaning)
        this.stopNextRecord = this.life.after(MAP_INTERVAL, () => this.requestRecord(time));
      else this.isRequestRecord = false;
    };
    this.robotVm.queryDeviceStatusRecord(
      {
        deviceId: this.device.deviceId,
        statusName: "mapData",
        pageNumber: 0,
        pageSize: 50,
        startTime,
        endTime,
      },
      continueFrom(endTime),
      continueFrom(startTime),
    );
  }

  private endRecords(): void {
    this.isRequestRecord = false;
    this.stopNextRecord();
  }

  /** The panel shows the wish at once, and takes it back when the robot refuses. */
  private requestDeviceControl(code: string, state: Record<string, number>, wish: RobotState = {}): void {
    const { robotVm, life, device } = this;
    const { robotStateInfo } = robotVm;
    const followed = () => {
      robotStateInfo.fulfil(wish);
      // With another suction the same cleaning goes on. Else the next report begins the map anew.
      if (code !== "Suction") {
        this.endRecords();
        robotVm.clearMap();
      }
      this.pollState();
    };
    robotStateInfo.ask(wish);
    robotVm.controlDevice(
      controlRequest(device, code, state),
      () => life.after(TIME_TO_FOLLOW, followed),
      () => robotStateInfo.takeBack(wish),
    );
  }

  private readonly choose = ({ mode, manual = false }: RobotFunction): void => {
    this.robotVm.setManual(manual);
    if (mode === undefined) this.requestDeviceControl("Turnonoff", { onoff: 0 }, { state: STANDBY });
    else
      this.requestDeviceControl("Mode", { switchMode: mode }, { state: mode === Mode.MOP ? MOPPING : mode });
  };

  private readonly chooseSuction = (suction: number): void =>
    this.requestDeviceControl("Suction", { switchSuction: suction }, { suction });

  private readonly move = (moveDirection: number): void =>
    this.requestDeviceControl("Move", { moveDirection });

  override renderView(): ReactNode {
    const { robotVm } = this;
    return (
      <View style={styles.page}>
        <ScrollView bounces={false} style={styles.upper} contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <View accessible style={styles.title}>
              <Text style={styles.words}>WiFi智能</Text>
              <Text style={styles.words}>扫地机器人</Text>
            </View>
            <Touch style={styles.suction} hitSlop={8} onPress={() => this.sheet.current?.show()}>
              <Text style={styles.suctionText}>
                吸力:{robotVm.robotStateInfo.shown.suction === 1 ? "强力" : "正常"}
              </Text>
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
    if (robotVm.isManual) return <DirectionPad onMove={this.move} />;
    if (robotVm.hasMap) return <CleaningMap robotVm={robotVm} />;
    return <Image source={robotPicture} style={styles.picture} />;
  }
}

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
