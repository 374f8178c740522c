import type { FamilyGroupRecord, LocationInfo } from "./records";

/** What the cloud smart home knows of the user who is logged in. */
interface CloudLogin {
  /** The user's id in the smart home; none before the cloud knows them. */
  aiotUserId?: string;
  /** The very record that the family-group store holds as its current group. */
  currentHomeGroup?: FamilyGroupRecord;
  communityInfo?: { cityName: string; communityName: string };
  locationInfo?: LocationInfo;
  userPhone?: string;
}

/** Both smart homes at once: the host may keep one of them in a tab, and open the other one over it. */
export interface LoginRecord extends CloudLogin {
  /** The host's id of the user towards the community's services. Either smart home asks the host for it. */
  xid?: string;
  /** The gateway smart home holds the house that it shows, … */
  roomCode?: string;
  unitId?: string;
  /** … and whether a gateway is bound to it. */
  isAddMaster?: boolean;
}

const NOBODY: Record<keyof CloudLogin, undefined> = {
  aiotUserId: undefined,
  currentHomeGroup: undefined,
  communityInfo: undefined,
  locationInfo: undefined,
  userPhone: undefined,
};

let record: LoginRecord = {};
/** Another one after each login to the cloud smart home, and each logout. */
let cloudLogin = {};

/** The login record. It is replaced each time the gateway smart home loads a house, so ask for it anew and keep none. */
export const FB = (): LoginRecord => record;

export function replaceFB(next: LoginRecord): void {
  record = next;
}

/** The cloud smart home forgets its user. The gateway's may be open, and goes on. */
export function clearFB(): void {
  cloudLogin = {};
  Object.assign(record, NOBODY);
}

/**
 * The promise's value while the same user is logged in to the cloud smart home. Afterwards nothing more comes: the answer
 * was for someone else, and what stands after the `await` never runs.
 */
export const whileLoggedIn = <T>(promise: Promise<T>): Promise<T> => whileSame(() => cloudLogin, promise);

/** The same while the gateway smart home neither turns to another house nor loads its own anew. */
export const whileInHouse = <T>(promise: Promise<T>): Promise<T> => whileSame(FB, promise);

function whileSame<T>(current: () => object, promise: Promise<T>): Promise<T> {
  const before = current();
  return new Promise((resolve, reject) => {
    promise.then(
      value => current() === before && resolve(value),
      error => current() === before && reject(error),
    );
  });
}

/** The user's id for requests: an empty text while the cloud doesn't know the user. */
export const aiotUserId = (): string => FB().aiotUserId ?? "";

/** The current family group's id for requests. */
export const currentGroupId = (): string => FB().currentHomeGroup?.groupId ?? "";

/** What most requests of the smart home begin with. */
export const userInGroup = () => ({ userId: aiotUserId(), familyGroup: currentGroupId() });
