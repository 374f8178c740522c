/** What the SDK of the alarm gateways can be asked for. The spellings are its own, and no name has the code "11". */
export const SHRequestCode = {
  INIT_SDK: "1",
  START_BIND: "2",
  CHANGE_GATEWAY_NAME: "3",
  DELTE_GATEWAY: "4",
  GET_GATEWAY_LIST: "5",
  SET_ALARM_STATUS: "6",
  SET_ALARM_TIME: "7",
  ADD_TERMINAL: "8",
  CONNECT_TERMINAL: "9",
  DISCONNECT_TERMINAL: "10",
  CONTROL_TERMINAL: "20",
  DELETE_TERMINAL: "12",
  GET_TERMINAL_BY_GATEWAY_ID: "13",
  CHANGE_TERMINAL_NAME: "14",
  CANCEL_BIND: "15",
  GET_LINKPAGE_TERMINALS: "16",
  ADD_LINKPAGE_TERMINAL: "17",
  DELETE_LINKPAGE_TERMINAL: "18",
  PAIR_TERMINAL: "19",
} as const;
export type SHRequestCode = (typeof SHRequestCode)[keyof typeof SHRequestCode];
