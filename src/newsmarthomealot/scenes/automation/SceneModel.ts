/*
 * Gives the scene editor its data through success and failure callbacks, from two kinds of source.
 * Requests are posted to the scene service and handed to `settle` with both callbacks, and their
 * promise goes back to the caller. Look-ups read tables of the app and call back before they
 * return, so state that a callback relies on must be set before the call. Choices are built anew
 * for each call, with their marks at the starting value.
 */
import { type Failed, type Found, settle } from "../../../common/callbacks";
import { post } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { InGroup } from "../../devices/management/AIoTDevicesManageModel";
import { scenePictures } from "../../home/base/pictures/scenePictures";
import type { AutomationListItem } from "../SceneService";
import type { AutomationRecord, StatusCode } from "./AutomationRecord";
import type { CatalogueFunction, CatalogueValue } from "./catalogues/CatalogueFunction";
import { findFunction, functionsOf } from "./catalogues/catalogued";
import { weekdays } from "./times/repeatDays";
import { validTimes } from "./times/validTime";

const { SCENE_URL } = ServiceUrlTable;

export type OneAutomation = InGroup & { automaticId: string };

/** A security sensor whose arming an automation may change. */
export interface SecurityDevice {
  deviceId: string;
  deviceType?: string;
  deviceName?: string;
  /** The name of its arming. */
  automaticName: string;
  /**
   * `SceneChoices` tells sensors from ordinary devices by the presence of this key, so it must be
   * there even when the list is empty.
   */
  automaticIds: string[];
  auth?: number | boolean;
}

/** What a screen offers to choose: each entry is observable by itself, so that a mark redraws one. */
export interface Selectable {
  title: string;
  subTitle?: string;
  isSelect: boolean;
}

export type ScenePicture = (typeof scenePictures)[number] & { isSelect: boolean };

export interface Product {
  /** One of `ChoiceType`. */
  type: number;
  productKey?: string;
}

/** The editor's requests, and its look-ups in tables of the app, which answer at once. */
export class SceneModel {
  requestSceneDetail(body: OneAutomation, onSuccess: Found<AutomationRecord>, onFailure: Failed) {
    return settle(post(SCENE_URL.getSceneDetail, body), onSuccess, onFailure);
  }

  requestCreateScene(body: AutomationRecord, onSuccess: Found<unknown>, onFailure: Failed) {
    return settle(post(SCENE_URL.createScene, body), onSuccess, onFailure);
  }

  requestUpdateScene(body: AutomationRecord, onSuccess: Found<unknown>, onFailure: Failed) {
    return settle(post(SCENE_URL.updateScene, body), onSuccess, onFailure);
  }

  requestDeleteScene(body: OneAutomation, onSuccess: Found<unknown>, onFailure: Failed) {
    return settle(post(SCENE_URL.deleteDevScene, body), onSuccess, onFailure);
  }

  /**
   * The list may be null, so the receiver has to turn it into an empty one before filtering.
   */
  requestAutomationList(body: InGroup, onSuccess: Found<AutomationListItem[] | null>, onFailure: Failed) {
    return settle(post(SCENE_URL.getAllScene, body), onSuccess, onFailure);
  }

  requestSecurityServiceList(body: InGroup, onSuccess: Found<SecurityDevice[] | null>, onFailure: Failed) {
    return settle(post(SCENE_URL.securityList, body), onSuccess, onFailure);
  }

  requestSceneDeviceFunc(
    { type, productKey }: Product,
    onSuccess: Found<CatalogueFunction[]>,
    onFailure: () => void,
  ): void {
    // Failure means that no list was found for the product; an empty list would still count as
    // success.
    const functions = functionsOf(type, productKey);
    if (functions) onSuccess(functions);
    else onFailure();
  }

  requestSceneDeviceModel(
    { type, productKey, statusCode }: Product & { statusCode?: StatusCode },
    onSuccess: Found<CatalogueValue[]>,
    onFailure: () => void,
  ): void {
    const found = findFunction(type, productKey, statusCode);
    // Each value is copied before it gets its mark, so choosing one leaves the catalogue's entry
    // as it was and the next call starts unmarked.
    if (found) onSuccess(found.statusValues.map(value => shared({ ...value, isSelect: false })));
    else onFailure();
  }

  /**
   * The request body is ignored, and there is no failure callback because the table is always at
   * hand.
   */
  requestSceneImage(_: object, onSuccess: Found<ScenePicture[]>): void {
    onSuccess(scenePictures.map(picture => shared({ ...picture, isSelect: false })));
  }

  getSceneValidTime(_: object, onSuccess: Found<Selectable[]>): void {
    onSuccess(validTimes.map(({ title, subTitle }) => shared({ title, subTitle, isSelect: false })));
  }

  getSceneRepeatWeek(_: object, onSuccess: Found<Selectable[]>): void {
    // Unlike the other choices, the days all start marked, so the user takes days away from a full
    // week.
    onSuccess(weekdays.map(title => shared({ title, isSelect: true })));
  }
}
