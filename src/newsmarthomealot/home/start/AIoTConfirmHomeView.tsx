/*
 * Shows the name proposed for the new home and creates that home with the resident's answer to the
 * improvement plan. The name is read from the current local group in `initVm`, and picking another
 * house in the chooser replaces that group. Both answer buttons go through `answer`, which holds
 * the `creating` flag and the busy indicator around `create`. `create` sends the request, loads
 * the user again and then announces that the families have changed, and a later try loads the user
 * first.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { BackHandler, FlatList, Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { LocalStore } from "../../../common/LocalStore";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import type { Navigation } from "../../../common/Navigation";
import { SmartCommonStyle } from "../../../common/styles/SmartCommonStyle";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import { AIoTManager } from "../../../host/AIoTManager";
import { events, HomeChange } from "../../../host/events";
import { HouseRow } from "../../../smartHome/start/HouseRow";
import type { HomeInitStore, LocalGroup } from "../../base/start/HomeInitStore";
import { toast } from "../../base/toasts";
import arrowDownGreen from "../../images/arrowDownGreen.png";
import confirmHomePicture from "../../images/confirmHomePicture.png";
import roomTick from "../../images/roomTick.png";
import type { HomeController } from "../HomeController";

interface Props {
  navigation: Navigation;
  viewHomeCL: HomeController;
  initVm: HomeInitStore;
}

const styles = SmartCommonStyle;

/** Proposes the new home's name, invites to the improvement plan, and creates the home with the answer. */
export const AIoTConfirmHomeView = observer(function AIoTConfirmHomeView({
  navigation,
  viewHomeCL,
  initVm,
}: Props) {
  const [isShowMore, setShowMore] = useState(false);
  const [creating, setCreating] = useState(false);
  // Turns true once the first creation call has returned and stays so, which makes every later try
  // begin with `getUserId`.
  const [tried, setTried] = useState(false);
  useLife(() => AIoTManager.showTabbar());

  // While the home is being created, another name would make a second one.
  const canRename = !initVm.initBean.isIdentify && !creating;
  // The back key leads to renaming just as the button does, and both depend on `canRename`. As
  // soon as creation starts, the handler is removed and the key goes to whatever else listens for
  // it.
  useEffect(() => {
    if (!canRename) return;
    const backKey = BackHandler.addEventListener("hardwareBackPress", () => {
      // This view can stay mounted beneath another page, such as the plan's details. Returning
      // false leaves the key to other handlers, while true ends its handling here.
      if (!navigation.isFocused()) return false;
      viewHomeCL.groupVm.nameHome(false);
      return true;
    });
    return () => backKey.remove();
  }, [canRename, navigation, viewHomeCL]);

  const { groupName } = initVm.currentLocalGroup;
  // This exit has to come after all hooks, because React needs the same hooks in the same order on
  // each render, with or without a name.
  if (!groupName) return null;

  // 0 stands for agreeing and 1 for declining, as the two buttons below pass it.
  const create = async (isAgree: 0 | 1) => {
    // The first try may have worked after all, and only its answer got lost. With the user come their homes.
    let known = !tried || (await viewHomeCL.getUserId());
    // On a repeated try a home may turn out to exist already; then no request is sent and just the
    // event goes out. If the user couldn't be loaded, nothing is created either, since it is
    // unknown whether the first try worked.
    if (known && !viewHomeCL.groupVm.isCreatSmartHomeFamily) {
      const created = await viewHomeCL.creatHomeGroups(groupName, isAgree);
      setTried(true);
      // The user is loaded again even after a failed creation. If the answer got lost but the home
      // exists, `isCreatSmartHomeFamily` is set by the time it is read below, and no failure is
      // shown.
      known = await viewHomeCL.getUserId();
      if (created) LocalStore.saveData("isFirst", false);
      else if (!viewHomeCL.groupVm.isCreatSmartHomeFamily) toast("创建家庭组失败");
    }
    if (known) events.emit("updateMain", HomeChange.families);
  };
  const answer = async (isAgree: 0 | 1) => {
    // The other button must not create a second home.
    if (creating) return;
    // From here until `create` has ended, including its loads of the user, renaming is closed and
    // further answers are ignored.
    setCreating(true);
    await viewHomeCL.indicator.standFor(create(isAgree));
    setCreating(false);
  };
  const openPlan = () => {
    AIoTManager.setMobclickEvent("CheckoutTheUserExperiencePlanDetail", "");
    navigation.navigate("UserAgreePlanDetail", {});
  };
  // The choice goes to two places: its id into local storage, and the house itself into the store,
  // from which this view takes the name and the chooser its tick.
  const choose = (house: LocalGroup) => {
    LocalStore.saveData("currentLocalId", house.groupId);
    initVm.setCurrentLocalGroup(house);
    setShowMore(false);
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.commonAgreePageRoot}>
        <Text style={styles.commonAgreePageHouseTip}>好的, 您的新家叫做</Text>
        <View style={styles.commonAgreePageHouseNameRoot}>
          <Text style={styles.commonAgreePageHouseName}>{groupName}</Text>
          {initVm.localGroups.length > 1 && (
            <Touch style={{ flexDirection: "row", alignItems: "center" }} onPress={() => setShowMore(true)}>
              <Text style={styles.commonAgreeOtherText}>我的其他房屋</Text>
              <Image source={arrowDownGreen} style={{ width: 10, height: 6, marginLeft: 4 }} />
            </Touch>
          )}
          {canRename && (
            <Touch hitSlop={8} onPress={() => viewHomeCL.groupVm.nameHome(false)}>
              <Text style={styles.commonAgreeOtherText}>重新取名</Text>
            </Touch>
          )}
        </View>
        <Image source={confirmHomePicture} style={styles.commonAgreeImagePage} />
        <View style={styles.commonAgreePlanRoot}>
          <Text style={styles.commonAgreePlanTextOne}>邀请您加入</Text>
          <Touch onPress={openPlan} accessibilityRole="link">
            <Text style={styles.commonAgreePlanTextTwo}>用户体验改进计划</Text>
          </Touch>
        </View>
        <Text style={styles.commonAgreePlanTextThree}>率先体验更多功能</Text>
        <Touch style={styles.commonAgreePlanAgreeBtn} onPress={() => answer(0)}>
          <Text style={styles.commonAgreePlanAgreeBtnText}>同意</Text>
        </Touch>
        <Touch onPress={() => answer(1)} hitSlop={8}>
          <Text style={styles.commonAgreePlanDisAgreeBtn}>忽略</Text>
        </Touch>
      </ScrollView>
      <HouseChooser
        visible={isShowMore}
        houses={initVm.localGroups}
        chosenId={initVm.currentLocalGroup.groupId}
        onChoose={choose}
        onClose={() => setShowMore(false)}
      />
    </>
  );
});

interface ChooserProps {
  visible: boolean;
  houses: LocalGroup[];
  /**
   * Without it, a house that has an id gets no tick.
   */
  chosenId?: string;
  onChoose(house: LocalGroup): void;
  onClose(): void;
}

/** The user's certified houses, any of which may name the home. */
const HouseChooser = ({ visible, houses, chosenId, onChoose, onClose }: ChooserProps) => (
  <ModalFrame
    visible={visible}
    dim={colours.shade}
    animationType="fade"
    onBackKey={onClose}
    onOutsideTap={onClose}
    style={{ justifyContent: "flex-end" }}
  >
    <View style={styles.commonAgreeMadalRoot1}>
      <FlatList
        style={styles.commonAgreeMadalList}
        data={houses}
        keyExtractor={house => String(house.groupId)}
        renderItem={({ item }) => (
          <HouseRow
            name={item.groupName}
            isChosen={item.groupId === chosenId}
            tick={roomTick}
            onPress={() => onChoose(item)}
          />
        )}
      />
      <View style={styles.commonAgreeMadalDivide} />
      <Touch onPress={onClose}>
        <Text style={styles.commonAgreeMadalCancelText}>取消</Text>
      </Touch>
    </View>
  </ModalFrame>
);
