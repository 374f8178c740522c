/*
 * Selects kinds of devices from a fixed catalogue and sends the requests by which a gateway is
 * bound, searched through and asked for what it found. The catalogue's part answers at once from
 * local data, while the requests pass their result through `settle` to a pair of callbacks. The
 * model keeps no state, so the order of the steps and the repeated polls are up to the caller.
 */
import { type Failed, type Found, settle } from "../../../common/callbacks";
import { post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { AIoTDeviceRecord, DeviceControlRequest } from "../base/records";
import type { DevicePlace } from "../base/start/devicePlace";
import { DeviceAddCatalogue, type DeviceCatalogueEntry } from "./DeviceAddCatalogue";

const { DEVICE_URL } = ServiceUrlTable;

export interface DeviceCategoryEntry {
  categoryName: string;
  categoryType: string;
  isSelect: boolean;
  /** The category of the kinds marked `hot`, whatever their own. */
  hot?: boolean;
}

/** A gateway of the family group. */
export interface GatewayRecord extends AIoTDeviceRecord {
  /** New devices are searched through this one. */
  selected?: boolean;
}

/**
 * The place in this list becomes the `categoryType`: the third name gets "2". Moving or inserting
 * a name therefore changes which kinds are listed under it. The first place is the one marked
 * `hot`.
 */
const categories = [
  "热门推荐",
  "智能中控",
  "电能管理",
  "智能照明",
  "智能安防",
  "休闲娱乐",
  "环境健康",
  "智能家电",
];
const hotSearches = ["智能网关", "人体红外传感器", "WiFi智能门锁", "WiFi万能遥控器"];

/** What can be added, and the requests that add it. */
export class DeviceAddModel {
  getDeviceAddCategory(): DeviceCategoryEntry[] {
    // Each call builds new records with the first one selected, so a selection made on an earlier
    // result doesn't carry over.
    return categories.map((categoryName, place) => ({
      categoryName,
      categoryType: String(place),
      isSelect: place === 0,
      ...(place === 0 && { hot: true }),
    }));
  }

  getDeviceAddType({ hot, categoryType }: Partial<DeviceCategoryEntry>): DeviceCatalogueEntry[] {
    // A hot category ignores its own `categoryType` "0" and goes by the mark on the kind. The
    // others compare strictly, so a number would never match the string "2".
    return DeviceAddCatalogue.getDeviceAddList().filter(kind =>
      hot ? kind.hot : kind.categoryType === categoryType,
    );
  }

  getDeviceAddHot(): DeviceCatalogueEntry[] {
    // Names must match in full here, and the result follows the catalogue's order, not that of
    // `hotSearches`.
    return DeviceAddCatalogue.getDeviceAddList().filter(({ deviceName }) => hotSearches.includes(deviceName));
  }

  getDeviceAddSearch(text: string): DeviceCatalogueEntry[] {
    // A part of the name is enough, in the same case. An empty text finds every kind.
    return DeviceAddCatalogue.getDeviceAddList().filter(({ deviceName }) => deviceName.includes(text));
  }

  requestGatewayList(
    body: { userId: string; familyGroup: string; deviceType: string },
    onSuccess: Found<GatewayRecord[] | null>,
    onFail: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceList, body), onSuccess, onFail);
  }

  requestBindGateway(
    body: DevicePlace & { dataType: number; deviceSign: string },
    onSuccess: Found<AIoTDeviceRecord>,
    onFail: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.bindGateway, body), onSuccess, onFail);
  }

  requestUpdateDevicePosition(
    body: DevicePlace & { deviceId: string },
    onSuccess: Found<unknown>,
    onFail: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.updateDevicePosition, body), onSuccess, onFail);
  }

  requestSearchDevices(body: DeviceControlRequest, onSuccess: Found<unknown>, onFail: Failed): Promise<void> {
    return settle(post(DEVICE_URL.searchDevices, body), onSuccess, onFail);
  }

  /** `requestNumber` counts the polls of a search, `requestInterval` is the time between them in seconds. */
  requestAddedDeviceList(
    body: { userId: string; familyGroup: string; requestNumber: number; requestInterval: number },
    onSuccess: Found<{ obtainNewDeviceOverviews?: AIoTDeviceRecord[] | null } | null>,
    onFail: Failed,
  ): Promise<void> {
    // One call is one poll. The payload, or the list in it, may be null, so `onSuccess` must
    // expect both.
    return settle(post(DEVICE_URL.getNewDevices, body), onSuccess, onFail);
  }
}
