import type { FamilyGroupRecord, LocationInfo } from "./records";

/** What the whole smart home knows of the user who is logged in. */
export interface LoginRecord {
  /** The user's id in the smart home; none before the cloud knows them. */
  aiotUserId?: string;
  /** The very record that the family-group store holds as its current group. */
  currentHomeGroup?: FamilyGroupRecord;
  communityInfo?: { cityName: string; communityName: string };
  locationInfo?: LocationInfo;
  /** The host's id of the user towards the community's services, and their telephone number. */
  xid?: string;
  userPhone?: string;
  /** The gateway smart home holds the house that it shows, beside `xid`: … */
  roomCode?: string;
  unitId?: string;
  /** … and whether a gateway is bound to it. */
  isAddMaster?: boolean;
}

let record: LoginRecord = {};

/**
 * The login record. It is replaced whole on a login and a logout, and each time the gateway smart home loads a house, so
 * ask for it anew and keep none.
 */
export const FB = (): LoginRecord => record;

export function replaceFB(next: LoginRecord): void {
  record = next;
}

export const clearFB = (): void => replaceFB({});

/**
 * The promise's value while the login record is the same. Once it is another nothing more comes: the answer was for
 * someone else, and what stands after the `await` never runs.
 */
export function whileLoggedIn<T>(promise: Promise<T>): Promise<T> {
  const login = record;
  return new Promise((resolve, reject) => {
    promise.then(
      value => record === login && resolve(value),
      error => record === login && reject(error),
    );
  });
}

/** The user's id for requests: an empty text while the cloud doesn't know the user. */
export const aiotUserId = (): string => FB().aiotUserId ?? "";

/** The current family group's id for requests. */
export const currentGroupId = (): string => FB().currentHomeGroup?.groupId ?? "";

/** What most requests of the smart home begin with. */
export const userInGroup = () => ({ userId: aiotUserId(), familyGroup: currentGroupId() });
