/*
 * Sends the requests about a resident's plates, the linkages of one plate and the scenes that can
 * be linked to a passage. Creating a linkage, for a car or for the resident on foot, ends in one
 * shared method that builds an automation with the passage as its trigger and the chosen scene as
 * its output. No answer is kept here: each method hands its promise straight to the caller, and
 * the resident's phone and community are read anew for each request that needs them.
 */
import { type Answer, any200, post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../../smartHome/FB";
import {
  type AutomationRecord,
  AutomationType,
  type DeviceCondition,
  OutputType,
} from "../../../scenes/automation/AutomationRecord";
import type { AutomationListItem } from "../../../scenes/SceneService";
import { LinkageDC } from "./LinkageDC";
import { type GarageLinkage, type IoType, passageCondition, residentAtGate } from "./passages";

const { SCENE_URL, GRUOP_URL } = ServiceUrlTable;

/** The requests for what runs when a car passes the car park's barriers, and for linking a scene to a passage. */
export class AIotCarDC extends LinkageDC {
  /**
   * The inherited stop request posts to this address, since the base class has none of its own.
   */
  protected override readonly switchUrl = GRUOP_URL.cancelParkLinkage;

  /** The plates that the property office has certified for the account. */
  _requestPlateList(): Promise<Answer<{ plateList?: string[] } | null>> {
    // This endpoint takes the same two values under other names, so they are renamed here and not
    // spread as in the request for linkages.
    const { communityId: unitId, mobile: telephone } = residentAtGate();
    return post(SCENE_URL.getPlateListByUnitIdAndPhone, { unitId, telephone }, any200);
  }

  _requestCarAutoInfo(carLicense: string): Promise<Answer<GarageLinkage[] | null>> {
    return post(SCENE_URL.getGarageLinkage, { ...userInGroup(), ...residentAtGate(), carLicense }, any200);
  }

  _requestGetAllScene(): Promise<Answer<AutomationListItem[] | null>> {
    const body = { ...userInGroup(), automaticType: AutomationType.AUTOMATIC };
    return post(SCENE_URL.getAllScene, body, any200);
  }

  _requestCreateCarScene(ioType: IoType, carLicense: string, automaticName: string, automaticId: string) {
    const kind = { automaticType: AutomationType.CAR_PARK, description: "车场自动化01" };
    return this.create(kind, passageCondition(ioType, carLicense), automaticName, automaticId);
  }

  _requestCreateDoorScene(ioType: IoType, automaticName: string, automaticId: string) {
    // Without a plate, passageCondition leaves the carLicense key out altogether, so the condition
    // speaks of the resident alone.
    const kind = { automaticType: AutomationType.ENTRANCE, description: "门禁自动化01" };
    return this.create(kind, passageCondition(ioType), automaticName, automaticId);
  }

  _requestDeleteAutomatic(automaticId: string): Promise<Answer<unknown>> {
    return post(SCENE_URL.deleteDevScene, { ...userInGroup(), automaticId }, any200);
  }

  /** A linkage that runs another automation, and is called like it. */
  private create(
    { automaticType, description }: Pick<AutomationRecord, "automaticType" | "description">,
    condition: DeviceCondition,
    automaticName: string,
    outputId: string,
  ): Promise<Answer<unknown>> {
    // The new record points to the chosen scene and doesn't copy its actions. For a car that
    // leaves, the one trigger has statusValue 1 and the plate, and the automaticId handed in
    // arrives here as outputId.
    const body = {
      ...userInGroup(),
      automaticName,
      automaticType,
      automaticState: 1,
      combType: 2,
      icon: "8",
      description,
      triggerConditions: [condition],
      outputValues: [{ outputType: OutputType.AUTOMATION, outputId }],
      operationMode: 1,
    };
    return post(SCENE_URL.createScene, body, any200);
  }
}
