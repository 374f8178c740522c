import { NewestAnswer } from "../../../common/NewestAnswer";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { type Answer, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { serverClock } from "../../../shell/network/serverClock";
import { userInGroup } from "../../../smartHome/FB";
import { CommandQueue } from "../../../smartHome/panel/CommandQueue";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest } from "../../base/devices/controlRequest";
import { pointsOf } from "./map/mapPoints";
import type { RobotReport, RobotState } from "./RobotReport";
import { STOP } from "./robotFunctions";
import type { SweepRobotStore } from "./SweepRobotStore";

const { DEVICE_URL } = ServiceUrlTable;

/** Values that a device reported earlier. */
interface StatusRecords {
  content?: { statusValue: string }[] | null;
}

const STATE_INTERVAL = 5000;
const MAP_INTERVAL = 3000;
/** What a robot needs to follow a command, and to report that it does. */
const TIME_TO_FOLLOW = 3000;

/**
 * Keeps an open panel and its robot together: asks again and again what the robot does, and where it has been while it
 * cleans, and sends it what the resident wishes.
 */
export class RobotLink {
  /** Stands for the requests that now follow the cleaning. They end when it is gone or another one has come. */
  private cleaning?: object;
  private readonly reports = new NewestAnswer();
  private readonly commands = new CommandQueue();
  /** Where a finger on the pad drives the robot; `STOP` once it has lifted. */
  private direction?: number;

  constructor(
    private readonly robotVm: SweepRobotStore,
    private readonly device: AIoTDeviceRecord,
    private readonly screen: AIoTBasePage,
  ) {}

  /** Only of these first questions a refusal is told. The panel shows nothing of the device's detail. */
  async begin(): Promise<void> {
    const { life } = this.screen;
    life.every(STATE_INTERVAL, this.askState);
    const detail = post(DEVICE_URL.deviceDetail, { ...userInGroup(), deviceId: this.device.deviceId });
    const answers = await life.until(Promise.all([detail, this.askState()]));
    const refused = answers.find(answer => answer?.ok === false);
    if (refused) this.screen.tell(refused);
  }

  /** Gives nothing where something newer is known by then. */
  readonly askState = async (): Promise<Answer<unknown> | undefined> => {
    const { robotVm, device, screen } = this;
    const body = { deviceIds: [device.deviceId] };
    const counts = this.reports.ask();
    const question = post<RobotReport[] | null>(DEVICE_URL.thirdAcquireDeviceState, body);
    const answer = await screen.life.until(question);
    if (!counts(answer.ok)) return undefined;
    if (!answer.ok) return answer;
    const [report] = listFrom(answer.data);
    if (report) robotVm.takeReport(report);
    // A robot that has been deleted reports nothing any more.
    if (!report || !robotVm.isCleaning) this.cleaning = undefined;
    else if (!this.cleaning) this.followCleaning(robotVm.robotStateTime.state ?? serverClock.now());
    return answer;
  };

  /** Each request for the map covers the time since the one before, and that one's too if it wasn't answered. */
  private async followCleaning(begin: number): Promise<void> {
    const cleaning = {};
    this.cleaning = cleaning;
    let start = begin;
    while (this.cleaning === cleaning) {
      const end = serverClock.now();
      if (await this.askMap(start, end)) start = end;
      await this.screen.life.pause(MAP_INTERVAL);
    }
  }

  private async askMap(startTime: number, endTime: number): Promise<boolean> {
    const { robotVm, screen } = this;
    const { mapNumber } = robotVm;
    const { deviceId } = this.device;
    const span = { deviceId, statusName: "mapData", pageNumber: 0, pageSize: 50, startTime, endTime };
    const question = post<StatusRecords | null>(DEVICE_URL.queryDeviceStatusRecord, span);
    const answer = await screen.life.until(question);
    if (answer.ok && mapNumber === robotVm.mapNumber)
      robotVm.addToMap(listFrom(answer.data?.content).flatMap(({ statusValue }) => pointsOf(statusValue)));
    return answer.ok;
  }

  /** The panel shows the wish at once, and takes it back when the robot refuses. */
  command(code: string, state: Record<string, number>, wish: RobotState = {}): void {
    const { robotVm, screen, device, commands } = this;
    const { robotStateInfo } = robotVm;
    const followed = () => {
      robotStateInfo.fulfil(wish);
      this.reports.outdate();
      // With another suction the same cleaning goes on. Else the next report begins the map anew.
      if (code !== "Suction") {
        this.cleaning = undefined;
        robotVm.clearMap();
      }
      this.askState();
    };
    robotStateInfo.ask(wish);
    const request = controlRequest(device, code, state);
    const send = async () => {
      const answer = await post(DEVICE_URL.searchDevices, request);
      if (answer.ok) {
        screen.life.after(TIME_TO_FOLLOW, followed);
        return;
      }
      // Also after leaving: the resident counts on what they have sent.
      screen.showToast(answer.desc);
      robotStateInfo.takeBack(wish);
    };
    const { moveDirection } = state;
    if (moveDirection !== undefined) this.direction = moveDirection;
    if (code === "Turnonoff" || moveDirection === STOP) commands.stop(send);
    // By the time that its turn comes, the finger that drives the robot may have lifted.
    else
      commands.add(async () => {
        if (moveDirection === undefined || moveDirection === this.direction) await send();
      });
  }
}
