import type { ReactNode } from "react";
import { Image, ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import tick from "../../images/checkBoxSelect.png";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { Touch } from "../Touch";

export interface PickProps {
  dialogIsShow?: boolean;
  dialogTitle?: string;
  /** The texts to choose from; without them nothing is drawn. */
  dialogPickData?: readonly string[] | null;
  /** The ticked row; -1 for none. */
  dialogDefaultIndex?: number;
  dialogOnItemChoiced?(index: number): void;
  /** The shade or the Android back key. The holder closes the sheet, also after a choice. */
  dialogOnCancel?(): void;
}

interface Props extends PickProps {
  head: ReactNode;
  /** Larger rows, and as many as the window takes. */
  tall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A sheet of texts at the bottom of the window, under a head of the holder's. A tap on a text chooses it. */
export function PickSheet({ head, tall, style, ...props }: Props) {
  const {
    dialogIsShow = false,
    dialogPickData,
    dialogDefaultIndex,
    dialogOnItemChoiced,
    dialogOnCancel,
  } = props;
  if (!dialogPickData) return null;
  return (
    <ModalFrame
      visible={dialogIsShow}
      dim={colours.shade}
      animationType="fade"
      onOutsideTap={() => dialogOnCancel?.()}
      onBackKey={dialogOnCancel}
      style={styles.layer}
    >
      <View style={[styles.sheet, { paddingBottom: ScreenUtil.getTabbarSafeHeight() }, style]}>
        {head}
        <ScrollView
          style={[styles.rows, tall && styles.tallRows]}
          contentContainerStyle={tall && styles.lastRow}
        >
          {dialogPickData.map((text, index) => {
            const selected = index === dialogDefaultIndex;
            return (
              <Touch
                key={index}
                style={[styles.row, tall && styles.tallRow]}
                accessibilityRole="radio"
                accessibilityState={{ checked: selected }}
                onPress={() => dialogOnItemChoiced?.(index)}
              >
                <Text style={[styles.text, tall && styles.largeText]}>{text}</Text>
                {selected && <Image source={tick} />}
              </Touch>
            );
          })}
        </ScrollView>
      </View>
    </ModalFrame>
  );
}

const styles = makeStyles(({ height }) => ({
  layer: { justifyContent: "flex-end" },
  sheet: { alignSelf: "stretch", backgroundColor: "white" },
  rows: { flexGrow: 0, maxHeight: 200 },
  row: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
  },
  text: { flex: 1, marginVertical: 8, fontSize: 15, color: colours.ink },
  tallRows: { maxHeight: 0.6 * height },
  lastRow: { paddingBottom: 20 },
  tallRow: { minHeight: 60 },
  largeText: { fontSize: 17 },
}));
