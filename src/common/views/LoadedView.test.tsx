/*
 * Takes one record through a refusal, an answer without data and two overlapping loads, and checks
 * what the view shows at each stage.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { pass, show, tap } from "../../../test/kit";
import { Loaded } from "../Loaded";
import type { Answer } from "../Requests";
import { LoadedView } from "./LoadedView";

test("a record shows once it is there; one that failed can be asked for again, and only the latest answer counts", async () => {
  // Each load takes the next answer, with its delay in milliseconds. The second succeeds with
  // null, which leads to the retry just as the refusal does.
  const answers: [number, Answer<string | null>][] = [
    [100, { ok: false, desc: "繁忙" }],
    [100, { ok: true, data: null, reply: {} }],
    [500, { ok: true, data: "旧", reply: {} }],
    [100, { ok: true, data: "新", reply: {} }],
  ];
  const refused = jest.fn();
  const record = new Loaded(async () => {
    const [delay, answer] = answers.shift() ?? [0, { ok: false, desc: "" }];
    await new Promise(done => setTimeout(done, delay));
    return answer;
  }, refused);
  record.load();
  show(<LoadedView of={record}>{text => <Text>{text}</Text>}</LoadedView>);
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  await pass(100);
  expect(refused).toHaveBeenCalledTimes(1);
  await tap(/点击屏幕重试/);
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  await pass(100);
  await tap(/点击屏幕重试/);
  // The tap before it began the load of 500 ms. This one answers after 100, so the older answer
  // arrives last and must not replace the newer.
  act(() => void record.load());
  await pass(1000);
  expect(screen.getByText("新")).toBeTruthy();
});
