/*
 * Puts together the home's header, its three tabs and whatever lies over them. HomeMainStore holds
 * the view's own state, while the family group's state comes from the controller's groupVm; both
 * are read during rendering, so the observer draws again when they change. From that state
 * topLayer picks a single overlay, and each overlay's callbacks go back to the store, which lets
 * the next one in line appear. Header buttons and list rows open other screens through
 * openFromHome.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import type { Navigation, OpenScreen, Route } from "../../../common/Navigation";
import { PagedTabView } from "../../../common/tabs/PagedTabView";
import { useLife } from "../../../common/useLife";
import { AIoTManager } from "../../../host/AIoTManager";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import type { HomeDeviceStore } from "../../base/devices/HomeDeviceStore";
import type { FamilyGroupStore } from "../../base/family/FamilyGroupStore";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import type { LazyTabPage } from "../../base/tabs/LazyTabPage";
import { toast } from "../../base/toasts";
import { InvitationCard } from "../../components/InvitationCard";
import { JoinedCard } from "../../components/JoinedCard";
import { SceneTab } from "../../scenes/tab/SceneTab";
import { FamilySecurityTab } from "../../security/familyTab/FamilySecurityTab";
import type { HomeController } from "../HomeController";
import { HomeDevicesTab } from "../tabs/HomeDevicesTab";
import { GroupSwitchHint } from "./GroupSwitchHint";
import { HomeCreatedCard } from "./HomeCreatedCard";
import { HomeGroupList } from "./HomeGroupList";
import { HomeGuideView } from "./HomeGuideView";
import { HomeHeader } from "./HomeHeader";
import { DEVICES_TAB, HomeMainStore } from "./HomeMainStore";

interface Props {
  navigation: Navigation;
  route: Route;
  viewHomeCL: HomeController;
  initVm: HomeInitStore;
  homeDeviceVm: HomeDeviceStore;
  /** Opens a screen with the home's stores and what is for that opening alone. */
  openFromHome: OpenScreen;
}

const DIM = colours.shade;

/**
 * Overlays are told apart by this one value instead of a flag each, so two can't be visible
 * together.
 */
type Layer = "none" | "groups" | "created" | "invitation" | "joined" | "hint" | "guide";

/** What lies over the home: one thing at a time, in this order. */
function topLayer({ isInFront, isShowMore, invitation }: HomeMainStore, groupVm: FamilyGroupStore): Layer {
  // Off the front nothing may show, whatever is pending; the state itself is untouched, so the
  // layer comes back with the home.
  if (!isInFront) return "none";
  // The order decides who waits: with the group list open and an invitation pending the result is
  // "groups", and the invitation shows once the list is closed.
  if (isShowMore) return "groups";
  if (groupVm.isCreatSuccess) return "created";
  if (invitation) return "invitation";
  if (groupVm.isInviteSuccess) return "joined";
  // The guide is also what remains when nothing else applies, so HomeGuideView is mounted on a
  // quiet home too.
  return groupVm.isShowGuideView ? "hint" : "guide";
}

