import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { colours } from "../../../../common/colours";
import { PlainPart } from "../../../components/PlainPart";
import { SceneActionListRow } from "../../widgets/SceneActionListRow";

interface Props {
  title: string;
  value?: string;
  isOn: boolean;
  onPress(): void;
  /** The check mark; it does what the box does unless told otherwise. */
  onCheck?(): void;
  /** What has been chosen under this option, while it is on. */
  children?: ReactNode;
}

/** A kind of condition or action that can be chosen. */
export const SheetOption = ({ title, value, isOn, onPress, onCheck, children }: Props) => (
  <SceneActionListRow
    actionName={title}
    actionContent={value}
    actionState={isOn}
    actionOtherView={
      // A tap that misses the list's buttons doesn't switch the option.
      isOn && children && <PlainPart>{children}</PlainPart>
    }
    contentStyle={[styles.box, isOn && styles.on]}
    itemClick={onPress}
    stateClick={onCheck}
  />
);

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 15,
    marginBottom: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.line,
    backgroundColor: colours.groundSoft,
  },
  on: { borderColor: colours.green },
});
