import type { ComponentProps } from "react";
import { BillPackGroupList } from "../../../common/payment/bills/BillPackGroupList";

type Props = Pick<
  ComponentProps<typeof BillPackGroupList>,
  "data" | "listType" | "groupStyle" | "groupSpacing"
>;

/** A year's months with their fees, to look at: nothing in it can be chosen. */
export const AnnualBillGroupList = (props: Props) => <BillPackGroupList {...props} />;
