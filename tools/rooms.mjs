// @ts-check
// Who may import whom. The linter's rules for that, tools/rooms.json, are written from the tables below: of two rules for
// one file Biome takes the later one alone, so that each has to say everything again.
import { write } from "./settings.mjs";

/**
 * Each area with the others that it may import, and its rooms from the lowest floor to the highest: a room imports none
 * that stands above it.
 * @type {Record<string, { on?: string[], rooms?: string[] }>}
 */
const areas = {
  // It has a room called `security` as well, which those on top of it use.
  newsmarthomealot: { on: ["security"] },
  camera: {
    on: ["newsmarthomealot"],
    rooms: [
      "pairing",
      "password",
      "rows",
      "adding",
      "gatewayAdding",
      "settings",
      "access",
      "storage",
      "recording",
    ],
  },
  gateway: { on: ["newsmarthomealot", "security", "camera"] },
  security: { rooms: ["gateways", "messages", "alarm", "terminals"] },
  wallet: { rooms: ["base", "cards", "consumeCard", "password", "sheets", "code", "scan"] },
  lifepay: { on: ["property"], rooms: ["state", "utilities", "cashier", "first", "second"] },
  property: { rooms: ["details", "forms", "orders", "visitors", "orderForms", "praise"] },
  release: { on: ["property"], rooms: ["strips", "stripForms", "sheets"] },
  park: {},
  unit: { rooms: ["form", "passForm", "register", "returnPass", "returnWork"] },
};

const HOST = {
  importNames: ["NativeModules", "DeviceEventEmitter"],
  message:
    "Screens reach the host through the typed modules of src/host: a call that the host doesn't have is then found by the compiler.",
};
const PHONE = {
  importNames: ["Platform", "Dimensions", "StatusBar", "useWindowDimensions"],
  message:
    "Ask src/phone/device for the platform, the window and the status bar: tests and the browser phone choose the phone there.",
};

/**
 * What the files of a folder may not import: `folders` anywhere in `src` but for the patterns in `except`, `rooms` of
 * their own area, and names of React Native.
 * @param {string} folder
 * @param {{ folders?: string[], except?: string[], rooms?: string[], names?: (typeof HOST)[] }} forbidden
 */
function rule(folder, { folders = [], except = [], rooms = [], names = [HOST, PHONE] }) {
  const patterns = [
    { group: ["**/{simulator,test}/**"], message: "The product never imports what stands around it." },
    {
      group: folders.length > 0 ? [`**/{${folders}}/**`, ...except] : [],
      message:
        "Areas meet by route names and parameters alone, and what lies beneath them knows none: what two rooms need moves down to where both can reach it.",
    },
    {
      group: rooms.length > 0 ? [`**/../{${rooms}}/**`] : [],
      message: "This room stands above: what both need moves down. The floors are listed in tools/rooms.mjs.",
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
    ...Object.entries(areas).flatMap(([area, { on = [], rooms = [] }]) => {
      const folders = all.filter(other => other !== area && !on.includes(other));
      return [
        rule(`${area}/`, { folders }),
        ...rooms.map((room, floor) => rule(`${area}/${room}/`, { folders, rooms: rooms.slice(floor + 1) })),
      ];
    }),
  ];
  write("../tools/rooms.json", { overrides });
}
