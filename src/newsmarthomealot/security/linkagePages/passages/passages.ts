import { FB } from "../../../../smartHome/FB";
import { ConditionType, type DeviceCondition } from "../../../scenes/automation/AutomationRecord";

/** The ways past the community's gates, by the numbers that its systems report. */
export const IoType = { CAR_BACK: 0, CAR_LEAVES: 1, RESIDENT_LEAVES: 2, RESIDENT_BACK: 3 } as const;
export type IoType = (typeof IoType)[keyof typeof IoType];

/** The automation that runs when someone passes a gate. */
export interface GarageLinkage {
  /** An `IoType` as a text. */
  type: string;
  linkageAutoId: string;
  automaticName: string;
}

/** The resident, and the community of the current home's house. */
export const residentAtGate = () => ({
  mobile: FB().userPhone,
  communityId: FB().currentHomeGroup?.communityId,
});

/** What an automation of a gate waits for: the resident, or the car with a plate. */
export const passageCondition = (ioType: IoType, carLicense?: string): DeviceCondition => ({
  conditionType: ConditionType.STATE,
  ...residentAtGate(),
  ...(carLicense !== undefined && { carLicense }),
  triggerDevAttrs: [{ statusCode: "ioType", statusValue: ioType }],
});
