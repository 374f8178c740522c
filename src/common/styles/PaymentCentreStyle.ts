import { colours } from "../colours";
import { makeStyles } from "../perDevice";

const centred = { justifyContent: "center", alignItems: "center" } as const;
const pageGrey = "#FAFAFA";

/**
 * The property payment centre and the payment agreements. Their screens know this sheet as `PayCheckStyle`, just as
 * the older cashiers know theirs: two separate looks under one name, so each stands in a file of its own.
 */
export const PayCheckStyle = makeStyles(({ width }) => {
  const text = { paddingVertical: 6, paddingHorizontal: 4, fontSize: 10 };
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
