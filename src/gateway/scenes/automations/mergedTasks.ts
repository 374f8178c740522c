import { shared } from "../../../common/shared";
import type { FeebiTask, FeebiTaskMirror } from "./FeebiTask";

/**
 * What residents see as their automations: first those that only the server knows, then the gateway's, each with what the
 * server adds. One of the gateway without a record at the server isn't shown.
 */
export function mergedTasks(tasks: readonly FeebiTask[], mirrors: readonly FeebiTaskMirror[]): FeebiTask[] {
  const unborn = mirrors
    .filter(({ taskId }) => !taskId)
    .map(mirror => ({ ...mirror, taskName: mirror.name, tId: mirror.id }));
  const running = tasks.flatMap(task => {
    const mirror = task.taskName && mirrors.find(({ taskId }) => taskId === task.taskName);
    if (!mirror) return [];
    const { id: tId, deviceName, zoneType, sceneName, deviceType, status } = mirror;
    const taskId = task.taskId ?? task.taskID;
    return [{ ...task, taskId, tId, deviceName, zoneType, sceneName, deviceType, status }];
  });
  return [...unborn, ...running].map(shared<FeebiTask>);
}
