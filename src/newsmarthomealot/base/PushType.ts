import type { SmartHomePushMessage } from "../../host/SmartHomePushMessage";

/** What a pushed message of the smart home is about; also the view that the overlay shows for it. */
export class PushType {
  static readonly Alarm = "Alarm";
  static readonly Freeze = "Freeze";
  static readonly Invite = "Invite";
  static readonly Accept = "Accept";
  static readonly Evaluate = "Evaluate";
  static readonly InviteSuccess = "InviteSuccess";
}

/** What the resident chose in the pushed-message overlay: the `params` of the event `kNotify_localPush`. */
export interface LocalPushParams {
  type: string;
  noti?: SmartHomePushMessage;
  groupId?: string;
  deviceId?: string;
  invitedName?: string;
  invitedId?: string;
  /** The rest of the text, which names the home that they joined. */
  invitedTo?: string;
  /** Stars given, 1 or 2. */
  score?: number;
  isAgree?: boolean;
}

declare module "../../host/events" {
  interface AppEvents {
    kNotify_localPush: { params: LocalPushParams };
  }
}
