/*
 * Posts the bodies its callers build, one endpoint a method, and hands back the answer as it came.
 * It keeps no state and checks nothing: the group's fields, the pair's id and the orders for the
 * devices must already be in the body. DoubleControlStore puts them together.
 */
import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { userInGroup } from "../../../smartHome/FB";
import type { DoubleControlPair, TriggerDevAttr } from "./DoubleControlPair";

const { SCENE_URL } = ServiceUrlTable;

type InGroup = ReturnType<typeof userInGroup>;
/**
 * The id is optional in the picked type, so the compiler doesn't insist on it for an update or a
 * delete.
 */
type OnePair = InGroup & Pick<DoubleControlPair, "automaticId">;

interface Devices {
  deviceIds: (string | undefined)[];
  triggerDevAttrs: TriggerDevAttr[];
}

/** The requests for pairs of devices that follow each other. */
export class DoubleControlModel {
  /**
   * The data may be null even when the answer is ok, so the caller has to put an empty list in its
   * place.
   */
  requestDoubleControlList(body: InGroup): Promise<Answer<DoubleControlPair[] | null>> {
    return post(SCENE_URL.queryDoubleControlList, body);
  }

  requestCreateDoubleControl(body: InGroup & Devices): Promise<Answer<unknown>> {
    return post(SCENE_URL.createDoubleControl, body);
  }

  requestUpdateDoubleControl(body: OnePair & Devices): Promise<Answer<unknown>> {
    return post(SCENE_URL.updateDoubleControl, body);
  }

  requestDeleteDoubleControl(body: OnePair): Promise<Answer<unknown>> {
    return post(SCENE_URL.deleteDoubleControl, body);
  }

  requestUpdateDoubleControlStatus(body: OnePair & { automaticState: number }): Promise<Answer<unknown>> {
    return post(SCENE_URL.updateDoubleControlStatus, body);
  }

  requestUpdateAllDoubleControlStatus(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.updateAllDoubleControlStatus, body);
  }
}
