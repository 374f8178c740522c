import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, pull, reachEnd, tap, tapOnHost, toasts, type } from "../../../test/kit";

const shows = (text: string | RegExp) => screen.queryByText(text) !== null;
const texts = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }) => [props.children].flat().join(""));

test("x", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair" });
  await pass(1000);
  screen.debug();
});
