import { settings } from "../../../shell/network/Settings";

const digits = settings.APP_SERVICE_HOTLINE;

/** The number that frozen residents call: as it is dialled, and with blanks to read it by, where no line ends. */
export const kServiceHotline = {
  dialled: digits,
  shown: ` ${[digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)].join("\u00a0")} `,
};
