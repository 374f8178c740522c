import type { Params } from "../common/Navigation";
import { type Answer, get, post, type ServerReply, type SuccessRule } from "../common/Requests";
import type { RefusalWording } from "../common/refusals";
import { listFrom } from "../common/replies";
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

/** Whoever has no plates yet may get a success without a list. */
export async function postForPlates(address: string, body: object): Promise<Answer<Plates>> {
  const rule: SuccessRule = reply => succeeded(reply) || Array.isArray(reply.data?.plates);
  const answer = await postCar<Plates | undefined>(address, body, rule);
  return answer.ok ? { ...answer, data: { plates: listFrom(answer.data?.plates) } } : answer;
}

/** All plates of the resident in the car park. */
export const askPlates = ({ xid, park, telephone }: Params): Promise<Answer<Plates>> =>
  postForPlates(ServiceUrlTable.CAR_URL.AccessRequestGetUserPlateList, { xid, park, telephone, device: "0" });

/** Some requests take the car park's id as a number only. What isn't one goes out as null. */
export const parkNumber = ({ park }: Params): number => Number.parseInt(String(park), 10);
