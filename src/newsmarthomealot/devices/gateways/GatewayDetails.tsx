import { useRef, useState } from "react";
import { View } from "react-native";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { THEME } from "../../../common/Theme";
import { RoundPicture } from "../../../smartHome/RoundPicture";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import arrowRight from "../../images/close_more.png";
import { nameOf } from "./GatewayVm";

interface Props {
  gateway: AIoTDeviceRecord;
  /** Answers when the gateway has the name, or has kept its own. */
  onRename(name: string): Promise<void>;
  onHelp(): void;
  onDelete(): unknown;
}

/** What is told of a gateway, and what can be done with it. Leaving the field saves the name, as the return key does. */
export function GatewayDetails({ gateway, onRename, onHelp, onDelete }: Props) {
  /** Until then the field shows the gateway's name, which somebody else may change. */
  const [typed, setTyped] = useState<string>();
  const { textColor, focusTextColor } = THEME.colorStyle;
  /** What the field showed when the resident began to type. The gateway may have got another name since. */
  const began = useRef<string>(undefined);
  const type = (name: string) => {
    began.current ??= typed ?? nameOf(gateway);
    setTyped(name);
  };
  const save = async (name: string) => {
    const before = began.current ?? name;
    began.current = undefined;
    if (name.trim() && name !== before) await onRename(name);
    // A name that was refused gives way, unless the resident is already typing another.
    setTyped(now => (now === name ? undefined : now));
  };
  return (
    <View>
      <RoundPicture />
      <TextInputRow
        title="主机名称"
        textInputValue={typed ?? nameOf(gateway)}
        placeholder="请输入(最多10个字)"
        maxLength={10}
        style={styles.row}
        onChangeText={type}
        onClearText={() => type("")}
        onEndEditing={({ nativeEvent }) => save(nativeEvent.text)}
      />
      <SettingItemRow
        title="主机版本"
        value={String(gateway.gatewayVersion || "1.0.0")}
        enableLineTop={false}
        paddingTop={0}
        paddingBottom={0}
        style={styles.row}
      />
      <SettingItemRow
        title="帮助"
        value="如何恢复出厂设置"
        valueColor={textColor}
        rightImg={arrowRight}
        enableLineTop={false}
        paddingTop={0}
        paddingBottom={0}
        style={styles.help}
        clickable
        onPress={onHelp}
      />
      <GeneralButton text="删除设备" textColor={focusTextColor} btnStyle={styles.delete} onClick={onDelete} />
    </View>
  );
}

const styles = makeStyles(() => ({
  row: { height: 44 },
  help: { height: 46 },
  delete: {
    height: 44,
    marginVertical: 30,
    marginHorizontal: 15,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.green,
  },
}));
