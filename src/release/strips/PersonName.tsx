import { type StyleProp, Text, type TextStyle } from "react-native";

const LONG = 6;

interface Props {
  name?: string;
  /** What a long name gets; the rest of it is cut. */
  width: number;
  style: StyleProp<TextStyle>;
}

/** A name that leaves room for what stands beside it. */
export const PersonName = ({ name = "", width, style }: Props) => (
  <Text numberOfLines={1} style={[style, name.length > LONG && { width }]}>
    {name}
  </Text>
);
