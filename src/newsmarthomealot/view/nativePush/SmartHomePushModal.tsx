/*
 * Turns a pushed message into one of five dialogs in a single modal frame, or, for an alarm, into
 * an event for the home. `_changeModalContent` picks the case by `aiotMT`, `show` publishes kind,
 * invitation and visibility together, and the observer redraws. Choices leave through `choose`,
 * which hides first and then emits the event. All dialogs share one set of fields, so a newer
 * message replaces what is open, and asynchronous steps must hold on to the values they started
 * with.
 */
import { makeObservable, observable, observableRef, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { get } from "../../../common/Requests";
import { AIoTManager } from "../../../host/AIoTManager";
import { events } from "../../../host/events";
import type { SmartHomePushMessage } from "../../../host/SmartHomePushMessage";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { whileLoggedIn } from "../../../smartHome/FB";
import type { InviteRecord } from "../../../smartHome/records";
import { type LocalPushParams, PushType } from "../../base/PushType";
import { ratingReminder } from "../../base/ratingReminder";
import { toast } from "../../base/toasts";
import { InvitationCard } from "../../components/InvitationCard";
import { JoinedCard } from "../../components/JoinedCard";
import { HomeController } from "../../home/HomeController";
import { FreezeDialog } from "./FreezeDialog";
import { JoinedBanner } from "./JoinedBanner";
import { RatingSheet } from "./RatingSheet";
import { RatingStore } from "./RatingStore";
import { kServiceHotline } from "./serviceHotline";

const JOINED = "已加入组";

/**
 * Shows pushed messages of the smart home over every screen. It answers invitations and sends ratings itself; for the
 * rest it tells the home what the resident chose (`kNotify_localPush`) and never opens a screen.
 */
export class SmartHomePushModal extends Component {
  modalVisible = false;
  modalType = "";
  /**
   * The last message taken in, alarms included; `tellHome` sends it along as `noti`.
   */
  notification: SmartHomePushMessage = { aiotMT: "" };
  invitation: InviteRecord = { groupId: "", groupName: "", username: "" };
  /**
   * This and the next two aren't observable, so they must be set before `joined` and `show` cause
   * the redraw that reads them.
   */
  invitedName = "";
  invitedId = "";
  /** The rest of the text, which names the home that they joined. */
  invitedTo = "";
  /** Counts the members who joined, so that each gets a banner that slides in. */
  private joined = 0;

  /**
   * One store serves every rating, which is why it is restarted before a sheet opens and after it
   * closes.
   */
  private readonly rating = new RatingStore(toast);
  private readonly viewHomeCL = new HomeController();

  constructor(props: object) {
    super(props);
    // The type argument allows the private `joined` to be named. `invitation` is watched by
    // reference, so replace the record; a change inside it would redraw nothing.
    makeObservable<this, "joined">(this, {
      modalVisible: observable,
      modalType: observable,
      invitation: observableRef,
      joined: observable,
    });
  }

  /** Takes a message in. Alarms show nothing here and leave an open dialog alone. */
  _changeModalContent(message: SmartHomePushMessage): void {
    // Has to come before the cases, because an alarm calls `tellHome` at once and that reads this
    // field.
    this.notification = message;
    switch (String(message.aiotMT)) {
      case "MsgAlarm_001":
        this.tellHome({ type: PushType.Alarm, deviceId: message.deviceId, groupId: message.groupId });
        break;
      case "MsgForbid_001":
        this.show(PushType.Freeze);
        break;
      case "MsgFamily_001":
        this.fetchInvitation(message.inviteId ?? "");
        break;
      case "MsgFamily_002":
        // "小明已加入组幸福家" gives the name "小明" and the rest "幸福家". A text without the marker becomes
        // the name as a whole and leaves the rest empty.
        [this.invitedName, this.invitedTo = ""] = String(message.aps?.alert ?? "").split(JOINED);
        this.invitedId = message.userId ?? "";
        runInAction(() => (this.joined += 1));
        this.show(PushType.Accept);
        break;
      case "MsgCustomerFeedback_001":
        // Clears the score and the thanks of an earlier rating, which the sheet would otherwise
        // open with.
        this.rating.restart();
        this.show(PushType.Evaluate);
        break;
    }
  }

  readonly _changeModalVisible = (visible: boolean): void => {
    runInAction(() => {
      this.modalVisible = visible;
    });
  };

  private readonly hide = (): void => this._changeModalVisible(false);

  /**
   * Kinds that need no invitation keep the current one by default. The single action makes
   * observers see the three changes at once, never a new kind with an old invitation.
   */
  private show(type: string, invitation = this.invitation): void {
    runInAction(() => {
      this.modalType = type;
      this.invitation = invitation;
      this.modalVisible = true;
    });
  }

  /** A frozen smart home stays closed, also for a resident who leaves the notice with the back key. */
  private readonly leaveWithBackKey = (): void => {
    // A rating must be cleared as well as hidden, and a freeze must reach the home; the other
    // kinds just close.
    if (this.modalType === PushType.Evaluate) this.endRating();
    else if (this.modalType === PushType.Freeze) this.choose({ type: PushType.Freeze });
    else this.hide();
  };

  private tellHome(params: LocalPushParams): void {
    events.emit("kNotify_localPush", { params: { noti: this.notification, ...params } });
  }

  /** Closes the overlay and leaves the rest to the home. */
  private choose(params: LocalPushParams): void {
    this.hide();
    this.tellHome(params);
  }

  private async fetchInvitation(inviteId: string): Promise<void> {
    const { getInviteNoticeByInviteId } = ServiceUrlTable.GRUOP_URL;
    const answer = await whileLoggedIn(get<InviteRecord | null>(getInviteNoticeByInviteId, { inviteId }));
    // An answer that is fine but holds no record counts as a failure too, though it has no reason
    // to show. The retry asks with the same id and may end here again.
    if (!answer.ok || !answer.data) {
      const retry = { text: "重试", onPress: () => void this.fetchInvitation(inviteId) };
      const message = answer.ok ? undefined : answer.desc;
      systemAlert({ title: "邀请加载失败", message, buttons: [{ text: "取消" }, retry] });
      return;
    }
    this.show(PushType.Invite, answer.data);
    // A home that has just opened is about to ask the same.
    events.emit("invitationShown", answer.data.groupId);
  }

  private readonly doInviteAction = async (agreed: boolean): Promise<void> => {
    // Kept from before the wait, since a push can replace `this.invitation` while the answer is on
    // its way.
    const { invitation } = this;
    this.hide();
    // The service takes "0" for agreeing and "1" for refusing. A refusal that arrives ends without
    // a further word.
    const hasArrived = await this.viewHomeCL.inviteUser(invitation.groupId, agreed ? "0" : "1");
    if (!hasArrived) toast("加入失败");
    else if (agreed) {
      // Another invitation may have arrived meanwhile.
      this.show(PushType.InviteSuccess, invitation);
      // The home learns of the joining right away, not only when the card is confirmed; that later
      // event carries no `isAgree`.
      this.tellHome({ type: PushType.InviteSuccess, isAgree: true });
    }
  };

  private readonly cancelRating = (): void => {
    // After a successful `commit` the reminder has already been ended, so only an unsent rating is
    // put off.
    if (!this.rating.hasCommit) ratingReminder.putOff();
    this.endRating();
  };

  private readonly endRating = (): void => {
    this.hide();
    this.rating.restart();
  };

  private readonly giveFeedback = (): void => {
    // Read first, because `endRating` resets the store: a score of 2 would otherwise reach the
    // home as 0.
    const { score } = this.rating;
    this.endRating();
    this.tellHome({ type: PushType.Evaluate, score });
  };

  /**
   * The class itself isn't an observer; the function inside `Observer` is what gets tracked,
   * including the fields that `renderContent` reads when called from it. Reads moved outside that
   * function would no longer cause a redraw.
   */
  override render() {
    return (
      <Observer>
        {() => (
          <ModalFrame
            visible={this.modalVisible}
            dim={this.modalType === PushType.Accept ? undefined : colours.shade}
            onBackKey={this.leaveWithBackKey}
            style={this.modalType === PushType.Evaluate ? { justifyContent: "flex-end" } : undefined}
          >
            {this.renderContent()}
          </ModalFrame>
        )}
      </Observer>
    );
  }

  /**
   * `hide` changes the visibility alone, so this goes on returning the last dialog's content until
   * the next `show`.
   */
  private renderContent(): ReactNode {
    const { invitation, invitedName, invitedId, invitedTo, hide } = this;
    switch (this.modalType) {
      case PushType.Freeze:
        return (
          <FreezeDialog
            onCancel={() => this.choose({ type: PushType.Freeze })}
            onCall={() => {
              // Calling differs from cancelling only by this step; both tell the home of the
              // freeze.
              AIoTManager.phoneCall(kServiceHotline.dialled);
              this.choose({ type: PushType.Freeze });
            }}
          />
        );
      case PushType.Invite:
        return (
          <InvitationCard agreeFirst invitation={invitation} onClose={hide} onAnswer={this.doInviteAction} />
        );
      case PushType.InviteSuccess:
        return (
          <JoinedCard
            groupName={invitation.groupName}
            onClose={hide}
            onSure={() => this.choose({ type: PushType.InviteSuccess })}
          />
        );
      case PushType.Accept:
        return (
          <JoinedBanner
            key={this.joined}
            name={invitedName}
            onOpen={() => this.choose({ type: PushType.Accept, invitedName, invitedId, invitedTo })}
            onDismiss={hide}
          />
        );
      case PushType.Evaluate:
        return (
          <RatingSheet rating={this.rating} onCancel={this.cancelRating} onFeedback={this.giveFeedback} />
        );
      default:
        return null;
    }
  }
}
