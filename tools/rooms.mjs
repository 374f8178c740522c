// @ts-check
// Who may import whom. The linter's rules for that, tools/rooms.json, are written from the tables below: of two rules for
// one file Biome takes the later one alone, so that each has to say everything again.
import { write } from "./settings.mjs";

/**
 * The areas from the ground up, each with the others that it may import. Within an area no list is needed: a test tells
 * when its rooms import one another in a ring.
 * @type {Record<string, string[]>}
 */
const areas = {
  smartHome: [],
  // It has a room called `security` as well, which those on top of it use.
  newsmarthomealot: ["smartHome", "security"],
  security: [],
  camera: ["smartHome", "newsmarthomealot"],
  gateway: ["smartHome", "camera", "security"],
  wallet: [],
  property: [],
  lifepay: ["property"],
  release: ["property"],
  park: [],
  unit: [],
};

const HOST = {
  importNames: ["NativeModules", "DeviceEventEmitter"],
  message:
    "Screens reach the host through the typed modules of src/host: a call that the host doesn't have is then found by the compiler.",
};
/** Both smart homes show the same ones. */
const PICTURES = ["!**/newsmarthomealot/images/**"];
const PHONE = {
  importNames: ["Platform", "Dimensions", "StatusBar", "useWindowDimensions"],
  message:
    "Ask src/phone/device for the platform, the window and the status bar: tests and the browser phone choose the phone there.",
};

/**
 * What the files of a folder may not import: `folders` anywhere in `src` but for the patterns in `except`, and names
 * of React Native.
 * @param {string} folder
 * @param {{ folders?: string[], except?: string[], names?: (typeof HOST)[] }} forbidden
 */
function rule(folder, { folders = [], except = [], names = [HOST, PHONE] }) {
  const patterns = [
    { group: ["**/{simulator,test}/**"], message: "The product never imports what stands around it." },
    {
      group: folders.length > 0 ? [`**/{${folders}}/**`, ...except] : [],
      message:
        "Areas meet by route names and parameters alone, and what lies beneath them knows none: what two rooms need moves down to where both can reach it.",
    },
  ];
  const reactNative = {
    importNames: names.flatMap(({ importNames }) => importNames),
    message: names.map(({ message }) => message).join(" "),
  };
  const options = {
    paths: { "react-native": reactNative },
    patterns: patterns.filter(({ group }) => group.length > 0),
  };
  return {
    includes: [`src/${folder}**`, "!**/*.test.ts", "!**/*.test.tsx"],
    linter: { rules: { style: { noRestrictedImports: { level: "error", options } } } },
  };
}

export function writeRooms() {
  const all = Object.keys(areas);
  const above = [...all, "common", "shell"];
  const overrides = [
    rule("", { folders: all }),
    rule("shell/", {}),
    rule("host/", { folders: above, names: [PHONE] }),
    rule("phone/", { folders: above, except: ["!**/common/colours"], names: [HOST] }),
    ...Object.entries(areas).map(([area, on]) =>
      rule(`${area}/`, {
        folders: all.filter(other => other !== area && !on.includes(other)),
        except: PICTURES,
      }),
    ),
  ];
  write("../tools/rooms.json", { overrides });
}
