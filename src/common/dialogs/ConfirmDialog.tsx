/*
 * Draws a dialog that keeps no state: the owner's props decide whether it shows and what it says,
 * and each press only calls the owner's action. The buttons are built as a list in which each
 * carries its own action, and `DialogButtons` hands the pressed one back. An owner that wants the
 * dialog gone after a press must set `_dialogVisible` to false itself.
 */
import { ScrollView, Text, View } from "react-native";
import { device } from "../../phone/device";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { DialogButtons } from "./DialogButtons";

/**
 * Nothing is required: without any props the dialog is hidden. Title and content each take up room
 * only when they aren't empty.
 */
interface Props {
  _dialogVisible?: boolean;
  _dialogTitle?: string;
  _dialogContent?: string;
  _dialogLeftBtnTitle?: string;
  _dialogRightBtnTitle?: string;
  _dialogLeftBtnAction?(): void;
  _dialogRightBtnAction?(): void;
  /** One button over the whole width, in place of the two. */
  _dialogConfirmTitle?: string;
  _dialogConfirmAction?(): void;
  /** What is agreed to can't be taken back: the button is red. */
  danger?: boolean;
}

/** A question that stays until its owner takes it away: nothing else closes it. */
export function ConfirmDialog({
  _dialogVisible = false,
  _dialogTitle,
  _dialogContent,
  _dialogLeftBtnTitle = "取消",
  _dialogRightBtnTitle = "确定",
  _dialogLeftBtnAction,
  _dialogRightBtnAction,
  _dialogConfirmTitle,
  _dialogConfirmAction,
  danger,
}: Props) {
  const { width, height } = device();
  // Colours the button that agrees, be it the right one or the single one; the left one stays
  // grey.
  const go = danger ? DialogStyle.danger : DialogStyle.go;
  // An empty `_dialogConfirmTitle` counts as none and gives the two buttons, so
  // `_dialogConfirmAction` is then not used.
  const buttons = _dialogConfirmTitle
    ? [{ txt: _dialogConfirmTitle, txtStyle: go, onPress: _dialogConfirmAction }]
    : [
        { txt: _dialogLeftBtnTitle, txtStyle: DialogStyle.stay, onPress: _dialogLeftBtnAction },
        { txt: _dialogRightBtnTitle, txtStyle: go, onPress: _dialogRightBtnAction },
      ];
  // The frame gets no handler for a tap outside or for the back key, unlike that of
  // `CustomAlertView`.
  return (
    <ModalFrame visible={_dialogVisible} dim="rgba(52,52,52,0.5)" animationType="fade">
      <View style={DialogStyle.box}>
        {!!_dialogTitle && (
          <View style={DialogStyle.head}>
            <Text style={DialogStyle.title}>{_dialogTitle}</Text>
          </View>
        )}
        {!!_dialogContent && (
          <ScrollView style={DialogStyle.content}>
            <Text style={DialogStyle.message}>{_dialogContent}</Text>
          </ScrollView>
        )}
        <DialogButtons
          buttons={buttons}
          width={0.7 * width}
          height={0.06 * height}
          onPress={({ onPress }) => onPress?.()}
        />
      </View>
    </ModalFrame>
  );
}

/**
 * The box's width must match the 0.7 that the buttons are given above. In a window of 400 by 800
 * the box is 280 wide and at most 640 high, with buttons 48 high.
 */
const DialogStyle = makeStyles(({ width, height }) => ({
  // A long text scrolls, so that the buttons stay in reach.
  box: {
    width: 0.7 * width,
    maxHeight: 0.8 * height,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: "white",
  },
  content: { flexGrow: 0 },
  head: { minHeight: 0.08 * height, justifyContent: "center", paddingHorizontal: 15 },
  title: { fontSize: 18, color: "black", textAlign: "center" },
  message: { margin: 15, fontSize: 16, lineHeight: 24, color: colours.greyDeep, textAlign: "center" },
  stay: { color: colours.greyDeep },
  go: { color: colours.green },
  danger: { color: colours.red },
}));
