import { shared } from "../../../common/shared";
import type { FeebiTask, FeebiTaskMirror } from "./FeebiTask";

/**
 * What residents see as their automations: first those that only the server knows, then all that the gateway has, each
 * with what its record adds. One without a record counts as on: nobody may overlook what runs in their home. One
 * without a name can be neither opened nor deleted, and is left out.
 */
export function mergedTasks(tasks: readonly FeebiTask[], mirrors: readonly FeebiTaskMirror[]): FeebiTask[] {
  const held = new Set(tasks.map(({ taskName }) => taskName));
  const unborn = mirrors
    .filter(({ taskId, name }) => name && !taskId && !held.has(name))
    .map(mirror => ({ ...mirror, taskName: mirror.name, tId: mirror.id }));
  const named = tasks.filter(({ taskName }) => taskName);
  const running = named.map(task => {
    const record = mirrors.find(({ taskId }) => taskId === task.taskName);
    const { id: tId, zoneType, deviceType, status = 1 }: Partial<FeebiTaskMirror> = record ?? {};
    return { ...task, taskId: task.taskId ?? task.taskID, tId, zoneType, deviceType, status };
  });
  return [...unborn, ...running].map(shared<FeebiTask>);
}
