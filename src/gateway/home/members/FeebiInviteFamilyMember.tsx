/*
 * Lists the accounts that the gateway names for an invitation and explains below them how other
 * people can get in. The page loads the list once when it mounts, and LoadedView hands the
 * accounts to the render function when they are there. Each account becomes a FeebiInviteRow.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { LoadedView } from "../../../common/views/LoadedView";
import { VezavaManager } from "../../../host/VezavaManager";
import nobody from "../../../images/accountDefault.png";
import { FamilyMemberStore } from "./FamilyMemberStore";
import { FeebiInviteRow } from "./FeebiInviteRow";

interface InviteParams extends Params {
  callToBack?(): void;
}

/** Whom of the house one could invite into its gateway home, and how others get there. */
export class FeebiInviteFamilyMember extends CommunityBasePage<InviteParams> {
  override titleLabel = { title: "邀请成员" };
  /**
   * Without `ids`, the store stands for the house that the gateway's home shows.
   */
  private readonly store = new FamilyMemberStore();

  override componentDidMount(): void {
    super.componentDidMount();
    // The opener is called back at every closing, even if nothing happened here. The callback is
    // optional.
    this.life.whenClosed(() => this.params.callToBack?.());
    this.store.inviteFamilyMembers.load();
  }

  override renderView(): ReactNode {
    return (
      <LoadedView of={this.store.inviteFamilyMembers}>
        {accounts => (
          <ScrollView>
            {accounts.map(account => (
              <FeebiInviteRow key={account.telephone} rowData={account} />
            ))}
            {accounts.length === 0 && <NobodyToInvite />}
            <InviteHints />
          </ScrollView>
        )}
      </LoadedView>
    );
  }
}

const NobodyToInvite = () => (
  <View style={smartHomeStyle.accountNoDataContainer}>
    <Image source={nobody} style={smartHomeStyle.accountNoDataImage} />
    <Text style={smartHomeStyle.accountNoDataText}>当前房屋没有可以邀请的成员</Text>
  </View>
);

/**
 * The link is a Text within a Text, so that it flows with the sentence and only its own words take
 * the tap.
 */
const InviteHints = () => (
  <View style={smartHomeStyle.accountInvitateContainer}>
    <Text style={smartHomeStyle.accountHintUser}>
      1.如果对方手机号码没有注册Tessel社区，请对方注册后使用;
    </Text>
    <Text style={smartHomeStyle.accountHintUser}>
      2.邀请列表仅显示该房下账号用户，如需邀请，请先将对方加至该房屋，跳转
      <Text
        accessibilityRole="link"
        style={smartHomeStyle.accountHintHouse}
        onPress={() => VezavaManager.jumpToAuthHouse()}
      >
        我的房屋
      </Text>
      添加。
    </Text>
  </View>
);
