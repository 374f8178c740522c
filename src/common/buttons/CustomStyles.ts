import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import { colours } from "../colours";
import { perDevice } from "../perDevice";
import { LayoutEnum } from "./LayoutEnum";

/** The look of a `LayoutButton`. */
export interface LayoutStyles {
  /** The area that can be pressed. */
  container?: ViewStyle;
  /** The box inside, which holds the content. */
  button?: ViewStyle;
  /** Every title line. */
  text?: TextStyle;
  /** The box around the title lines. */
  textList?: ViewStyle;
  image?: ImageStyle;
  /** `titleOnly` unless given. */
  layout?: LayoutEnum;
  /** Added to `button` and `text` while the button is disabled. */
  buttonDisabled?: ViewStyle;
  textDisabled?: TextStyle;
}

type Preset = "leftRightLayout" | "topBtmLayout" | "textPicOnlyLayout" | "userClass" | "releaseState";

const centred: ViewStyle = { justifyContent: "center", alignItems: "center" };
const title: TextStyle = { color: colours.ink, width: 60, textAlign: "center" };

/**
 * Looks to start from. They are frozen; a screen spreads one into a look of its own and does the same with the
 * entries that it changes: `{ ...preset, container: { ...preset.container, width: 200 } }`.
 */
export const CustomStyles = perDevice<Record<Preset, Readonly<LayoutStyles>>>(({ os }) => ({
  leftRightLayout: frozen({
    container: { width: 100, height: 44, ...centred },
    button: { width: 60, height: 44, ...centred },
    text: { fontSize: 14, ...title },
    textList: { flexDirection: "column" },
    image: {},
    layout: LayoutEnum.titleOnly,
  }),
  topBtmLayout: frozen({
    container: { width: 93, height: 93, backgroundColor: "white", ...centred },
    button: { width: 93, height: 93, ...centred },
    text: { fontSize: 12, ...title },
    image: {},
    layout: LayoutEnum.titleOnly,
  }),
  textPicOnlyLayout: frozen({
    container: { width: 64, height: 44, backgroundColor: "white", ...centred },
    button: { width: 64, height: 44, ...centred },
    text: { fontSize: 16, ...title },
    image: {},
    layout: LayoutEnum.titleOnly,
  }),
  userClass: frozen(
    os === "ios"
      ? {
          button: { width: 60, height: 16, borderWidth: 1, borderColor: colours.azure },
          text: { fontSize: 12, color: colours.azure, textAlign: "center" },
          buttonDisabled: {},
          textDisabled: { color: "#cdcdcd" },
        }
      : {
          button: {
            backgroundColor: colours.azure,
            borderRadius: 2,
            boxShadow: "0 2px 4px rgba(0,0,0,0.25)",
          },
          text: { color: "white", fontWeight: "500", padding: 8, textAlign: "center" },
          buttonDisabled: {},
          textDisabled: { color: "#a1a1a1" },
        },
  ),
  releaseState: frozen({
    button:
      os === "ios"
        ? {
            width: 75,
            marginTop: 17.5,
            marginRight: 9.5,
            borderWidth: 1,
            borderStyle: "dashed",
            borderColor: "#25D9AA",
            borderRadius: 10,
          }
        : {},
    text: { fontSize: 12, color: "#FFFFFF", textAlign: "center" },
  }),
}));

function frozen(look: LayoutStyles): Readonly<LayoutStyles> {
  Object.values(look).forEach(Object.freeze);
  return Object.freeze(look);
}
