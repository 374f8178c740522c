/*
 * Answers the requests that list, add, change and delete virtual remotes and their keys. A handler
 * first finds the register that holds the repeater, remote or key named in the request, and then
 * reads or changes that register. When none holds it, `holding` throws a `Refusal`, so the
 * handler's own work isn't reached and nothing is written.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import type { HomeRegister } from "../register/HomeRegister";
import { FEIBIT } from "../register/homeService";
import { residentOf } from "../register/resident";

const RENAMES_REMOTE = 2;

/** The server doesn't know the repeater. */
const UNKNOWN = "432";

/** The virtual remotes of a house's repeaters, and their keys. */
export const remoteService: Service = (app, state) => {
  const { post } = answering(app, `${FEIBIT}/device`);

  /** The house whose register holds what a request names. */
  const holding = (xid: string, holds: (register: HomeRegister) => boolean, code = "404"): HomeRegister => {
    residentOf(xid);
    const register = state().gatewayHomes.registers.find(holds);
    if (!register) throw new Refusal(code, code === UNKNOWN ? "红外转发器未登记" : "记录不存在");
    return register;
  };
  // A repeater is found by its `deviceNo` as it was sent, without conversion, and has a refusal
  // code of its own.
  const withRepeater = (xid: string, deviceNo: string) =>
    holding(xid, ({ devices }) => devices.some(device => device.deviceNo === deviceNo), UNKNOWN);
  // Ids may come as text: "12" finds remote 12. Text that is no number becomes NaN, which equals
  // no id, and ends in a 404.
  const withRemote = (xid: string, id: unknown) =>
    holding(xid, ({ remotes }) => remotes.some(remote => remote.id === Number(id)));
  const withKey = (xid: string, id: unknown) =>
    holding(xid, ({ keys }) => keys.some(key => key.id === Number(id)));

  post("/infrareds", ({ xid, deviceNo }) =>
    withRepeater(xid, deviceNo).remotes.filter(remote => remote.deviceNo === deviceNo),
  );
  // The numbers are converted before they are stored, since lookups such as `withRemote` compare
  // strictly. A missing `codeIndex` becomes 0 instead of NaN, and missing command data an empty
  // text.
  post("/infrared/add", ({ xid, deviceNo, ...told }) => {
    const { puid, deviceName, deviceType, learnType, codeIndex, codeCmdData } = told;
    return withRepeater(xid, deviceNo).addRemote({
      deviceNo,
      puid: Number(puid),
      deviceName,
      deviceType: Number(deviceType),
      learnType: Number(learnType),
      codeIndex: Number(codeIndex ?? 0),
      codeCmdData: codeCmdData ?? "",
    });
  });
  post("/infrared/del", ({ xid, id }) => withRemote(xid, id).removeRemote(Number(id)));

  // One address renames remotes, and writes the names and codes of keys.
  post("/infrared/update", ({ xid, id, level, deviceName, codeValue }) => {
    // The level decides in which list the id is looked up. Only 2 means a remote; any other level,
    // also a missing one, means a key.
    if (Number(level) === RENAMES_REMOTE) withRemote(xid, id).renameRemote(Number(id), deviceName);
    else withKey(xid, id).saveKey(Number(id), { deviceName, codeValue: String(codeValue ?? "") });
  });

  post("/infraredkeys", ({ xid, deviceInfraredId }) =>
    withRemote(xid, deviceInfraredId).keysOf(Number(deviceInfraredId)),
  );
  post("/infraredkey/add", ({ xid, deviceInfraredId, deviceName, keyCode, codeValue }) =>
    withRemote(xid, deviceInfraredId).addKey({
      deviceInfraredId: Number(deviceInfraredId),
      deviceName,
      keyCode: Number(keyCode),
      codeValue: String(codeValue ?? ""),
    }),
  );
  post("/infraredkey/del", ({ xid, id }) => withKey(xid, id).removeKey(Number(id)));
};
