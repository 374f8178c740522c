/*
 * Holds the state behind adding a device as MobX observables and fills it from a single
 * DeviceAddModel. Catalogue reads assign their result at once, while requests return the model's
 * promise and report through callbacks. Gateways and found devices are stored before the caller's
 * success callback runs, so that callback can already read the fields. Lists marked as refs notify
 * observers only on assignment, which is why they are replaced and not edited in place.
 */
import { makeAutoObservable, observableRef } from "mobx";
import type { Failed } from "../../../common/callbacks";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import type { AIoTDeviceRecord } from "../base/records";
import { toast, toasting } from "../base/toasts";
import type { DeviceCatalogueEntry } from "./DeviceAddCatalogue";
import { DeviceAddModel, type DeviceCategoryEntry, type GatewayRecord } from "./DeviceAddModel";

/**
 * Takes a request's body type from the model method of the same name, so a changed signature there
 * shows up here when compiling.
 */
type Body<Request extends keyof DeviceAddModel> = Parameters<DeviceAddModel[Request]>[0];

/** Adding a device: the kinds to choose from, the gateways to search through, and what was found. */
export class DeviceAddVm {
  /**
   * Not among the refs in the constructor, so MobX observes it deeply and the `isSelect` marks set
   * by `selectCategory` can redraw observers.
   */
  deviceCategory: DeviceCategoryEntry[] = [];
  /** The kinds of the selected category. */
  deviceType: DeviceCatalogueEntry[] = [];
  deviceHot: DeviceCatalogueEntry[] = [];
  deviceSearch: DeviceCatalogueEntry[] = [];
  /** The text in the search field has been looked for in vain. */
  hasNoMatch = false;
  /** What the latest poll of a search reported. */
  devicesAdd: AIoTDeviceRecord[] = [];
  gatewayData: GatewayRecord[] = [];
  addPageStatus: number | undefined = undefined;
  isSearchDevice = false;
  searchWord = "";

  private readonly model = new DeviceAddModel();

  constructor() {
    makeAutoObservable<this, "model">(
      this,
      {
        deviceType: observableRef,
        deviceHot: observableRef,
        deviceSearch: observableRef,
        devicesAdd: observableRef,
        gatewayData: observableRef,
        model: false,
      },
      { autoBind: true },
    );
  }

  getDeviceAddCategory(): void {
    this.deviceCategory = this.model.getDeviceAddCategory();
  }

  getDeviceAddType(category: Partial<DeviceCategoryEntry>): void {
    this.deviceType = this.model.getDeviceAddType(category);
  }

  /**
   * Compares by identity, so the argument must be an entry taken from `deviceCategory`. An equal
   * copy would load its kinds but leave every category unmarked.
   */
  selectCategory(category: DeviceCategoryEntry): void {
    for (const one of this.deviceCategory) one.isSelect = one === category;
    this.getDeviceAddType(category);
  }

  getDeviceAddHot(): void {
    this.deviceHot = this.model.getDeviceAddHot();
  }

  getDeviceAddSearch(text: string): void {
    this.deviceSearch = this.model.getDeviceAddSearch(text);
    this.hasNoMatch = this.deviceSearch.length === 0;
  }

  openSearch(): void {
    this.getDeviceAddHot();
    this.isSearchDevice = true;
  }

  /**
   * Clearing the word through `setSearchWord` also drops `hasNoMatch`, so the next search opens
   * without an old verdict.
   */
  closeSearch(): void {
    this.setSearchWord("");
    this.deviceSearch = [];
    this.isSearchDevice = false;
  }

  setSearchWord(text: string): void {
    this.searchWord = text;
    this.hasNoMatch = false;
  }

  setDevicesAddPageStatus(value: number): void {
    this.addPageStatus = value;
  }

  queryGatewayList(body: Body<"requestGatewayList">, onSuccess?: () => void, onFail?: Failed): Promise<void> {
    return this.model.requestGatewayList(
      body,
      list => {
        // Copies each gateway before marking it, which leaves the reply's objects unchanged. The
        // first is preselected: three gateways get true, false, false, and an empty list selects
        // none.
        this.gatewayData = listFrom(list).map((gateway, place) =>
          shared({ ...gateway, selected: place === 0 }),
        );
        onSuccess?.();
      },
      toasting(onFail),
    );
  }

  selectGateway(gateway: GatewayRecord): void {
    for (const one of this.gatewayData) one.selected = one === gateway;
  }

  bindGateway(
    body: Body<"requestBindGateway">,
    onSuccess: (gateway: AIoTDeviceRecord) => void,
    onFail: Failed,
  ): Promise<void> {
    return this.model.requestBindGateway(body, gateway => onSuccess(shared(gateway)), onFail);
  }

  updateDevicePosition(
    body: Body<"requestUpdateDevicePosition">,
    onSuccess?: () => void,
    onFail?: () => void,
  ): Promise<void> {
    return this.model.requestUpdateDevicePosition(
      body,
      () => onSuccess?.(),
      () => onFail?.(),
    );
  }

  /** Has a gateway look for new devices. */
  searchDevices(
    body: Body<"requestSearchDevices">,
    onSuccess: () => void,
    onFail?: () => void,
  ): Promise<void> {
    return this.model.requestSearchDevices(
      body,
      () => onSuccess(),
      ({ code, msg }) => {
        // Code "02004" gets a fixed text about the gateway being offline; any other code shows the
        // reply's own `msg`. The caller's `onFail` then runs without the reason.
        toast(code === "02004" ? "网关离线，请检查网关后，再尝试添加设备" : msg);
        onFail?.();
      },
    );
  }

  /** Asks once what the search has found. A failure changes nothing: the next poll asks again. */
  getAddedDeviceList(
    body: Body<"requestAddedDeviceList">,
    onSuccess: (devices: AIoTDeviceRecord[]) => void,
  ): Promise<void> {
    return this.model.requestAddedDeviceList(
      body,
      data => {
        // Each successful poll replaces the earlier devices and does not add to them. `onSuccess`
        // runs after every such poll, so it can't be taken as a sign that something turned up.
        this.devicesAdd = listFrom(data?.obtainNewDeviceOverviews).map(shared);
        onSuccess(this.devicesAdd);
      },
      () => {},
    );
  }
}
