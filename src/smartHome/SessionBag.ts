/** What camera and gateway screens hand one another outside their parameters. It ends with the script. */
export const SessionBag: {
  /** The room code of the house that the gateway's home shows. */
  houseId?: string;
  /** The Wi-Fi password that was typed last while a camera was added. It is kept nowhere else. */
  password?: string;
  /** "1" once a camera has another name or is gone: the gateway's home loads its list anew. */
  needRefreshCameraList?: string;
} = {};
