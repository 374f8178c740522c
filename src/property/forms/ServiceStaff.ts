/** Somebody who works for the property office. */
export interface ServiceStaff {
  userId?: string | number;
  userName?: string;
  /** What they do. */
  positionName?: string;
}
