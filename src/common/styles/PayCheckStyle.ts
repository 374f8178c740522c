/*
 * Builds the styles for the head of a cashier page: a white band across the window, and in it a
 * card with a caption and the sum.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";

/**
 * Centres on both axes, whichever direction an entry sets.
 */
const centred = { justifyContent: "center", alignItems: "center" } as const;

/** A taller head for a cashier than that of `PaymentCentreStyle`, with room for a card around the sum. */
export const PayCheckStyle = makeStyles(({ width }) => {
  const { textColor, unEditableTextColor } = THEME.colorStyle;
  // The card is 114 high in a band of 130, which leaves 8 above and below, and `width - 30` leaves
  // 15 at each side.
  return {
    Container: { ...centred, flex: 1, flexDirection: "column", backgroundColor: colours.pressed },

    PayInfoContainer: { ...centred, width, height: 130, backgroundColor: "white" },
    AmountContainer: {
      ...centred,
      width: width - 30,
      height: 114,
      borderRadius: 5,
      backgroundColor: "white",
    },
    AmountPromptContainer: { ...centred, height: 18 },
    AmountPrompt: { fontSize: 15, lineHeight: 18, color: unEditableTextColor },
    AmountRMBContainer: { ...centred, flexDirection: "row", width, height: 50 },
    AmountRMB: { fontSize: 21, textAlign: "right", color: textColor },
    Amount: { fontSize: 36, textAlign: "left", color: textColor },
  };
});
