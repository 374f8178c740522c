import { listFrom } from "../../../common/replies";
import type { ScreenLife } from "../../../common/ScreenLife";
import { controlRequest } from "../../home/base/devices/controlRequest";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { CommandQueue } from "../panel/CommandQueue";
import type { RobotState } from "./SweepRobotModel";
import type { SweepRobotStore } from "./SweepRobotStore";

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
  private readonly commands = new CommandQueue();

  constructor(
    private readonly robotVm: SweepRobotStore,
    private readonly device: AIoTDeviceRecord,
    private readonly life: ScreenLife,
  ) {}

  begin(): void {
    this.robotVm.deviceInfo({ ...userInGroup(), deviceId: this.device.deviceId });
    this.askState();
    this.life.every(STATE_INTERVAL, this.askState);
  }

  readonly askState = (): void => {
    const { robotVm, device, life } = this;
    if (life.closed) return;
    robotVm.deviceState(
      { deviceIds: [device.deviceId] },
      life.whileOpen(reports => {
        // A robot that has been deleted reports nothing any more.
        if (listFrom(reports).length === 0 || !robotVm.isCleaning) this.cleaning = undefined;
        else if (!this.cleaning) this.followCleaning(robotVm.robotStateTime.state ?? Date.now());
      }),
    );
  };

  /** Each request for the map covers the time since the one before, and that one's too if it wasn't answered. */
  private async followCleaning(begin: number): Promise<void> {
    const cleaning = {};
    this.cleaning = cleaning;
    let start = begin;
    while (this.cleaning === cleaning) {
      const end = Date.now();
      if (await this.askMap(start, end)) start = end;
      await this.life.pause(MAP_INTERVAL);
    }
  }

  private askMap(startTime: number, endTime: number): Promise<boolean> {
    const { deviceId } = this.device;
    const span = { deviceId, statusName: "mapData", pageNumber: 0, pageSize: 50, startTime, endTime };
    return new Promise(resolve => {
      this.robotVm.queryDeviceStatusRecord(
        span,
        () => resolve(true),
        () => resolve(false),
      );
    });
  }

  /** The panel shows the wish at once, and takes it back when the robot refuses. */
  command(code: string, state: Record<string, number>, wish: RobotState = {}): void {
    const { robotVm, life, device, commands } = this;
    const { robotStateInfo } = robotVm;
    const followed = () => {
      robotStateInfo.fulfil(wish);
      // With another suction the same cleaning goes on. Else the next report begins the map anew.
      if (code !== "Suction") {
        this.cleaning = undefined;
        robotVm.clearMap();
      }
      this.askState();
    };
    robotStateInfo.ask(wish);
    const request = controlRequest(device, code, state);
    commands.add(() =>
      robotVm.controlDevice(
        request,
        () => life.after(TIME_TO_FOLLOW, followed),
        () => robotStateInfo.takeBack(wish),
      ),
    );
  }
}
