/*
 * Deletes an automation through the service in a simulated home, then checks both the answer and
 * the group's remaining scenes.
 */
import { simulate } from "../../../test/kit";
import { SceneService } from "./SceneService";

test("an automation is deleted for its whole group", async () => {
  const { estate } = simulate();
  const [{ groupId, scenes }] = estate.home.groups;
  const [{ automaticId }] = scenes;
  const deletion = new SceneService().deleteLinkage({
    userId: "aiot-1001",
    familyGroup: groupId,
    automaticId,
  });
  // The deletion is awaited only after the clock has moved on.
  await jest.advanceTimersByTimeAsync(1000);
  expect(await deletion).toMatchObject({ ok: true });
  expect(estate.home.groups[0].scenes.map(scene => scene.automaticId)).not.toContain(automaticId);
});
