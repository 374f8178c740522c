import { useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { ScreenUtil } from "../../common/ScreenUtil";
import { TextField } from "../../common/TextField";
import { Touch } from "../../common/Touch";
import clearIcon from "../../images/ic_close.png";
import { isAndroid } from "../../phone/device";
import { isGoodName } from "../alerts";
import type { SecurityGateway } from "../SecurityGateway";
import { GatewayCellStyle as styles } from "./GatewayCellStyle";
import currentMark from "./images/gateway_current.png";

interface GatewayActions {
  setCurrent(gateway: SecurityGateway): unknown;
  remove(gateway: SecurityGateway): unknown;
  /** Ends once the gateway has its new name, or has kept the old one. */
  rename(gateway: SecurityGateway, name: string): Promise<unknown>;
}

interface Props extends GatewayActions {
  gateway: SecurityGateway;
  /** The room's current gateway. */
  isCurrent: boolean;
  /** The room has others. */
  hasOthers: boolean;
  /** The resident owns the room. */
  isOwner: boolean;
}

/** A gateway of the room. Its name is changed in its place. */
export function GatewayListCell({ gateway, isCurrent, hasOthers, isOwner, ...actions }: Props) {
  /** How often "修改名称" was pressed; 0 while the name can't be edited. */
  const [editing, setEditing] = useState(0);
  const isEditName = editing > 0;
  /** The new name, while it is typed and sent. */
  const [typed, setTyped] = useState<string>();
  const { name, innerIP, macAddress } = gateway;
  const text = typed ?? name;

  const _returnClick = async () => {
    const newName = ScreenUtil.trim(text);
    setTyped(newName);
    if (!isGoodName(newName, "网关")) return;
    setEditing(0);
    if (newName !== name) await actions.rename(gateway, newName);
    setTyped(undefined);
  };

  return (
    <View style={styles.cell}>
      <View style={styles.line}>
        <Text style={styles.label}>网关名称</Text>
        <View style={styles.nameArea}>
          <TextField
            // A phone opens no keyboard for a field that it doesn't know to be editable yet, but for a new one.
            key={editing}
            autoFocus={isEditName}
            accessibilityLabel="网关名称"
            placeholder="请输入网关名称"
            placeholderTextColor={colours.greySoft}
            maxLength={10}
            editable={isEditName}
            returnKeyType="done"
            submitBehavior="submit"
            underlineColorAndroid="transparent"
            value={text}
            style={[styles.name, isEditName && styles.editedName]}
            onChangeText={setTyped}
            onSubmitEditing={_returnClick}
          />
          {isAndroid() && isEditName && text !== "" && (
            <Touch accessibilityLabel="清空" style={styles.clear} onPress={() => setTyped("")}>
              <Image source={clearIcon} style={styles.clearPicture} />
            </Touch>
          )}
          {isCurrent && hasOthers && (
            <Image accessibilityLabel="当前网关" source={currentMark} style={styles.mark} />
          )}
        </View>
      </View>
      <Value label="IP地址" text={innerIP} />
      <Value label="MAC" text={macAddress} />
      <View style={styles.buttons}>
        {!isCurrent && <CellButton text="设为当前" onPress={() => actions.setCurrent(gateway)} />}
        {isOwner && <CellButton text="删除设备" onPress={() => actions.remove(gateway)} />}
        <CellButton text="修改名称" onPress={() => setEditing(editing + 1)} />
      </View>
    </View>
  );
}

const Value = ({ label, text }: { label: string; text?: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={2} style={styles.value}>
      {text}
    </Text>
  </View>
);

const CellButton = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch hitSlop={5} style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </Touch>
);
