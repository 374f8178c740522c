import { COMMUNITY, people } from "../../../estate/home/people";
import { answering, Refusal, type Service } from "../../../estate/service";

/** What the estate's own systems know of a community. */
export interface Community {
  /** Of the property office; empty where nobody has entered one. */
  telephone: string;
  /** Whether the car park's barriers tell the smart home who passes, and whether the gates do. */
  linkages: { park: boolean; entranceGuard: boolean };
  /** The certified cars of its residents, by their phone numbers. */
  plates: Record<string, string[]>;
}

/** By their ids. The second one is new: much is still missing there. */
export const residentsCommunities = (): Record<string, Community> => ({
  [COMMUNITY]: {
    telephone: "0755-26001188",
    linkages: { park: true, entranceGuard: true },
    plates: { [people.resident.mobile]: ["粤B12345", "粤BD67890"] },
  },
  "unit-9": { telephone: "", linkages: { park: true, entranceGuard: false }, plates: {} },
});

/** Tells of communities: their residents' cars, and how to reach the property office. */
export const communities: Service = (app, state) => {
  const communityOf = (unitId: string): Community => {
    const community = state().communities[unitId];
    if (!community) throw new Refusal("404", "小区不存在");
    return community;
  };

  answering(app, "/tessel-smarthome-data-fusion/app/plate/v1.0").post(
    "/getPlateListByUnitIdAndPhone",
    ({ unitId, telephone }) => ({ plateList: communityOf(unitId).plates[telephone] ?? [] }),
  );

  answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl").post("/queryunit", ({ unitId }) => ({
    config: { mMngTelephone: communityOf(unitId).telephone },
  }));
};
