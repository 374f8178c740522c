import { type Answer, askHost } from "../../../common/Requests";
import { FB } from "../../../smartHome/FB";

const FEIBIT = "tessel-ecommunity-api/outapi/switchapi/app/wygl/feibit/";

/** The house that the gateway smart home shows, and the resident, as the estate's server wants them. */
export function houseIds() {
  const { xid, roomCode, unitId } = FB();
  return { xid, roomCode, unitId };
}

type Options = NonNullable<Parameters<typeof askHost>[2]>;

/** Asks the estate's server about the house's gateway smart home, by the end of the service's path. */
export const feibitRequest = <T>(
  ending: string,
  parameters: object = {},
  /** `ids` replaces the house: for requests that know no house, and for those that belong to an earlier one. */
  { ids = houseIds(), ...options }: Options & { ids?: object } = {},
): Promise<Answer<T>> => askHost(FEIBIT + ending, { ...ids, ...parameters }, options);
