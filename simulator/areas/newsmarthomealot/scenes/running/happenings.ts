import { DeviceTypeCatalog } from "../../../../../src/newsmarthomealot/base/deviceTypes/DeviceTypeCatalog";
import { Comparison } from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type { CatalogueFunction } from "../../../../../src/newsmarthomealot/scenes/automation/catalogues/CatalogueFunction";
import { SceneTriggerCatalogue } from "../../../../../src/newsmarthomealot/scenes/automation/catalogues/SceneTriggerCatalogue";
import type { Device, Group } from "../../../../estate/home/SmartHome";
import type { EstateState } from "../../../../estate/state";
import { panelKeys } from "../switchPanels";
import { goOn } from "./goOn";
import { passings } from "./passings";

/** Something that happens in a home and may set off automations. */
export interface Happening {
  title: string;
  happen(): void;
}

/** What can happen in a group: its sensors report, keys of its panels are pressed, the resident passes a gate. */
export const happeningsIn = (estate: EstateState, group: Group): Happening[] => [
  ...group.devices
    .filter(device => !device.pDeviceId && !DeviceTypeCatalog.getSceneActionShowDeviceList({ ...device }))
    .flatMap(device => (SceneTriggerCatalogue[device.productKey] ?? []).flatMap(reportsOf(estate, device))),
  ...panelKeys(estate, group).map(({ title, press }) => ({ title, happen: press })),
  ...passings(estate),
];

/** Beyond any threshold that somebody would set, in hundredths. */
const extremes: Record<string, Record<number, [name: string, value: number]>> = {
  temperature: { [Comparison.GREATER]: ["45℃", 4500], [Comparison.LESS]: ["-15℃", -1500] },
  humidity: { [Comparison.GREATER]: ["95%", 9500], [Comparison.LESS]: ["8%", 800] },
};

/** What a sensor can report by one of its functions. */
const reportsOf =
  (estate: EstateState, { deviceId, deviceName }: Device) =>
  ({ statusCode, statusName, statusValues, compareType = 0 }: CatalogueFunction): Happening[] => {
    const report = (name: string, value: boolean | number): Happening => ({
      title: `${deviceName}：${name}`,
      happen: () => sense(estate, deviceId, String(statusCode), value),
    });
    const extreme = extremes[statusCode]?.[compareType];
    if (extreme) return [report(...extreme)];
    if (statusValues.length === 0) return [report(statusName, true)];
    return statusValues.map(({ value, valueName }) =>
      report(valueName, Number.isNaN(Number(value)) ? value === "true" : Number(value)),
    );
  };

/** A sensor reports a value. It counts as new, like a second movement before a sensor that has already seen one. */
export function sense(
  estate: EstateState,
  deviceId: string,
  statusCode: string,
  value: boolean | number,
): void {
  const { automating, home } = estate;
  const device = home.groups.flatMap(({ devices }) => devices).find(known => known.deviceId === deviceId);
  if (!device) return;
  const { [statusCode]: _, ...before } = automating.seen[deviceId] ?? device.state;
  automating.seen[deviceId] = before;
  device.state[statusCode] = value;
  if (statusCode in extremes) device.held = { ...device.held, [statusCode]: Number(value) };
  goOn(estate);
}
