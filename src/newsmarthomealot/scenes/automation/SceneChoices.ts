import { actionBound, makeObservable, observableRef } from "mobx";
import type { Failed, Found } from "../../../common/callbacks";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { AIoTDevicesManageModel, type InGroup } from "../../devices/management/AIoTDevicesManageModel";
import { DeviceTypeCatalog } from "../../home/base/devices/DeviceTypeCatalog";
import { isAllowed } from "../../home/base/isAllowed";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { toasting } from "../../home/base/toasts";
import type { RoomChoice } from "../deviceChoice/RoomTabLabel";
import type { AutomationListItem } from "../SceneService";
import type { StatusCode } from "./AutomationRecord";
import type { CatalogueFunction, CatalogueValue } from "./catalogues/CatalogueFunction";
import { ChoiceType } from "./catalogues/catalogued";
import type { SceneDeviceChoice } from "./editorRows";
import {
  type Product,
  SceneModel,
  type ScenePicture,
  type SecurityDevice,
  type Selectable,
} from "./SceneModel";

type Fail = () => void;
type Done = () => void;

/** What a scene's editor and its sub-screens offer to choose from. Lists are replaced, never changed in place. */
export class SceneChoices {
  /** All devices of the family group. */
  deviceData: AIoTDeviceRecord[] = [];
  /** The rooms, and first the entry that stands for all of them. */
  groupData?: RoomChoice[] = undefined;
  /** The devices offered in the chosen room; for actions the security sensors, too. */
  groupDeviceData?: (AIoTDeviceRecord | SecurityDevice)[] = undefined;
  /** The functions of one device. */
  deviceFuncData?: CatalogueFunction[] = undefined;
  /** The values of one function. */
  deviceModelData?: CatalogueValue[] = undefined;
  /** The automations that an action may run. */
  automationData: AutomationListItem[] = [];
  /** The sensors that an action may arm or disarm. */
  securityServiceData: SecurityDevice[] = [];
  sceneImageData: ScenePicture[] = [];
  sceneValidTimeData: Selectable[] = [];
  sceneRepeatWeekData: Selectable[] = [];

  readonly model = new SceneModel();
  readonly deviceModel = new AIoTDevicesManageModel();
  private readonly automationLists = new LatestQuestion();

  constructor() {
    makeObservable(this, {
      deviceData: observableRef,
      groupData: observableRef,
      groupDeviceData: observableRef,
      deviceFuncData: observableRef,
      deviceModelData: observableRef,
      automationData: observableRef,
      securityServiceData: observableRef,
      sceneImageData: observableRef,
      sceneValidTimeData: observableRef,
      sceneRepeatWeekData: observableRef,
      queryGroupList: actionBound,
      queryDeviceList: actionBound,
      queryAutomationList: actionBound,
      querySecurityServiceList: actionBound,
      getgroupDeviceList: actionBound,
      getSceneDeviceFunc: actionBound,
      getSceneDeviceModel: actionBound,
      getSceneImage: actionBound,
      getSceneValidTime: actionBound,
      getSceneRepeatWeek: actionBound,
    });
  }

  // Each list under two more names: for reading, and for the rows of a list view.

  get groupList(): RoomChoice[] {
    return this.groupData ?? [];
  }

  get groupsDataSource(): RoomChoice[] {
    return this.groupList;
  }

  get groupDeviceList(): (AIoTDeviceRecord | SecurityDevice)[] {
    return this.groupDeviceData ?? [];
  }

  get deviceDataSource(): (AIoTDeviceRecord | SecurityDevice)[] {
    return this.groupDeviceList;
  }

  get deviceFuncList(): CatalogueFunction[] {
    return this.deviceFuncData ?? [];
  }

  get deviceModelList(): CatalogueValue[] {
    return this.deviceModelData ?? [];
  }

  get automationList(): AutomationListItem[] {
    return this.automationData;
  }

  get sceneImageList(): ScenePicture[] {
    return this.sceneImageData;
  }

  get sceneValidTimeList(): Selectable[] {
    return this.sceneValidTimeData;
  }

  get sceneRepeatWeekList(): Selectable[] {
    return this.sceneRepeatWeekData;
  }

