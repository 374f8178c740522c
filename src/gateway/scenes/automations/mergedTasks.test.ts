import { mergedTasks } from "./mergedTasks";

test("automations of the gateway take on what the first of their records adds, behind those it doesn't know", () => {
  const tasks = [
    { taskName: "回家", taskID: 4 },
    { taskName: "没有记录", taskId: 5 },
  ];
  const record = { name: "回家", taskId: "回家", srcType: 2 } as const;
  const mirrors = [
    { ...record, id: 1, status: 1, deviceName: "门锁" },
    { ...record, id: 2, status: 0 },
    { ...record, id: 3, name: "已删除", taskId: "已删除" },
    { id: 6, name: "还没有建", taskId: "", srcType: 2 as const },
  ];
  expect(mergedTasks(tasks, mirrors)).toEqual([
    expect.objectContaining({ taskName: "还没有建", tId: 6, taskId: "" }),
    expect.objectContaining({ taskName: "回家", tId: 1, taskId: 4, status: 1, deviceName: "门锁" }),
  ]);
});
