/*
 * Draws the bar from its props alone and sends each press back through a callback, so what a press
 * does is decided by the parent. The message button is a component of its own because it also
 * reports where its icon stands, which it does after drawing and not on a press.
 */
import { useEffect, useRef } from "react";
import { Image, Text, View } from "react-native";
import { placeInWindow } from "../../../common/layers/placeInWindow";
import { SmartCommonStyle } from "../../../common/styles/SmartCommonStyle";
import { Touch } from "../../../common/Touch";
import arrowDown from "../../images/arrowDown.png";
import homeAdd from "../../images/homeAdd.png";
import homeAlarm from "../../images/homeAlarm.png";
import homeSetting from "../../images/homeSetting.png";
import type { ControlFrame } from "../HomeGuideStore";

interface Props {
  groupName: string;
  /**
   * Draws the add button or leaves it out. This also shifts the message icon, so MessagesButton
   * takes the same value to know when to report its place again.
   */
  canAdd: boolean;
  /** Messages have come that the resident hasn't looked at. */
  hasNews: boolean;
  onGroups(): void;
  onMessages(): void;
  /** Told where the message icon stands, each time that it has moved. */
  onMessagesPlaced(frame: ControlFrame): void;
  onSettings(): void;
  onAdd(): void;
}

/** The home's own title bar: the current family group, messages, settings, and what can be added on this tab. */
export function HomeHeader(props: Props) {
  const styles = SmartCommonStyle;
  // The group's touch area may shrink and its name keeps to one line, so a long name is cut short
  // with an ellipsis.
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
        <MessagesButton {...props} />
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

function MessagesButton({ hasNews, canAdd, onMessages, onMessagesPlaced }: Props) {
  const styles = SmartCommonStyle;
  // The ref is on a plain wrapper with collapsable={false}; without that Android may drop the
  // wrapper from the native tree, and there would be nothing to locate.
  const icon = useRef<View>(null);
  // The icon moves when the button beside it comes or goes.
  useEffect(() => {
    // Runs after the drawing, when the ref is filled. The callback is a dependency too: a parent
    // that passes a new function on each drawing has the place reported each time, so it should
    // keep the same one.
    placeInWindow(icon.current, onMessagesPlaced);
  }, [canAdd, onMessagesPlaced]);
  return (
    <Touch
      style={styles.smartSettingRoomMessage}
      accessibilityLabel={hasNews ? "消息，有未读" : "消息"}
      onPress={onMessages}
    >
      <View ref={icon} collapsable={false}>
        <Image source={homeAlarm} style={styles.smartSettingRoomMessageImage} />
      </View>
      {hasNews && <View style={styles.orangeCircleCantainer} />}
    </Touch>
  );
}
