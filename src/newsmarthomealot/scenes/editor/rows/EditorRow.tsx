import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { colours } from "../../../../common/colours";
import rowIcon from "../../../images/sceneRowIcon.png";
import { SceneActionListRow } from "../../widgets/SceneActionListRow";

interface Props {
  title?: string;
  value?: string;
  onPress(): void;
  /** What stands below the title. */
  children?: ReactNode;
}

/** A condition, an action or the valid time, as the editor lists them. */
export const EditorRow = ({ title, value, onPress, children }: Props) => (
  <SceneActionListRow
    actionImage={rowIcon}
    actionImageStyle={styles.icon}
    actionName={title}
    actionContent={value}
    subTitleStyle={styles.value}
    actionOtherView={children}
    itemClick={onPress}
  />
);

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  value: { fontSize: 15, color: colours.green },
});
