import { Text } from "react-native";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { Touch } from "../../../common/Touch";
import type { FeebiFamilyAccount } from "./FeebiMemberRecord";
import { PersonRow } from "./PersonRow";

const roles = { 1: "租客", 2: "业主" } as const;

/** Somebody of the house who can be invited into its gateway home, or has been. */
export const FeebiInviteRow = ({ rowData }: { rowData: FeebiFamilyAccount }) => (
  <PersonRow
    name={rowData.name}
    telephone={rowData.telephone}
    role={roles[Number(rowData.type) as keyof typeof roles]}
  >
    {Number(rowData.userHasInvitated) === 0 ? (
      // The gateway takes no invitations yet.
      <Touch accessibilityLabel={`邀请${rowData.name}`}>
        <Text style={smartHomeStyle.accountInvitateButton}>邀请</Text>
      </Touch>
    ) : (
      <Text style={smartHomeStyle.accountInvitateLabel}>已邀请</Text>
    )}
  </PersonRow>
);
