import type { ComponentProps } from "react";
import { ConfirmDialog } from "../../dialogs/ConfirmDialog";

/** The question whether to leave a cashier. */
export const PayLeaveDialog = (props: ComponentProps<typeof ConfirmDialog>) => (
  <ConfirmDialog {...props} danger />
);
