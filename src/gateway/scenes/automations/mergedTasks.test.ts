/*
 * Checks how `mergedTasks` joins the gateway's automations with the server's records, in one case
 * that holds every kind of mismatch at once.
 */
import { mergedTasks } from "./mergedTasks";

test("all automations of the gateway are listed, with what the first of their records adds, behind those it doesn't know", () => {
  const tasks = [
    { taskName: "回家", taskID: 4 },
    { taskName: "没有记录", taskId: 5 },
    { taskName: "刚建好", taskId: 7 },
    { taskName: "", taskId: 9 },
  ];
  // A record's `taskId` is the automation's name, and that ties the two together: records 1 and 2
  // both fit "回家", and the first gives status 0.
  const record = { name: "回家", taskId: "回家", srcType: 2 } as const;
  const mirrors = [
    { ...record, id: 1, status: 0, deviceType: 10 },
    { ...record, id: 2, status: 1 },
    { ...record, id: 3, name: "已删除", taskId: "已删除" },
    { id: 6, name: "还没有建", taskId: "", srcType: 2 as const },
    // The server hasn't heard yet that it was made.
    { id: 8, name: "刚建好", srcType: 2 as const, status: 0 },
  ];
  // Record 3 has a `taskId` and record 8 a name that the gateway holds, so neither becomes a row
  // of its own.
  expect(mergedTasks(tasks, mirrors)).toEqual([
    expect.objectContaining({ taskName: "还没有建", tId: 6, taskId: "" }),
    expect.objectContaining({ taskName: "回家", tId: 1, taskId: 4, status: 0, deviceType: 10 }),
    expect.objectContaining({ taskName: "没有记录", taskId: 5, status: 1 }),
    expect.objectContaining({ taskName: "刚建好", taskId: 7, status: 1 }),
  ]);
});
