/** A pushed message of the smart home. Only `aiotMT`, its kind, is always there. */
export interface SmartHomePushMessage {
  aiotMT: string;
  /** There, with any value, when the message arrived without a tap on its notification. */
  unClick?: unknown;
  groupId?: string;
  deviceId?: string;
  flag?: string;
  inviteId?: string;
  userId?: string;
  aps?: { alert?: string };
}
