/*
 * Lays the groups from groupVm over the home as a fading modal layer. A tap on a row or on its
 * button goes out through onChoose or onManage, and the parent decides what follows, closing
 * included. The back key, the strip over the header and the space beside the list all call
 * onClose. Being an observer, the list is drawn again when the store's groups or the current group
 * change.
 */
import { observer } from "mobx-react";
import { FlatList, Pressable, View } from "react-native";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { SmartCommonStyle } from "../../../common/styles/SmartCommonStyle";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import type { HomeController } from "../HomeController";
import { HomeGroupRow } from "./HomeGroupRow";

interface Props {
  visible: boolean;
  viewHomeCL: HomeController;
  onClose(): void;
  onChoose(group: FamilyGroupRecord): void;
  onManage(group: FamilyGroupRecord): void;
}

/** The user's family groups, dropped down from the header, which stays uncovered. */
export const HomeGroupList = observer(function HomeGroupList(props: Props) {
  const styles = SmartCommonStyle;
  const { viewHomeCL, onClose } = props;
  // The current group is read here although the list doesn't show it itself: HomeGroupRow is no
  // observer, and FlatList draws its rows again only when its own props change. Passed on as
  // extraData, a new current group makes the rows compare their ids anew, so the tick moves.
  const { smartHomeGroupList, currentHomeGroup } = viewHomeCL.groupVm;
  return (
    <ModalFrame
      visible={props.visible}
      animationType="fade"
      onBackKey={onClose}
      style={{ justifyContent: "flex-start", alignItems: "stretch" }}
    >
      {/* The layer begins under the phone's status bar, so the header left free is the whole one. */}
      <Pressable
        accessibilityLabel="关闭"
        style={[styles.commonMainListMadalempty, { height: ScreenUtil.getStateBarHeight() }]}
        onPress={onClose}
      />
      <View style={styles.commonMainListMadalView}>
        <FlatList
          style={[styles.commonMainListMadalList, { backgroundColor: "white" }]}
          bounces={false}
          data={smartHomeGroupList}
          extraData={currentHomeGroup}
          keyExtractor={group => group.groupId}
          renderItem={({ item }) => (
            <HomeGroupRow
              roomInfo={item}
              viewHomeCL={viewHomeCL}
              onRoomItemClick={props.onChoose}
              onBtnMoreClick={props.onManage}
            />
          )}
        />
        <Pressable accessibilityLabel="关闭" style={styles.commonMainEmpty} onPress={onClose} />
      </View>
    </ModalFrame>
  );
});
