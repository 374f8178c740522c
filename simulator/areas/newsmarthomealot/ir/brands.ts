import { Type } from "../../../estate/home/Type";

/** The code library's own numbers for appliances, and how many brands it knows of each. */
const appliances: Record<string, { facDeviceType: string; count: number }> = {
  [Type.setTopBoxRemote]: { facDeviceType: "1", count: 60 },
  [Type.televisionRemote]: { facDeviceType: "2", count: 500 },
  [Type.iptvRemote]: { facDeviceType: "3", count: 12 },
  [Type.fanRemote]: { facDeviceType: "6", count: 40 },
  [Type.airConditionerRemote]: { facDeviceType: "7", count: 80 },
};

const latin = ["Norvik", "Belmora", "Tarven", "OLDEN", "Quisto", "Zefira"];
const first = [..."云星晨青远朗沐川禾岚霁暖清和景安泽"];
const second = [..."帆澜曜屿桥原棠峦汀枫砚舟野湾苑"];
const endings = ["", "电器"];

/** Made-up names, as many as there are brands of televisions. */
const names = [
  ...latin,
  ...endings.flatMap(ending => second.flatMap(two => first.map(one => one + two + ending))),
];

/** The brands of which a kind of remote knows the codes; none for learned remotes. */
export function brandsOf(deviceType: string) {
  const { facDeviceType = "", count = 0 } = appliances[deviceType] ?? {};
  return names.slice(0, count).map((brandName, index) => ({
    brandName,
    facDeviceType,
    serialNum: Number(facDeviceType) * 1000 + index,
  }));
}
