import type { Params } from "../common/Navigation";
import { type Answer, get, post, type ServerReply, type SuccessRule } from "../common/Requests";
import type { RefusalWording } from "../common/refusals";
import { kAppKey, kAppSecret } from "../shell/network/AppKeys";
import { keyManager } from "../shell/network/KeyManager";
import { ServiceUrlTable } from "../shell/network/ServiceUrlTable";
import type { CarPlate } from "./CarPlate";

const SUCCESS = 22000;

/** The car service tells success in `errcode`, as a text or as a number. */
export const succeeded: SuccessRule = ({ errcode }) => Number.parseInt(String(errcode), 10) === SUCCESS;
/** Where money is concerned, only the text counts. */
export const succeededText: SuccessRule = ({ errcode }) => errcode === String(SUCCESS);

/** What is only looked up counts by what the reply holds, whatever its code. */
export const holding =
  (isThere: (data: NonNullable<ServerReply["data"]>) => unknown): SuccessRule =>
  ({ data }) =>
    Boolean(data && isThere(data));

export const carWording = { otherwise: "请求失败" } satisfies RefusalWording;

/** Whoever asked another service before may have left a key pair of its own. */
const signAsApp = (): void => keyManager.initKey(kAppKey, kAppSecret);

export function postCar<T>(address: string, body: object, rule?: SuccessRule): Promise<Answer<T>> {
  signAsApp();
  return post<T>(address, body, rule);
}

export function getCar<T>(
  address: string,
  query: Record<string, unknown>,
  rule?: SuccessRule,
): Promise<Answer<T>> {
  signAsApp();
  return get<T>(address, query, rule);
}

export interface Plates {
  plates: CarPlate[];
}

export const holdingPlates = holding(({ plates }) => Array.isArray(plates));

/** All plates of the resident in the car park. */
export const askPlates = ({ xid, park, telephone }: Params): Promise<Answer<Plates>> =>
  postCar(
    ServiceUrlTable.CAR_URL.AccessRequestGetUserPlateList,
    { xid, park, telephone, device: "0" },
    holdingPlates,
  );

/** Some requests take the car park's id as a number only. What isn't one goes out as null. */
export const parkNumber = ({ park }: Params): number => Number.parseInt(String(park), 10);
