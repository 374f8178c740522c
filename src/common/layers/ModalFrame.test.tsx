/*
 * Lets a simulated iPhone's album block a `ModalFrame`, then checks that its repeated opening
 * succeeds.
 */
import { Text } from "react-native";
import { closeWindows, openAlbum } from "../../../simulator/phone/reactNative/oneWindow";
import { pass, show, shows } from "../../../test/kit";
import { ModalFrame } from "./ModalFrame";

test("a dialog that comes while an iPhone's album is open is there once that has closed", async () => {
  const dialog = (visible: boolean) => (
    <ModalFrame visible={visible}>
      <Text>燃气报警</Text>
    </ModalFrame>
  );
  const { view } = show(dialog(false), { phone: { os: "ios" } });
  openAlbum();
  view.rerender(dialog(true));
  await pass(5000);
  expect(shows("燃气报警")).toBe(false);
  closeWindows();
  // A new try comes every 1500 ms, so at least one falls into this span.
  await pass(2000);
  expect(shows("燃气报警")).toBe(true);
});
