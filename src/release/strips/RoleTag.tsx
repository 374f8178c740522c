import { Text } from "react-native";
import { releaseStyle } from "../../common/styles/releaseStyle";
import type { Code } from "./ReleaseStrip";
import { roleMark } from "./stripCodes";

/** A person's role in a house, framed in its colour; nothing for those who have none. */
export function RoleTag({ type = "" }: { type?: Code }) {
  const mark = roleMark(type);
  if (!mark) return null;
  const { label, colour } = mark;
  return <Text style={[releaseStyle.userType, { color: colour, borderColor: colour }]}>{label}</Text>;
}
