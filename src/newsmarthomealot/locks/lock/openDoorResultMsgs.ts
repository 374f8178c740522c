import { LOOK_AT_DOOR } from "../../../common/refusals";

/** What the resident reads once a lock, told to open from afar, has answered. */
export const openDoorResultMsgs = {
  opened: "开锁成功",
  noAnswer: "门锁未响应，请重新尝试",
  commandLost: LOOK_AT_DOOR,
  wrongPassword: "密码不正确，或门锁未响应, 请重新尝试",
  offline: "设备已离线，请联系管理员",
  notAwake: "设备未激活，请轻触门锁以激活门锁",
} as const;
