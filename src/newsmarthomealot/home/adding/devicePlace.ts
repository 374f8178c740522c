import { FB, userInGroup } from "../FB";
import type { LocationInfo } from "../records";
import type { DevicePlace } from "./DeviceAddModel";

/** Where a device is added: at the screen's own fix, or else at the app's latest. Without either the texts are empty. */
export function devicePlace(ownFix: LocationInfo): DevicePlace {
  const { communityInfo, locationInfo } = FB();
  const fix = ownFix.longitude ? ownFix : locationInfo;
  return {
    ...userInGroup(),
    countryName: "中国",
    cityName: communityInfo?.cityName ?? "",
    communityName: communityInfo?.communityName ?? "",
    longitude: fix?.longitude ?? "",
    latitude: fix?.latitude ?? "",
    altitude: fix?.altitude ?? "",
    detailedAddr: fix?.address ?? "",
  };
}
