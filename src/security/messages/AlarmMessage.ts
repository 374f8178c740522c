/** An alarm that a gateway has raised, as the server tells the resident of it. */
export interface AlarmMessage {
  id: string | number;
  title: string;
  content: string;
  /** Milliseconds since 1970. */
  createTime: number;
  /** "0" unread, "1" read. */
  isView: string;
  /** "1" once the resident has deleted it. */
  isDelete?: string;
}
