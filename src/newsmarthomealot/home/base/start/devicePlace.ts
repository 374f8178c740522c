import { FB, userInGroup } from "../FB";
import type { LocationInfo } from "../records";

/** Whose device it is and where it stands; the position's numbers are texts, or empty. */
export interface DevicePlace {
  userId: string;
  familyGroup: string;
  countryName: string;
  cityName: string;
  communityName: string;
  longitude: string;
  latitude: string;
  altitude: string;
  detailedAddr: string;
}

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
