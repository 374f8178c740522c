import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";
import { Touch } from "../Touch";

interface Props {
  visible: boolean;
  title: string;
  /** "取消" and the Android back key. */
  onCancel(): void;
  onSure(): void;
  /** Without it a tap beside the panel does nothing. */
  onOutsideTap?(): void;
  /** Shows "新增", for a list that the resident can add to. */
  onAdd?(): void;
  /** The wheels, side by side. */
  children: ReactNode;
}

/** A panel at the bottom of the window with wheels to choose from. */
export function PickerSheet({ visible, title, onCancel, onSure, onOutsideTap, onAdd, children }: Props) {
  return (
    <ModalFrame
      visible={visible}
      dim={colours.inkFaded}
      onOutsideTap={onOutsideTap}
      onBackKey={onCancel}
      style={styles.layer}
    >
      <View style={styles.panel}>
        <View style={styles.header}>
          <Touch style={styles.button} onPress={onCancel}>
            <Text style={styles.buttonText}>取消</Text>
          </Touch>
          {onAdd && (
            <Touch style={styles.button} onPress={onAdd}>
              <Text style={styles.buttonText}>新增</Text>
            </Touch>
          )}
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Touch style={styles.button} onPress={onSure}>
            <Text style={styles.buttonText}>确定</Text>
          </Touch>
        </View>
        <View style={styles.wheels}>{children}</View>
      </View>
    </ModalFrame>
  );
}

const styles = makeStyles(({ width, height }) => ({
  layer: { justifyContent: "flex-end" },
  panel: { width, paddingBottom: ScreenUtil.getTabbarSafeHeight(), backgroundColor: "white" },
  header: { height: 0.07 * height, flexDirection: "row", backgroundColor: "rgb(248,248,248)" },
  button: { paddingHorizontal: 15, justifyContent: "center" },
  buttonText: { fontSize: 16, color: THEME.colorStyle.focusTextColor },
  title: { flex: 1, alignSelf: "center", fontSize: 18, color: "black", textAlign: "center" },
  wheels: { flexDirection: "row", justifyContent: "center" },
}));
