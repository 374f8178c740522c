/** The operations of the camera SDK, for `CatEyeXMManager` and `CameraXMManager` alike. */
export const XMRequestCode = {
  REQUEST_XMACCOUNT: "0",
  LOGININ_XMACCOUNT: "1",
  GET_DEVLIST: "2",
  LOGININ_XMDEVICE: "3",
  /** Brings a camera in pairing mode onto the phone's Wi-Fi. Answers once one has joined, which takes its time. */
  ADD_XMDEVICE: "4",
  UPDATE_DEVICENAME: "5",
  UPDATE_DEVICEPASSWORD: "6",
  DELETE_XMDEVICE: "7",
  /** This one and the next call the serial `deviceSN`; elsewhere it is `sn`. */
  ADDITIONAL_CONFIGURE: "8",
  GET_ADDITIONAL_CONFIGURE: "9",
  VALIDATE_DEVICE_LOGIN: "10",
  GET_STORAGE_CONFIG: "11",
  CHANGE_RECORD_STYLE: "12",
  FORMAT_STORAGE: "13",
  GET_LIGHT_STATE: "14",
  SET_LIGHT_STATE: "15",
} as const;

export type XMRequestId = (typeof XMRequestCode)[keyof typeof XMRequestCode];
