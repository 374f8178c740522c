/*
 * Checks the sizes that style tables derive from a phone, on one Android and two iOS windows. Each
 * case simulates its phone, reads the tables and compares the results with numbers written out by
 * hand, so a changed formula shows up as a changed number.
 */
import { simulate } from "../../../test/kit";
import { AIoTIRControlStyle } from "./AIoTIRControlStyle";
import { ApplyStyle } from "./ApplyStyle";
import { releaseStyle } from "./releaseStyle";
import { SmartCommonStyle } from "./SmartCommonStyle";
import { smartHomeStyle } from "./smartHomeStyle";
import { UnionPayStyle } from "./UnionPayStyle";

/**
 * Cuts sizes to two decimals, so that thirds can be written down: (360 - 41) / 3 becomes 106.33.
 */
const rounded = (...sizes: number[]) => sizes.map(size => Math.round(size * 100) / 100);

test.each([
  {
    phone: { os: "android", width: 360, height: 640 },
    logPicture: [106.33, 79.51],
    sceneTile: [157.5, 97.65],
    sceneLoading: [36.33, 66.25],
    numberPad: [526, 305],
    datePicker: [390, 250],
    homeIndicator: [0, 0],
    groupList: 48,
    noCard: 64,
    noDevice: 576,
  },
  {
    phone: { os: "ios", width: 375, height: 667 },
    logPicture: [111.33, 83.25],
    sceneTile: [165, 102.3],
    sceneLoading: [38.65, 70],
    numberPad: [561, 340],
    datePicker: [417, 250],
    homeIndicator: [0, 0],
    groupList: 64,
    noCard: 64,
    noDevice: 603,
  },
  {
    phone: { os: "ios", width: 375, height: 812 },
    logPicture: [111.33, 83.25],
    sceneTile: [165, 102.3],
    sceneLoading: [38.65, 70],
    numberPad: [682, 461],
    datePicker: [562, 250],
    homeIndicator: [34, 34],
    groupList: 88,
    noCard: 88,
    noDevice: 748,
  },
] as const)("sizes follow from the phone: $phone", ({ phone, ...expected }) => {
  // Must come before the reads below: the tables are imported once for all cases, yet have to give
  // this phone's sizes.
  simulate({ phone });
  const { logImage, extraView } = releaseStyle;
  const { sceneContainer, sceneLoading, commonMainListMadalempty } = SmartCommonStyle;
  const { tvNumberPad, tvNumberPadTop, airModeBg } = AIoTIRControlStyle;
  const { hintInnerContainer, commitStyle } = ApplyStyle;

  expect({
    logPicture: rounded(logImage.width, logImage.height),
    sceneTile: rounded(sceneContainer.width, sceneContainer.height),
    sceneLoading: rounded(sceneLoading.top, sceneLoading.left),
    numberPad: [tvNumberPad.top, tvNumberPadTop.top],
    datePicker: [hintInnerContainer.top, hintInnerContainer.height],
    homeIndicator: [commitStyle.bottom, extraView.height],
    groupList: commonMainListMadalempty.height,
    noCard: UnionPayStyle.emptyMainContainer.marginTop,
    noDevice: smartHomeStyle.mainContainer.height,
  }).toEqual(expected);
  // Four buttons with their margins must fill the row exactly, 90 each at 360 wide; toBe allows no
  // rounding difference.
  expect(4 * (airModeBg.width + 2 * airModeBg.marginHorizontal)).toBe(phone.width);
});
