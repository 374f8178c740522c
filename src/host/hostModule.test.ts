/*
 * Calls an operation of an unregistered host module and expects an alert with the message's
 * `desc`.
 */
import { openAlerts } from "../../test/phoneAlert";
import { hostModule } from "./hostModule";

test("a host without a toast still lets residents read a refusal", () => {
  const host = hostModule<{ logErrorMsg(message: { desc: string }): void }>("OlderHost");
  host.logErrorMsg({ desc: "账单已缴清" });
  expect(openAlerts).toMatchObject([{ text: "账单已缴清" }]);
});
