/*
 * Walks from the home to a lock brand's steps and back.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tapSlowly } from "../../../../test/kit";

test("from a door lock's guide a resident finds the steps for its brand, and the way back", async () => {
  open({ keyPage: "smartHome" });
  await pass(3000);
  await tapSlowly("添加", "智能安防", "智能门锁", "品牌门锁入网操作指南", "樱花智能门锁");
  // The s flag lets the dot cross line breaks, since step 4 and the tip stand on different lines.
  expect(screen.getByText(/步骤4.*温馨提示/s)).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText(/步骤4/)).toBeNull();
  expect(screen.getByText("青松沃德")).toBeTruthy();
});
