import type { Member, SmartHomeUser } from "./SmartHome";

/** The resident whose phone is simulated, and the people around them. */
export const people = {
  resident: { userId: "aiot-1001", hostUserId: "user-1001", username: "林晓", mobile: "13800001001" },
  partner: { userId: "aiot-1002", hostUserId: "user-1002", username: "陈默", mobile: "13800001002" },
  father: { userId: "aiot-1003", hostUserId: "user-1003", username: "林建国", mobile: "13800001003" },
  neighbour: { userId: "aiot-1004", hostUserId: "user-1004", username: "周敏", mobile: "13912345678" },
  /** Never chose a name. */
  newcomer: {
    userId: "aiot-1005",
    hostUserId: "user-1005",
    username: "13700001005",
    mobile: "13700001005",
  },
} satisfies Record<string, SmartHomeUser>;

export const ownerOf = ({ userId }: Pick<SmartHomeUser, "userId">): Member => ({
  userId,
  identity: 0,
  allowAddDevice: 0,
  allowAddAutomate: 0,
  withheld: [],
});

/** May use everything, and add nothing unless the rights say so. */
export const memberOf = (user: Pick<SmartHomeUser, "userId">, rights: Partial<Member> = {}): Member => ({
  ...ownerOf(user),
  identity: 1,
  allowAddDevice: 1,
  allowAddAutomate: 1,
  ...rights,
});

/** The resident's id towards the community's services. */
export const RESIDENT = "xid-1001";

/** The id of 锦绣花园, and the code of the resident's house there. */
export const COMMUNITY = "unit-7";
export const ROOM = "room-3-1201";

/** What the labels of gateways say. */
export const gatewaySigns = {
  free: "GW3F90A7",
  own: "GW20F7B3",
  ownBalcony: "GW20F7B4",
  studio: "GW52C9E6",
  parents: "GW7710E2",
  neighbour: "GW8C21D4",
};
