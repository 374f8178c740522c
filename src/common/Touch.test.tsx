/*
 * Checks when `Touch` drops a press as the second of two quick taps, using rows that move up as
 * they are pressed and keys that stay in place.
 */
import { useState } from "react";
import { Text } from "react-native";
import { pass, show, tap } from "../../test/kit";
import { Touch } from "./Touch";

const pressed: string[] = [];
beforeEach(() => pressed.splice(0));

/** Each press of a row takes it away, so that the next one lies there. The keys stay, and count. */
function Rows() {
  const [rows, setRows] = useState(["甲", "乙", "丙"]);
  const [count, setCount] = useState(0);
  const press = (name: string) => {
    pressed.push(name);
    setCount(count + 1);
    setRows(rows.filter(row => row !== name));
  };
  // The name as key ties each `Touch` to its row. With the position as key, the next row would
  // inherit the pressed one's identity, and its stray tap would count.
  return [...rows, "1", "4"].map(name => (
    <Touch key={name} accessibilityLabel={name} onPress={() => press(name)}>
      <Text>{count}</Text>
    </Touch>
  ));
}

test("quick taps don't reach what has moved under the finger; a pause, another spot or none make it a new one", async () => {
  show(<Rows />);
  const spot = { pageX: 100, pageY: 300 };
  await tap("甲", undefined, spot);
  await pass(300);
  await tap("乙", undefined, { pageX: 104, pageY: 293 });
  await pass(300);
  // Dropped although 600 ms have passed since the first press: the stray tap at 300 ms restarted
  // the wait.
  await tap("乙", undefined, spot);
  expect(pressed).toEqual(["甲"]);
  await pass(400);
  await tap("乙", undefined, spot);
  // Without a spot the distance is NaN, never below the limit, so this press counts at once.
  await tap("丙");
  expect(pressed).toEqual(["甲", "乙", "丙"]);
});

test("the keys of a keypad take every tap", async () => {
  show(<Rows />);
  const [upper, lower] = [300, 350].map(pageY => ({ pageX: 100, pageY }));
  // The keys lie 50 points apart, beyond the 20 that count as one spot, and a repeated key is the
  // same thing as before.
  for (const key of "11441") await tap(key, undefined, key === "1" ? upper : lower);
  expect(pressed.join("")).toBe("11441");
});