  /** Success is told by the rooms alone. */
  queryGroupList(body: InGroup, _ok: Done, fail: Failed): Promise<void> {
    return this.deviceModel.requestGroupList(
      body,
      rooms => {
        this.groupData = [
          shared<RoomChoice>({ groupName: "全部", isSelect: true }),
          ...listFrom(rooms).map(room => shared<RoomChoice>({ ...room, isSelect: false })),
        ];
      },
      toasting(fail),
    );
  }

  queryDeviceList(body: InGroup, ok: Done, fail: Failed): Promise<void> {
    return this.deviceModel.requestQueryDeviceList(
      body,
      devices => {
        this.deviceData = listFrom(devices);
        ok();
      },
      toasting(fail),
    );
  }

  /** The automations that the user may use, but for the one chosen last and the one that is edited. */
  queryAutomationList(
    body: InGroup,
    ok: Done,
    fail: Failed,
    lastAutomaticId?: string | null,
    currentAutomaticId?: string | null,
  ): Promise<void> {
    const leftOut = [lastAutomaticId, currentAutomaticId].map(String);
    const isLatest = this.automationLists.ask();
    this.automationData = [];
    return this.model.requestAutomationList(
      body,
      list => {
        const offered = listFrom(list).filter(
          one => isAllowed(one) && !leftOut.includes(String(one.automaticId)),
        );
        if (isLatest()) this.automationData = offered;
        ok();
      },
      toasting(fail),
    );
  }

  /** The sensors that the user may use, but for those chosen already. Refusals aren't shown: devices remain. */
  querySecurityServiceList(
    body: InGroup,
    ok: Done,
    fail: Failed,
    chosen: Pick<SceneDeviceChoice, "deviceId">[],
  ): Promise<void> {
    const leftOut = chosen.map(({ deviceId }) => String(deviceId));
    this.securityServiceData = [];
    return this.model.requestSecurityServiceList(
      body,
      list => {
        this.securityServiceData = listFrom(list).filter(
          one => isAllowed(one) && !leftOut.includes(String(one.deviceId)),
        );
        // Those of an earlier answer are still there when the devices are asked for again.
        const devices = this.groupDeviceList.filter(one => !("automaticIds" in one));
        this.groupDeviceData = [...devices, ...this.securityServiceData];
        ok();
      },
      fail,
    );
  }

  /** Fills `groupDeviceData` with what can be chosen in a room, or without an id in all of them. */
  getgroupDeviceList(groupId: RoomChoice["groupId"], type: number): void {
    const isCondition = type === ChoiceType.CONDITION;
    const isOffered = isCondition
      ? DeviceTypeCatalog.getSceneConditionShowDeviceList
      : DeviceTypeCatalog.getSceneActionShowDeviceList;
    const isInRoom = (device: AIoTDeviceRecord) => !groupId || String(device.groupId) === String(groupId);
    const devices = this.deviceData.filter(one => isAllowed(one) && isOffered(one) && isInRoom(one));
    this.groupDeviceData = isCondition ? devices : [...devices, ...this.securityServiceData];
  }

  getSceneDeviceFunc(body: Product, ok: Found<CatalogueFunction[]>, fail: Fail): void {
    const take = (functions: CatalogueFunction[]) => {
      this.deviceFuncData = functions;
      ok(functions);
    };
    this.model.requestSceneDeviceFunc(body, take, fail);
  }

  getSceneDeviceModel(
    body: Product & { statusCode?: StatusCode },
    ok: Found<CatalogueValue[]>,
    fail: Fail,
  ): void {
    const take = (values: CatalogueValue[]) => {
      this.deviceModelData = values;
      ok(values);
    };
    this.model.requestSceneDeviceModel(body, take, fail);
  }

  getSceneImage(body: object, ok: Found<ScenePicture[]>, _fail: Fail): void {
    this.model.requestSceneImage(body, pictures => {
      this.sceneImageData = pictures;
      ok(pictures);
    });
  }

  getSceneValidTime(body: object, ok: Done, _fail: Fail): void {
    this.model.getSceneValidTime(body, times => {
      this.sceneValidTimeData = times;
      ok();
    });
  }

  getSceneRepeatWeek(body: object, ok: Done, _fail: Fail): void {
    this.model.getSceneRepeatWeek(body, days => {
      this.sceneRepeatWeekData = days;
      ok();
    });
  }
}
