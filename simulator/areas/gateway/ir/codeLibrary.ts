import { DeviceType as Type } from "../../../../src/gateway/base/FeebiConstants";
import { AirCode, StbCode, TvCode } from "../../../../src/gateway/ir/remote/keys/keyCodes";

/** The codes of appliances that the SDK knows by brand and model. Brands are made up. */
const brands: Record<string, string[]> = {
  云帆: ["YF-32", "YF-55", "YF-65"],
  星澜: ["XL100", "XL200"],
  // Some models have no name, and of some the codes are missing.
  Norvik: [""],
  晨曜: ["CY-1", "CY-2"],
};

const keys: Record<number, object> = { [Type.IR_TV]: TvCode, [Type.IR_STB]: StbCode, [Type.IR_AIR]: AirCode };

const MISSING = 99;

export function libraryOf(kind: number) {
  const names = kind in keys ? Object.keys(brands) : [];
  let place = 0;
  const allCmdDataIndexs = names.map(name =>
    brands[name].map(model => {
      place += 1;
      return model === "CY-2" ? MISSING : place - 1;
    }),
  );
  return {
    sortedBrands: names.map(name => ({ name })),
    allBrands: names,
    allModels: names.map(name => brands[name]),
    allCmdDataIndexs,
  };
}

/** What the SDK sends for a model, by its place. */
export const commandData = (kind: number): string[] =>
  kind in keys
    ? Object.values(brands)
        .flat()
        .map((_, place) => `${kind.toString(16)}${(place + 16).toString(16)}00ff`)
    : [];

/** The codes of all keys of a remote that was built from a model. */
export const templateCodes = (kind: number): { keyCode: number; codeValue: string }[] =>
  Object.values<number>((keys[kind] ?? {}) as Record<string, number>).map(keyCode => ({
    keyCode,
    codeValue: String(100_000 + keyCode),
  }));
