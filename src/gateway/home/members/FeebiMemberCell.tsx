/*
 * Shows one person as a PersonRow and picks the buttons by `isApplying`: an applicant can be
 * refused or accepted, a member can only be deleted. The cell changes nothing itself but hands the
 * whole record to the callbacks of the page. Refusing and deleting share `deleteAccount`, so the
 * page can't tell from the call which button was tapped, only from the record.
 */
import { Image, StyleSheet, Text } from "react-native";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { Touch } from "../../../common/Touch";
import cross from "../../../images/image_delete.png";
import { type FeebiMemberRecord, isApplying } from "./FeebiMemberRecord";
import { PersonRow } from "./PersonRow";

interface Props {
  rowData: FeebiMemberRecord;
  /** The last one of its section. */
  isLastRow: boolean;
  /** Removes a member, or turns an applicant away. */
  deleteAccount(person: FeebiMemberRecord): unknown;
  agreeApply(applicant: FeebiMemberRecord): unknown;
}

/**
 * The type is turned into a number before the lookup, so "12" and 12 both give 管理员. A type that
 * isn't listed, such as 3, gives undefined despite the cast, and PersonRow then gets no role.
 */
const roles = { 1: "租客", 2: "业主", 12: "管理员", 13: "员工" } as const;

/** A member, or somebody who has applied and waits for an answer. */
export function FeebiMemberCell({ rowData, isLastRow, deleteAccount, agreeApply }: Props) {
  const { userName, tel, userType } = rowData;
  return (
    <PersonRow
      name={userName}
      telephone={tel}
      role={roles[Number(userType) as keyof typeof roles]}
      isLastRow={isLastRow}
    >
      {isApplying(rowData) ? (
        <>
          <Touch accessibilityLabel={`拒绝${userName}`} onPress={() => deleteAccount(rowData)}>
            <Text style={smartHomeStyle.accountInvitateButton}>拒绝</Text>
          </Touch>
          <Touch accessibilityLabel={`同意${userName}`} onPress={() => agreeApply(rowData)}>
            <Text style={smartHomeStyle.accountInvitateButton}>同意</Text>
          </Touch>
        </>
      ) : (
        <Touch
          accessibilityLabel={`删除${userName}`}
          style={[smartHomeStyle.deleteAccountButton, styles.delete]}
          onPress={() => deleteAccount(rowData)}
        >
          <Image source={cross} style={styles.cross} />
        </Touch>
      )}
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  delete: { justifyContent: "center", alignItems: "center" },
  cross: { width: 22, height: 22 },
});
