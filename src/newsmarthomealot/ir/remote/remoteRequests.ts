import { type Answer, any200, get, post } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { whole } from "../../../common/whole";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId, currentGroupId, userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest } from "../../base/devices/controlRequest";
import { learnedKind } from "./IrRemoteKind";
import type {
  CodeSetKey,
  IrButton,
  IrPanelState,
  IrVirtualDevice,
  KeyPress,
  NewRemoteEntry,
} from "./records";

// What infrared blasters and their remotes can be asked for.

const { DEVICE_URL } = ServiceUrlTable;

type Done = Promise<Answer<unknown>>;

/** Controls and trials name the family group otherwise than the management of devices does. */
const userInControl = () => ({ userId: aiotUserId(), groupId: currentGroupId() });

export const pressKey = (remote: AIoTDeviceRecord, press: KeyPress): Done =>
  post(DEVICE_URL.virtualDeviceControl, controlRequest(remote, "IrCtrl", press, Date.now()));

/** Keeps what an appliance was last told, for whoever opens its panel next. */
export const reportState = ({ deviceId }: AIoTDeviceRecord, list: IrPanelState): Done =>
  post(DEVICE_URL.virtualDeviceReportState, { deviceId, timestamp: Date.now(), list });

/** What was last reported of an appliance. */
export const askState = (
  gatewayId: string | undefined,
  deviceId: string | undefined,
): Promise<Answer<{ deviceStates?: { state?: IrPanelState }[] } | null>> =>
  post(DEVICE_URL.acquireDeviceState, { gatewayId, deviceIds: [deviceId] });

/** A remote's record with its blaster, which the home's list leaves out. */
export const askDetail = (deviceId = ""): Promise<Answer<AIoTDeviceRecord | null>> =>
  post(DEVICE_URL.deviceDetail, { ...userInGroup(), deviceId });

export const askButtons = (deviceId?: string): Promise<Answer<IrButton[] | null>> =>
  post(DEVICE_URL.getButtonsByDev, { ...userInGroup(), deviceId });

export const renameButton = (deviceId: string, virId: string, buttonName: string): Done =>
  post(DEVICE_URL.updateButtonName, { ...userInGroup(), deviceId, virId, buttonName });

/** The remotes under a blaster. */
export const askRemotes = (deviceId?: string, home = userInGroup()): Promise<Answer<IrVirtualDevice[]>> =>
  listed(post(DEVICE_URL.getVirtualByDev, { deviceId, ...home }));

export const createRemote = (
  home: ReturnType<typeof userInGroup>,
  { deviceId, groupId }: AIoTDeviceRecord,
  entry: NewRemoteEntry,
): Promise<Answer<IrVirtualDevice[] | null>> =>
  post(DEVICE_URL.createVirtualDev, {
    ...home,
    productKey: entry.productKey,
    groupId: groupId || null,
    gatewayId: deviceId,
    devices: [entry],
  });

export const deleteRemote = (home: ReturnType<typeof userInGroup>, deviceId: string): Done =>
  post(DEVICE_URL.deviceDelete, { ...home, deviceId });

/** A code set is the server's own: it goes back as it came. */
const trial = (virtualDeviceId: string, codeSet: unknown, { serialNumber, funcode }: CodeSetKey) => ({
  ...userInControl(),
  virtualDeviceId,
  groupIndex: whole(codeSet),
  serialNumber,
  ...(funcode && { funcode }),
});

/** Lets the blaster send one key of a code set that is on trial. */
export const tryCodeSet = (deviceId: string, codeSet: unknown, key: CodeSetKey): Done =>
  post(DEVICE_URL.manualMatch, trial(deviceId, codeSet, key));

/** Binds a remote to the code set that its appliance obeys. */
export const bindCodeSet = (deviceId: string, codeSet: unknown, key: CodeSetKey): Done =>
  post(DEVICE_URL.confirmControlCode, trial(deviceId, codeSet, key));

const listen = (productKey: string, wanted: { deviceId: string; type?: string }): Done => {
  const controlParam = { code: "LearnIrCode", timestamp: Date.now(), ...wanted };
  return post(DEVICE_URL.virtualDeviceControl, { ...userInControl(), productKey, controlParam });
};

/** The blaster listens for one key of an appliance's own remote. */
export const listenForKey = (deviceId: string): Done => listen(learnedKind.productKey, { deviceId });

/** The blaster listens to an appliance's own remote, and the cloud looks for its code set. */
export const listenForCodeSet = (productKey: string, deviceId: string): Done =>
  listen(productKey, { deviceId, type: "0" });

/** Succeeds only when a code set has been found. */
export const confirmMatch = (virtualDeviceId: string): Done =>
  get(DEVICE_URL.confirmMatch, { virtualDeviceId }, reply => any200(reply) && Boolean(reply.data));
