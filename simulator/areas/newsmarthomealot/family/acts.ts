import { people } from "../../../estate/home/people";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { hasJoined } from "../home/pushes";
import { inHome } from "../inHome";

const SERVICE = "/tessel-permission-management/app";

export const acts: Record<string, Act> = {
  /** The latest, whoever was invited. The owner of the home is told. */
  "accepts an invitation"({ estate, servers, host }, which) {
    const open = estate.home.notices.filter(({ state }) => state === 0);
    const { userId, groupId = "" } = chosen(open, which);
    servers.ask(`${SERVICE}/isAgreeJoinGroup`, { userId, groupId, isAgree: 0 });
    const group = estate.home.groups.find(one => one.groupId === groupId);
    if (group?.members[0].userId === people.resident.userId)
      host.push(hasJoined(estate.home, group.groupName, userId));
  },
  /** The host tells the screens when it is the one that they show. */
  "deletes a home"(phone, which) {
    const { record, asked } = inHome(phone.estate, group => [group], which);
    const [first] = phone.estate.home.groups;
    const shown = phone.storage.values.get("currentHomeGroupId") ?? JSON.stringify(first.groupId);
    phone.servers.ask(`${SERVICE}/delGroup`, { userId: asked.userId, groupId: record.groupId });
    if (shown === JSON.stringify(record.groupId)) phone.emit("familyChange");
  },
};
