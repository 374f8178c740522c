import { COMMUNITY, people } from "../../../estate/home/people";
import { answering, Refusal, type Service } from "../../../estate/service";

/** What the estate's own systems know of a community. */
export interface Community {
  /** Of the property office; empty where nobody has entered one. */
  telephone: string;
  /** Whether its barriers and gates tell the smart home who passes. */
  tellsPassing: boolean;
  /** The certified cars of its residents, by their phone numbers. */
  plates: Record<string, string[]>;
}

/** By their ids. The second one is new, and has no more than a property office. */
export const residentsCommunities = (): Record<string, Community> => ({
  [COMMUNITY]: {
    telephone: "0755-26001188",
    tellsPassing: true,
    plates: { [people.resident.mobile]: ["粤B12345", "粤BD67890"] },
  },
  "unit-9": { telephone: "", tellsPassing: false, plates: {} },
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
