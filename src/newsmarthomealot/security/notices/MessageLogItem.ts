/** An entry of the user's message log. */
export interface MessageLogItem {
  messageId: string;
  detail?: string;
  /** The kind of message. */
  templateFlag?: string;
  /** 1 once it has been read. */
  readStatus?: number | string | null;
  /** Of an invitation: 0 open, 1 accepted, 2 refused; nothing once it was withdrawn. */
  state?: number | string | null;
  /** The family group that invites. */
  groupId?: string;
}

export const isRead = ({ readStatus }: MessageLogItem): boolean => Number(readStatus) === 1;

export const isInvitation = ({ templateFlag }: MessageLogItem): boolean => templateFlag === "MsgFamily_001";

export const isAccepted = ({ state }: MessageLogItem): boolean => String(state) === "1";
