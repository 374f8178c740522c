/** What the host's module of the wired door bells can be asked. */
export const DoorbellRequestCode = {
  GET_ACCOUNT: "100",
  LOGIN_ACCOUNT: "101",
  /** Searches the local network and lists the bells found. */
  GET_LAN_LIST: "102",
  GET_DOORBELL_PWD: "103",
  /** Gives a found bell a new password and takes it into the SDK. */
  ADD_DOORBELL: "104",
  GET_DOORBELL_LIST: "105",
  MODIFY_DOORBELL_NAME: "106",
  SET_DOORBELL_VOLUME: "107",
  /** Reads a bell's state, its volume included. */
  GET_MULTIPLE_DEVICE_STATUS: "108",
  /** Lists the bells again. */
  REFRESH_DOORBELL_LIST: "109",
  /** Registers an added bell with the server of the gateway smart home. */
  ADD_DEVICE_TO_SERVER: "110",
  GET_ONLINE_STATE: "111",
  /** Has this phone no longer listen for a bell's calls and alarms. Nothing answers. */
  DELETE_ALARM_CALL_LISTEN: "112",
} as const;
