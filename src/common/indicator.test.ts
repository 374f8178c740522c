/*
 * Drives `indicate` and `toast` with fake timers and reads off the host's calls when each text is
 * told.
 */
import { callsOf, simulate, toasts } from "../../test/kit";
import { NetworkManager } from "../host/NetworkManager";
import { indicate, toast } from "./indicator";

test("toasts come in their order once nothing waits any more, and aren't held up for long", async () => {
  const phone = simulate();
  const ends = [indicate(NetworkManager), indicate(NetworkManager)];
  toast(NetworkManager, "删除成功");
  ends[0]();
  await jest.advanceTimersByTimeAsync(500);
  expect(callsOf(phone, "NetworkManager.logErrorMsg")).toEqual([]);
  ends[1]();
  // The indicator is gone, but the first toast still queues, so this one follows it.
  toast(NetworkManager, "设备不存在");
  await jest.advanceTimersByTimeAsync(0);
  expect(toasts(phone)).toEqual(["删除成功", "设备不存在"]);

  const end = indicate(NetworkManager);
  toast(NetworkManager, "操作失败");
  // The wait goes on; after 2000 ms the toast comes anyway.
  await jest.advanceTimersByTimeAsync(5000);
  expect(toasts(phone)).toEqual(["删除成功", "设备不存在", "操作失败"]);
  end();
});
