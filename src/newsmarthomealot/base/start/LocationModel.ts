import { log } from "../../../common/log";
import { makeStore } from "../../../common/makeStore";
import { withQuery } from "../../../common/query";
import { post } from "../../../common/Requests";
import { identity } from "../../../phone/identity";
import { currentPosition } from "../../../phone/position";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { settings } from "../../../shell/network/Settings";
import { FB } from "../../../smartHome/FB";
import type { LocationInfo } from "../../../smartHome/records";

interface MapReply {
  status: number;
  result?: unknown;
}

/** A point in the map service's own coordinates. */
interface MapPoint {
  x: number;
  y: number;
}

/** The phone's position: reported once at the start, and told with a device when it is bound. */
export class LocationModel {
  locationInfo: LocationInfo = {};

  constructor() {
    makeStore(this, { ref: ["locationInfo"] });
  }

  /** Takes one fix. Without the permission or a fix the callback isn't called. */
  async getPosition(callback: (error: null, info: LocationInfo) => void): Promise<void> {
    const position = await currentPosition();
    if (!position) {
      log("The phone's position is not to be had");
      return;
    }
    const { longitude, latitude, altitude } = position;
    this.keep({ longitude: String(longitude), latitude: String(latitude), altitude: String(altitude) });
    callback(null, this.locationInfo);
  }

  /** Reports where the phone is. Nothing waits for it. */
  syncPosition(): void {
    this.getPosition((_, { longitude, latitude }) => this.sendLocationServer({ longitude, latitude }));
  }

  async sendLocationServer(body: Pick<LocationInfo, "longitude" | "latitude">): Promise<void> {
    const answer = await post(ServiceUrlTable.GRUOP_URL.sendLocation, {
      ...body,
      userId: FB().aiotUserId,
      loginSystem: identity.system(),
      loginDevice: identity.model(),
    });
    if (!answer.ok) log("The position was not taken");
  }

  /** Takes a fix and its street address, for binding a device. */
  syncGatewayPosition(): void {
    this.getPosition((_, { longitude, latitude }) =>
      this.baiduCoordinates(longitude, latitude, point => point && this.fetchLocationData(point.x, point.y)),
    );
  }

  /** Turns a GPS point into one of the map service. */
  async baiduCoordinates(
    longitude: string | undefined,
    latitude: string | undefined,
    callback: (point?: MapPoint) => void,
  ): Promise<void> {
    const query = { from: 1, to: 5, ak: settings.APP_MAP_KEY, coords: `${longitude},${latitude}` };
    const reply = await askMap("geoconv/v1/", query);
    if (!reply) return;
    const points = reply.result as MapPoint[] | undefined;
    if (reply.status !== 0) callback();
    else if (points?.length) callback(points[0]);
  }

  async fetchLocationData(x: number, y: number, callback?: (address?: string) => void): Promise<void> {
    const query = { output: "json", ak: settings.APP_MAP_KEY, location: `${y},${x}` };
    const reply = await askMap("geocoder/v2/", query);
    if (!reply) return;
    if (reply.status !== 0) {
      callback?.();
      return;
    }
    const address = (reply.result as { formatted_address?: string } | undefined)?.formatted_address;
    this.keep({ ...this.locationInfo, address });
    callback?.(address);
  }

  /** Every model fills the app-wide record too: whoever has no fix of their own falls back on it. */
  private keep(info: LocationInfo): void {
    this.locationInfo = info;
    FB().locationInfo = info;
  }
}

/** The map service is another company's: it gets our access key and none of our signatures. */
async function askMap(path: string, query: Record<string, unknown>): Promise<MapReply | undefined> {
  try {
    const response = await fetch(withQuery(settings.APP_MAP_HOST + path, query));
    return (await response.json()) as MapReply;
  } catch {
    return undefined;
  }
}