/** The smart home's everyday face: the current family group's devices, scenes and applications. */
export const AIoTHomeMainView = observer(function AIoTHomeMainView(props: Props) {
  const { viewHomeCL, initVm, homeDeviceVm, openFromHome } = props;
  // The initialiser function runs for the first render only, so the store and its state last as
  // long as the view.
  const [store] = useState(() => new HomeMainStore(viewHomeCL, toast));
  // Filled by the refs in tab below; a slot is null while its page isn't mounted.
  const pages = useRef<(LazyTabPage | null)[]>([]);
  useLife(life => store.begin(life, props.navigation));

  const { groupVm } = viewHomeCL;
  const groupName = groupVm.currentHomeGroup?.groupName ?? "";
  const layer = topLayer(store, groupVm);

  // The page is told to init before the store marks its tab as selected. If the page isn't
  // mounted, only the selection changes.
  const openTab = (index: number) => {
    pages.current[index]?.init();
    store.selectTab(index);
  };
  const openMessages = () => {
    AIoTManager.setMobclickEvent("EnterSmartHomeMessageCenter", "");
    // Takes the mark off at once instead of waiting for a new count, so the header is already
    // right while the messages open.
    store.seeNews();
    openFromHome("AIoTSafetyProtectionContainerPage", { noticeNumberData: groupVm.noticeNumberData });
  };
  const openSettings = () => {
    AIoTManager.setMobclickEvent("EnterSmartHomeSetting", "");
    openFromHome("AIoTSettingsPage", { isOwner: viewHomeCL.isOwner() });
  };
  const add = () => {
    // Any tab but the devices leads to the scene page, so a new tab with something else to add
    // needs its own branch here.
    if (store.homePageIndex === DEVICES_TAB) {
      openFromHome("AIoTDevicesAddPage");
      return;
    }
    AIoTManager.setMobclickEvent("EnterAddSmartHomeScene", "");
    openFromHome("AIoTSceneManagePage", { scene: null });
  };
  const manage = (group: FamilyGroupRecord) => {
    // Identity 0 opens the page for managing the family, any other value the one for its members.
    openFromHome(group.identity === 0 ? "AIoTFamilyManagePage" : "AIoTFamilyMemberManagePage", {
      groupInfo: group,
    });
  };
  // The index passed in must match the tab's position in subPages, because openTab uses that
  // position to find the page. The ref function is new on each render, so React clears and refills
  // the slot each time; read pages.current when it's needed and don't hold on to an entry.
  const tab = (index: number) => ({
    ref: (page: LazyTabPage | null) => {
      pages.current[index] = page;
    },
    navigation: props.navigation,
    route: props.route,
    openFromHome,
    viewHomeCL,
    groupVm,
    isSubPage: true,
    // A function, not a value, so that a page asking later gets the tab selected at that moment.
    isCurrent: () => store.homePageIndex === index,
  });

  return (
    <View style={styles.home}>
      <HomeHeader
        groupName={groupName}
        canAdd={store.canAdd}
        hasNews={store.hasNews}
        onGroups={store.openGroups}
        onMessages={openMessages}
        onMessagesPlaced={viewHomeCL.showGuide.setTroopsLayout}
        onSettings={openSettings}
        onAdd={add}
      />
      <PagedTabView
        topBarButtonOnPress={openTab}
        subPages={[
          <HomeDevicesTab key="devices" {...tab(0)} title="设备" defaultView deviceVm={homeDeviceVm} />,
          <SceneTab key="scenes" {...tab(1)} title="场景" defaultView={false} sceneVm={viewHomeCL.sceneVm} />,
          <FamilySecurityTab key="security" {...tab(2)} title="应用" defaultView={false} />,
        ]}
      />

      <HomeGroupList
        visible={layer === "groups"}
        viewHomeCL={viewHomeCL}
        onClose={store.closeGroups}
        onChoose={store.switchGroup}
        onManage={manage}
      />
      <ModalFrame visible={layer === "created"} dim={DIM} animationType="fade">
        <HomeCreatedCard username={initVm.initBean.username} onStart={store.closeCreated} />
      </ModalFrame>
      <ModalFrame
        visible={layer === "invitation"}
        dim={DIM}
        animationType="fade"
        onBackKey={store.closeInvitation}
      >
        {store.invitation && (
          <InvitationCard
            invitation={store.invitation}
            onClose={store.closeInvitation}
            onAnswer={store.doInviteAction}
          />
        )}
      </ModalFrame>
      <ModalFrame visible={layer === "joined"} dim={DIM} animationType="fade" onBackKey={store.closeJoined}>
        <JoinedCard groupName={store.hintTarget} onClose={store.closeJoined} onSure={store.closeJoined} />
      </ModalFrame>
      <ModalFrame visible={layer === "hint"} dim={DIM} animationType="fade" onBackKey={store.closeHint}>
        <GroupSwitchHint
          groupName={groupName}
          owner={groupVm.isOwner}
          target={store.hintTarget}
          onClose={store.closeHint}
        />
      </ModalFrame>
      {layer === "guide" && <HomeGuideView guideVm={viewHomeCL.showGuide} viewHomeCL={viewHomeCL} />}
    </View>
  );
});

const styles = StyleSheet.create({ home: { flex: 1, backgroundColor: colours.ground } });
