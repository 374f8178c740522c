import { observable, runInAction, when } from "mobx";
import { FB } from "../../smartHome/FB";

/** By whom the home's house is being loaded: the server tells what it has, and then its gateway is to be reached. */
const awaited = observable.box<"server" | "gateway" | undefined>();

export const isHouseLoading = (): boolean => awaited.get() !== undefined;

export const setHouseLoading = (by?: "server" | "gateway"): void => runInAction(() => awaited.set(by));

/** Settles once the home knows its house, or has failed to. Before that nobody can say that the house has none of a thing. */
export const houseKnown = (): Promise<void> => when(() => !isHouseLoading());

/** The rows of a list that only the gateway can fill. A house without one has none of them, and nobody to ask. */
export async function askGatewayIfAny<T>(ask: () => Promise<T>): Promise<T | never[]> {
  await houseKnown();
  return FB().isAddMaster === false ? [] : ask();
}

/** Whether the house has a gateway, once the server has told. Where it can't, there may be one. */
export async function mayHaveGateway(): Promise<boolean> {
  if (FB().isAddMaster === undefined) await when(() => awaited.get() !== "server");
  return FB().isAddMaster !== false;
}
