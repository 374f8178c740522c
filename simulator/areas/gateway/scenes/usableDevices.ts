import type { Host } from "../../../host/Host";
import type { Gateway, GatewayDevice } from "../home/Gateway";

/**
 * What scenes and automations can use: the gateway's devices, and the virtual remotes of its repeaters. A remote has the
 * address of its repeater, and its id on the server as number.
 */
export function usableDevices(gateway: Gateway, { estate }: Host): GatewayDevice[] {
  const remotes = estate.state.gatewayHomes.registerOfGateway(gateway)?.remotes ?? [];
  return [
    ...gateway.devices,
    ...remotes.flatMap(({ id, deviceName, deviceType, puid, learnType, codeIndex, codeCmdData }) => {
      const repeater = gateway.devices.find(({ uId }) => uId === puid);
      if (!repeater) return [];
      const { IEEE, deviceStatus } = repeater;
      const ofRemote = { puid, learnType, codeIndex, codeCmdData };
      return [{ uId: id, IEEE, deviceId: deviceType, zoneType: 0, deviceName, deviceStatus, ...ofRemote }];
    }),
  ];
}
