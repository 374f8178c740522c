/*
 * Checks by tables of inputs and results how a report becomes points and how a map ends up with
 * one robot.
 */
import { pointsOf, withOneRobot } from "./mapPoints";

test.each([
  ["map:a,1,2,0;b,1,3,0;c,1,4,3;d,2,4,0", ["1,2,0", "1,3,0", "1,4,3", "2,4,0"]],
  ["map:a,1,2,0;b,1,3,0;c,1,4,3", []],
  ["map:a,1,2,0;b;c,;d,2,4,0:e,9,9,0", ["1,2,0", "2,4,0"]],
  ["", []],
])("the report %j", (report, points) => {
  expect(pointsOf(report)).toEqual(points);
});

// The last robot stays; without one the last point becomes it.
test.each([
  [
    ["1,2,3", "1,3,2", "1,4,3"],
    ["1,2,1", "1,3,2", "1,4,3"],
  ],
  [
    ["1,2,3", "1,3,1"],
    ["1,2,3", "1,3,1"],
  ],
  [
    ["1,2,1", "1,3,2"],
    ["1,2,1", "1,3,3"],
  ],
  [[], []],
])("%j has one robot", (points, result) => {
  expect(withOneRobot(points)).toEqual(result);
});
