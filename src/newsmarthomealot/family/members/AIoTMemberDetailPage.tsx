/*
 * Shows one person from the search and, once the user confirms, invites them into the group.
 * Person, group and callback come in as parameters; the store is used only to send the request.
 * After a success the search page closes together with this one, and `inviteSuccess` is handed to
 * `submit` as its `reload`. The page has no navigation bar, so it draws its own header with a back
 * button over the picture.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { isRealUrl } from "../../../common/isRealUrl";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import { FB } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import backIcon from "../../images/leftWhiteIcon.png";
import backdrop from "../../images/memberBackdrop.png";
import { type GroupMember, shownName, shownPhone } from "./GroupMember";
import { GroupMemberStore } from "./GroupMemberStore";

/**
 * The search page takes these same parameters; the detail page adds the chosen person to them.
 */
export interface InvitationParams extends Params {
  groupInfo: FamilyGroupRecord;
  inviteSuccess?(): void;
}

interface DetailParams extends InvitationParams {
  user: GroupMember;
}

/** A person who was found, to be invited into a family group. */
export class AIoTMemberDetailPage extends AIoTBasePage<DetailParams> {
  private readonly store = new GroupMemberStore();

  /**
   * Without the check for a missing `userPhone`, an undefined phone would equal an undefined
   * `mobile`, and a stranger without a number couldn't be invited. The numbers must match exactly,
   * as written.
   */
  private get isOneself(): boolean {
    const { userPhone } = FB();
    return Boolean(userPhone) && userPhone === this.params.user.mobile;
  }

  private readonly invite = async (): Promise<void> => {
    const { groupInfo, user, inviteSuccess } = this.params;
    // The phone is masked here too. Somebody whose username is their number, say 12345678901,
    // appears as "123*****901(123*****901)".
    const text = `${shownName(user)}(${shownPhone(user)})\n加入${groupInfo.groupName}吗？`;
    if (!(await this.asks({ title: "确定邀请", text }))) return;
    const request = this.store.addMember(groupInfo.groupId, user.userId);
    // Code 431 has a text of its own, because an earlier invitation to the same person is a
    // different matter from a general failure.
    const how = { text: "邀请失败", byCode: { 431: "您已邀请过该用户" }, reload: inviteSuccess };
    if (!(await this.submit(request, how))) return;
    // Two screens close: this one and the search page beneath it, which leads back to the page
    // where inviting began.
    this.closeScreen(2);
    this.showToast("邀请成功");
  };

  /** The picture reaches up to the edge of the screen. */
  override navigationView(): ReactNode {
    return null;
  }

  /**
   * Only a person's own picture is blurred; the bundled backdrop, used where the icon isn't a real
   * address, keeps radius 0. The invite button is greyed out and disabled for the user's own
   * entry.
   */
  override renderView(): ReactNode {
    const { user } = this.params;
    return (
      <View style={styles.page}>
        <View style={styles.header}>
          <Image
            source={isRealUrl(user.icon) ? { uri: String(user.icon) } : backdrop}
            resizeMode="cover"
            blurRadius={isRealUrl(user.icon) ? 8 : 0}
            style={styles.picture}
          />
          <View style={styles.veil} />
          <Touch accessibilityLabel="返回" style={styles.back} onPress={this._handleBackPress}>
            <Image source={backIcon} style={styles.backIcon} />
          </Touch>
        </View>
        <HeadPicture address={user.icon} size={100} style={styles.head} />
        <Text style={styles.line}>昵称:{shownName(user)}</Text>
        <Text style={styles.line}>手机号:{shownPhone(user)}</Text>
        <Touch
          disabled={this.isOneself}
          style={[styles.invite, this.isOneself && styles.inert]}
          onPress={this.invite}
        >
          <Text style={styles.inviteText}>邀请加入</Text>
        </Touch>
      </View>
    );
  }
}

/**
 * The head picture's `marginTop` of -50 is half its size of 100, so it sits across the lower edge
 * of the header. The invite button's height and its bottom padding grow by the same safe height,
 * which keeps 50 for the label: with 34 the button is 84 high.
 */
const styles = makeStyles(({ width, height }) => ({
  page: { flex: 1, alignItems: "center", backgroundColor: "white" },
  header: { width, height: 0.337 * height, overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
  veil: { position: "absolute", top: 0, left: 0, right: 0, bottom: 0, backgroundColor: "rgba(0,0,0,0.15)" },
  back: { position: "absolute", top: ScreenUtil.getTopHeight(), left: 0, padding: 14 },
  backIcon: { width: 20, height: 20 },
  head: { marginTop: -50, marginBottom: 20, borderWidth: 2, borderColor: "white" },
  line: { marginTop: 10, marginHorizontal: 15, fontSize: 16, color: colours.ink, textAlign: "center" },
  invite: {
    width,
    height: 50 + ScreenUtil.getTabbarSafeHeight(),
    marginTop: "auto",
    paddingBottom: ScreenUtil.getTabbarSafeHeight(),
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: colours.green,
  },
  inert: { backgroundColor: colours.greySoft },
  inviteText: { fontSize: 16, color: "white" },
}));
