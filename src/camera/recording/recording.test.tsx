/*
 * Opens the recording settings against a simulated camera, works them as a resident would and
 * compares the screen with what the camera holds. One test follows a choice, the switch and a
 * slider up to saving; the other starts with a camera that can't be asked and tries again.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { CameraSdk } from "../../../simulator/areas/camera/CameraSdk";
import { open, pass, tap, toasts } from "../../../test/kit";
import { sliderScales } from "../rows/sliderScales";

type Recording = CameraSdk["cameras"][number]["recording"];

/**
 * `told` overwrites single settings of the simulated camera after the screen was opened but before
 * any time is let pass, so that the load brings them.
 */
async function atRecording(told: Partial<Recording> = {}, sn = "c5d20a17") {
  const phone = open({ route: "XMAdditionalConfigure", params: { sn } });
  const camera = phone.estate.cameras.find(sn)!;
  Object.assign(camera.recording, told);
  await pass(2000);
  return { phone, camera };
}

test("a choice waits for 确定, and the camera for 完成", async () => {
  // Two of these are values the screen doesn't take as they are: fps "20" is above 13 and becomes
  // 11, and quality "7" gives the index -1, so the fallback "好" is shown.
  const { phone, camera } = await atRecording({ fps: "20", quality: "7", record: "1" });
  for (const shown of ["移动侦测录像", "1080P", "好", "11帧", "60分钟", "5秒"]) screen.getByText(shown);

  await tap("分辨率");
  await tap("720P");
  await tap("取消");
  expect(screen.queryByText("720P")).toBeNull();
  // The sheet has kept "720P" from the tap before, so "确定" alone takes it now.
  await tap("分辨率");
  await tap("确定");
  screen.getByText("720P");
  await tap("录像音频");
  fireEvent(screen.getByLabelText("录像段"), "accessibilityAction", {
    nativeEvent: { actionName: "increment" },
  });
  // The changes are on the screen only; the camera still has its old values.
  expect(camera.recording).toMatchObject({ resolution: "1080P", audioEnable: "1" });

  await tap("完成");
  await pass(1000);
  // 60 minutes stand at (60 - 5) / 115, and one step adds a tenth of the slider. Going through
  // `valueAt` gives the same rounding as on the screen.
  const recordTime = String(sliderScales[4].valueAt(55 / 115 + 0.1));
  // What the screen made of odd values is saved too: quality "7" has become "4", and fps "20" has
  // become "11".
  expect(camera.recording).toEqual({
    ...{ resolution: "720P", quality: "4", fps: "11", record: "1" },
    ...{ recordTime, preRecord: "5", audioEnable: "0" },
  });
  expect(toasts(phone)).toEqual(["设置成功"]);
});

test("a camera that can't be asked shows no values and keeps its own", async () => {
  const { phone, camera } = await atRecording({ resolution: "720P" }, "c5d20a19");
  const recording = { ...camera.recording };
  expect(toasts(phone)).toEqual(["设备不在线"]);
  // From here on the camera can answer, so only the screen's own check for empty values keeps "完成"
  // from writing.
  camera.reach = "prompt";
  await tap("完成");
  await pass(1000);
  expect(camera.recording).toEqual(recording);
  expect(screen.queryByText("分辨率")).toBeNull();
  await tap("重试");
  await pass(1000);
  screen.getByText("720P");
  expect(screen.queryByText("重试")).toBeNull();
});
