import { FB, userInGroup } from "./FB";
import type { LocationInfo } from "./records";

/** The screen's own fix, or else the app's latest. Without either the texts are empty. */
export function deviceFix(ownFix: LocationInfo = {}) {
  const fix = ownFix.longitude ? ownFix : FB().locationInfo;
  return {
    longitude: fix?.longitude ?? "",
    latitude: fix?.latitude ?? "",
    altitude: fix?.altitude ?? "",
    detailedAddr: fix?.address ?? "",
  };
}

/** Whose device it is, and where it is added. */
export function devicePlace(ownFix: LocationInfo) {
  const { communityInfo } = FB();
  return {
    ...userInGroup(),
    countryName: "中国",
    cityName: communityInfo?.cityName ?? "",
    communityName: communityInfo?.communityName ?? "",
    ...deviceFix(ownFix),
  };
}
