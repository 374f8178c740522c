import Geolocation from "@react-native-community/geolocation";
import { PermissionsAndroid } from "react-native";
import { AIoTManager } from "../host/AIoTManager";
import { isAndroid } from "./device";

export interface Position {
  longitude: number;
  latitude: number;
  altitude: number;
}

/** Whether the phone's position may be read. Nobody is asked: on an iPhone the host has seen to that. */
async function allowed(): Promise<boolean> {
  if (isAndroid()) return PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION);
  return new Promise(resolve =>
    AIoTManager.locationPermission((error, granted) => resolve(!error && Boolean(granted))),
  );
}

/** One fresh fix; null without the permission, or when there is none within a second. */
export async function currentPosition(): Promise<Position | null> {
  try {
    if (!(await allowed())) return null;
  } catch {
    return null;
  }
  return new Promise(resolve => {
    Geolocation.getCurrentPosition(
      ({ coords }) =>
        resolve({ longitude: coords.longitude, latitude: coords.latitude, altitude: coords.altitude ?? 0 }),
      () => resolve(null),
      { enableHighAccuracy: true, timeout: 1000, maximumAge: 0 },
    );
  });
}
