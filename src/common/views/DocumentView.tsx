import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../colours";

/** A part in a colour of its own. */
export interface Coloured {
  text: string;
  colour: string;
}

export interface TextBlock {
  /** A line of its own above the text. */
  heading?: string;
  text: string | readonly (string | Coloured)[];
  style?: StyleProp<TextStyle>;
}

export interface PictureBlock {
  picture: ImageSourcePropType;
  /** Height by width. */
  aspect: number;
  /** From margin to margin unless told otherwise. */
  width?: number;
  framed?: boolean;
}

export type Block = string | TextBlock | PictureBlock;

interface Props {
  blocks: readonly Block[];
  /** Of all texts. A block's own style wins. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Texts and pictures beneath each other, for guides and agreements. */
export const DocumentView = ({ blocks, textStyle, style }: Props) => (
  <View style={[styles.blocks, style]}>
    {blocks.map((block, place) => (
      <BlockView key={place} block={block} textStyle={textStyle} />
    ))}
  </View>
);

function BlockView({ block, textStyle }: { block: Block; textStyle: StyleProp<TextStyle> }) {
  if (typeof block === "string") return <Text style={[styles.text, textStyle]}>{block}</Text>;
  if ("picture" in block) {
    const { picture, aspect, width = "100%", framed } = block;
    // A picture brings a height of its own otherwise.
    const size = { width, height: "auto", aspectRatio: 1 / aspect } as const;
    return <Image source={picture} style={[size, framed && styles.framed]} />;
  }
  const { heading, text, style } = block;
  return (
    <Text style={[styles.text, textStyle, style]}>
      {heading && <Text style={styles.heading}>{`${heading}\n`}</Text>}
      {typeof text === "string" ? text : text.map(coloured)}
    </Text>
  );
}

const coloured = (part: string | Coloured, place: number): ReactNode =>
  typeof part === "string" ? (
    part
  ) : (
    <Text key={place} style={{ color: part.colour }}>
      {part.text}
    </Text>
  );

const styles = StyleSheet.create({
  blocks: { gap: 16 },
  text: { fontSize: 15, lineHeight: 23, color: colours.greyDeep },
  heading: { fontWeight: "bold", color: colours.ink },
  framed: { borderWidth: StyleSheet.hairlineWidth, borderColor: colours.line, borderRadius: 6 },
});
