import { getModel, getSystemName, getSystemVersion, getUniqueId } from "react-native-device-info";

/** Which phone this is, as servers are told. */
export const identity = {
  system: (): string => `${getSystemName()} ${getSystemVersion()}`,
  model: (): string => getModel(),
  uniqueId: (): Promise<string> => getUniqueId(),
};
