/*
 * Checks on a simulated phone that the modal shows its picture first and then a player, that a
 * finished play leads to the stored copy, and that the back key closes it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, pass, pressBackKey, show } from "../../../../../test/kit";
import { SceneIntroVideoModal } from "./SceneIntroVideoModal";

const player = () => screen.UNSAFE_queryByType("video" as never);

test.each(["ios", "android"] as const)(
  "a video follows its picture, aloud, and the next time plays from the phone (%s)",
  async os => {
    const phone = show(<SceneIntroVideoModal />, { phone: { os } });
    phone.answer("SmartSceneShowV29_480.mov", { text: "a video", times: 2 });
    // 900 ms stay below the modal's timer of 1000, so no player exists yet; the next 300 go past
    // it.
    await pass(900);
    expect(player()).toBeNull();
    await pass(300);
    expect(player()?.props.muted).toBe(false);
    fireEvent(player() as never, "loadedData");
    expect(callsOf(phone, "AIoTManager.openTheSpeaker")).toHaveLength(os === "ios" ? 1 : 0);

    const copy = JSON.parse(phone.storage.values.get("aiotVideo_sceneGuide") ?? "null");
    expect(player()?.props.src).not.toBe(copy);
    // The first play runs from another address; once it has ended, the player moves to the copy
    // whose address was read from storage.
    fireEvent(player() as never, "ended", { currentTarget: { play: () => Promise.resolve() } });
    await pass(20);
    expect(player()?.props.src).toBe(copy);
  },
);

test("the back key closes it and tells the screen beneath", async () => {
  const closed = jest.fn();
  show(<SceneIntroVideoModal closeVideoModal={closed} />);
  await pressBackKey();
  expect(closed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("立即尝试")).toBeNull();
});
