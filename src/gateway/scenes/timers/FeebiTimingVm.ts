import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { askGatewayIfAny } from "../../base/houseKnown";
import type { FeebiTimer, TimingDevice } from "./FeebiTimer";
import { FeebiTimingModel } from "./FeebiTimingModel";

/** What the gateway answers about timers, as lists show it; nothing where it doesn't answer. */
export class FeebiTimingVm {
  private readonly model = new FeebiTimingModel();

  /** The devices that can carry timers. */
  async getAllTiming(): Promise<TimingDevice[] | undefined> {
    const devices = await rowsOf(() => this.model.getAllTiming());
    return devices?.filter(({ deviceId }) => FeebiUtils.isAddTimer(deviceId));
  }

  /** A device's timers, through the day. */
  async getTimingInDevice({ uId }: TimingDevice): Promise<FeebiTimer[] | undefined> {
    const timers = await rowsOf(() => this.model.getTimingInDevice(uId));
    return timers?.sort((one, other) => minuteOfDay(one) - minuteOfDay(other));
  }
}

const rowsOf = <T>(ask: () => Promise<Answer<T[] | null>>): Promise<T[] | undefined> =>
  askGatewayIfAny(async () => {
    const answer = await ask();
    return answer.ok ? listFrom(answer.data) : undefined;
  });

const minuteOfDay = ({ h, m }: FeebiTimer): number => Number(h) * 60 + Number(m);
