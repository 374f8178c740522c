import { Image, Text, View } from "react-native";
import { SmartCommonStyle } from "../../../common/styles/SmartCommonStyle";
import { Touch } from "../../../common/Touch";
import arrowDown from "../../images/arrowDown.png";
import homeAdd from "../../images/homeAdd.png";
import homeSetting from "../../images/homeSetting.png";

interface Props {
  groupName: string;
  canAdd: boolean;
  onGroups(): void;
  onSettings(): void;
  onAdd(): void;
}

/** The home's own title bar: the current family group, the settings, and what can be added on this tab. */
export function HomeHeader(props: Props) {
  const styles = SmartCommonStyle;
  return (
    <View style={styles.smartSettingMainContainer}>
      <View style={styles.smartSettingContainer}>
        <View style={styles.smartHeadView}>
          <Touch
            style={{ flexDirection: "row", alignItems: "center", flexShrink: 1 }}
            accessibilityLabel={`切换家庭组，当前是${props.groupName}`}
            onPress={props.onGroups}
          >
            <Text numberOfLines={1} style={styles.smartSettingRoomText}>
              {props.groupName}
            </Text>
            <Image source={arrowDown} style={styles.smartSettingRoomImage} />
          </Touch>
        </View>
        <Touch style={styles.smartSettingRoomMessage} accessibilityLabel="设置" onPress={props.onSettings}>
          <Image source={homeSetting} style={styles.smartSettingRoomMessageImage} />
        </Touch>
        {props.canAdd && (
          <Touch style={styles.smartSettingRoomMessage} accessibilityLabel="添加" onPress={props.onAdd}>
            <Image source={homeAdd} style={styles.smartSettingRoomMessageImage} />
          </Touch>
        )}
      </View>
    </View>
  );
}
