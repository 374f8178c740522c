/*
 * Defines the messages that the smart home sends to the phone. Each push first makes its change in
 * the estate, if it has one, and then returns the message, so an app that asks the servers on
 * receiving it finds the new state there.
 */
import type { SmartHomePushMessage } from "../../../../src/host/SmartHomePushMessage";
import { raiseAlarm } from "../../../estate/home/alarms";
import { answerInvitation, invite } from "../../../estate/home/families";
import { people } from "../../../estate/home/people";
import { type SmartHome, userOf } from "../../../estate/home/SmartHome";
import type { Push } from "../../Area";
import { lockOf } from "../locks/lockOf";

/**
 * The description goes into the alarm record and the flag into the message, so one alarm can be
 * marked as a password request as well.
 */
const alarm = (title: string, groupId: string, deviceId: string, flag?: string, desc?: string): Push => ({
  title,
  happen({ home }) {
    raiseAlarm(home, groupId, deviceId, desc);
    return { aiotMT: "MsgAlarm_001", groupId, deviceId, flag };
  },
});

/** What an owner hears of a new member. */
export const hasJoined = (home: SmartHome, groupName: string, userId: string): SmartHomePushMessage => ({
  aiotMT: "MsgFamily_002",
  userId,
  aps: { alert: `${userOf(home, userId).username}已加入组${groupName}` },
});

/** Somebody asks for a password on the keypad of the Wi-Fi lock, which wakes it. */
const visitor = ({ title, happen }: Push): Push => ({
  title,
  happen(estate) {
    // The lock is woken before the message is made, and an estate without this lock still sends
    // it.
    lockOf(estate, "wifi-lock")?.wake();
    return happen(estate);
  },
});

/** What the home and its devices tell. */
export const pushes = {
  alarm: alarm("烟雾报警", "group-home", "smoke"),
  alarmElsewhere: alarm("爸妈家燃气报警", "group-parents", "parents-gas"),
  lockAlarm: visitor(
    alarm("门锁报警，申请临时密码", "group-home", "wifi-lock", "GeneratePW", "访客申请临时密码"),
  ),
  lockRequest: visitor({
    title: "门锁申请临时密码",
    // Unlike lockAlarm, this one raises no alarm and leaves no record of one.
    happen: () => ({ aiotMT: "GeneratePW", deviceId: "wifi-lock" }),
  }),
  invitation: {
    title: "邻居邀请加入家庭组",
    // What invite returns is the id by which the app then asks for the notice.
    happen: ({ home }) => ({ aiotMT: "MsgFamily_001", inviteId: invite(home, people.resident.userId) }),
  },
  /** Whoever was invited last accepts. */
  joined: {
    title: "成员已加入",
    happen({ home }) {
      const [{ groupId, groupName, invited }] = home.groups;
      // When nobody is invited, the partner stands in and no invitation is answered, so the
      // message goes out without a change in the group.
      const { userId } = invited.at(-1) ?? people.partner;
      if (invited.length > 0) answerInvitation(home, groupId, userId, true);
      return hasJoined(home, groupName, userId);
    },
  },
  freeze: {
    title: "智能家居被冻结",
    happen({ home }) {
      // Marks the resident alone; findMapRelation then reports isForbid as 1 for them.
      for (const user of home.users) if (user.userId === people.resident.userId) user.frozen = true;
      return { aiotMT: "MsgForbid_001" };
    },
  },
  rating: { title: "满意度评价", happen: () => ({ aiotMT: "MsgCustomerFeedback_001" }) },
} satisfies Record<string, Push>;
