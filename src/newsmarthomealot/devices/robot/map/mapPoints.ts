// A robot's map is a list of points, each a text of x, y and kind: "40,52,1".

/** Where the robot itself is. One point of a map has this kind. */
export const ROBOT = "3";
const CLEANED = "1";

const kindOf = (point: string): string => point.slice(point.lastIndexOf(",") + 1);
const withKind = (point: string, kind: string): string => point.slice(0, point.lastIndexOf(",") + 1) + kind;

/** The points that one report adds. Reports of three points or fewer don't count. */
export function pointsOf(report: string): string[] {
  const segments = (String(report).split(":")[1] ?? "").split(";");
  if (segments.length <= 3) return [];
  return segments.map(segment => segment.split(",").slice(1).join(",")).filter(point => point !== "");
}

/** Leaves the robot at its last place alone, or puts it at the last point. */
export function withOneRobot(points: string[]): string[] {
  const kinds = points.map(kindOf);
  const last = kinds.lastIndexOf(ROBOT);
  const place = last < 0 ? points.length - 1 : last;
  return points.map((point, index) => {
    if (index === place) return withKind(point, ROBOT);
    return kinds[index] === ROBOT ? withKind(point, CLEANED) : point;
  });
}
