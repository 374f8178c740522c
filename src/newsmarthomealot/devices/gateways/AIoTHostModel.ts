/*
 * Posts the list, delete and rename requests for gateways and passes each one to `settle` with the
 * caller's two callbacks. Bodies go out as they are given, so the caller must put in whatever the
 * server needs.
 */
import { post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/ServiceUrlTable";
import type { AIoTDeviceRecord } from "../../home/records";
import { type Failed, type Found, settle } from "../settle";

const { DEVICE_URL } = ServiceUrlTable;

/** The requests of gateway management. */
export class AIoTHostModel {
  /**
   * `onSuccess` may get null instead of a list, so callers have to handle both.
   */
  requestGatewayList(
    body: object,
    onSuccess: Found<AIoTDeviceRecord[] | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceList, body), onSuccess, onFailure);
  }

  requestDeleteGateway(body: object, onSuccess: Found<unknown>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.deviceDelete, body), onSuccess, onFailure);
  }

  requestDeviceUpdateName(body: object, onSuccess: Found<unknown>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.deviceUpdateName, body), onSuccess, onFailure);
  }
}
