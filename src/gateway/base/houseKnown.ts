import { observable, runInAction, when } from "mobx";
import { FB } from "../../smartHome/FB";

/** The home is finding out what its house has, and reaching its gateway. */
const isLoading = observable.box(false);

export const isHouseLoading = (): boolean => isLoading.get();

export const setHouseLoading = (loading: boolean): void => runInAction(() => isLoading.set(loading));

/** Settles once the home knows its house, or has failed to. Before that nobody can say that the house has none of a thing. */
export const houseKnown = (): Promise<void> => when(() => !isLoading.get());

/** The rows of a list that only the gateway can fill. A house without one has none of them, and nobody to ask. */
export async function askGatewayIfAny<T>(ask: () => Promise<T>): Promise<T | never[]> {
  await houseKnown();
  return FB().isAddMaster === false ? [] : ask();
}
