/*
 * Answers requests to list, open and delete the logged runs of one group. Each goes through
 * `entriesFor`, which checks membership and picks that group's entries from the log that all
 * groups share, so a run of another group counts as missing. Entries are told apart by identity,
 * and a deletion puts a filtered array in place of the log.
 */
import { membership } from "../../../estate/home/SmartHome";
import { contentOf } from "../../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { LoggedRun } from "./running/Automating";

/** What automations did, and why. */
export const runLog: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/queryAutoRecordList", ({ userId, familyGroup, automaticIds, pageNumber, pageSize }) => {
    const ids: string[] = automaticIds;
    // An empty `automaticIds` means no filter. Triggers and outputs are left out here;
    // `autoSnapshotDetail` gives the whole entry.
    const entries = entriesFor(userId, familyGroup)
      .filter(({ automaticId }) => ids.length === 0 || ids.includes(automaticId))
      .map(({ groupId: _, triggerDetails: _triggers, outputDetails: _outputs, ...entry }) => entry);
    return contentOf(entries, pageNumber, pageSize);
  });

  post("/autoSnapshotDetail", ({ userId, familyGroup, snapshotTaskId }) =>
    entryFor(userId, familyGroup, snapshotTaskId),
  );

  post("/delOneAutoRecord", ({ userId, familyGroup, snapshotTaskId }) => {
    const deleted = entryFor(userId, familyGroup, snapshotTaskId);
    state().automating.log = state().automating.log.filter(entry => entry !== deleted);
  });

  post("/delAutoRecord", ({ userId, familyGroup }) => {
    const deleted = entriesFor(userId, familyGroup);
    // Entries of other groups stay, as only those found for this one are dropped.
    state().automating.log = state().automating.log.filter(entry => !deleted.includes(entry));
  });

  const entriesFor = (userId: string, familyGroup: string): LoggedRun[] => {
    const { groupId } = membership(state().home, userId, familyGroup).group;
    return state().automating.log.filter(entry => entry.groupId === groupId);
  };

  const entryFor = (userId: string, familyGroup: string, snapshotTaskId: string): LoggedRun => {
    const entry = entriesFor(userId, familyGroup).find(known => known.snapshotTaskId === snapshotTaskId);
    if (!entry) throw new Refusal("404", "日志不存在");
    return entry;
  };
};
