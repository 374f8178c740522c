/*
 * Builds the styles of a payment page from a factory that receives the window width. Only the
 * 86-high strip with the sum and the currency row inside it use that width; the remaining sizes
 * are fixed or left to flex.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";

const centred = { justifyContent: "center", alignItems: "center" } as const;
const pageGrey = "#FAFAFA";

/** The sum at the head of every cashier, and the paragraphs of a payment agreement. */
export const PaymentCentreStyle = makeStyles(({ width }) => {
  const text = { paddingVertical: 6, paddingHorizontal: 4, fontSize: 10 };
  // Title3 and ParagraphBold are this very object. Title2 spreads it and sets size 12 afterwards;
  // with the order reversed, the 10 from the body text would win.
  const bold = { ...text, fontWeight: "bold" } as const;
  return {
    Container: { ...centred, flex: 1, flexDirection: "column", backgroundColor: pageGrey },

    // Amount
    PayInfoContainer: {
      flexDirection: "column",
      width,
      height: 86,
      alignItems: "center",
      backgroundColor: pageGrey,
    },
    AmountPrompt: { marginTop: 9, fontSize: 13, color: colours.grey },
    AmountRMBContainer: { ...centred, flexDirection: "row", width, height: 50 },
    AmountRMB: { fontSize: 22, color: colours.ink },
    Amount: { fontSize: 36, color: colours.ink },

    // Agreement
    ProtocolContainer: { flex: 1, flexDirection: "column", paddingBottom: 10, backgroundColor: "white" },
    Title1: { paddingTop: 10, paddingBottom: 4, paddingHorizontal: 4, fontSize: 13, fontWeight: "bold" },
    Title2: { ...bold, fontSize: 12 },
    Title3: bold,
    Paragraph: text,
    ParagraphBold: bold,
  };
});
