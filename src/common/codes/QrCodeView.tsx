import encodeQR from "qr";
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { colours } from "../colours";

interface Props {
  code: string;
  size: number;
  /** Lies over the middle. It may hide an eighth of the code. */
  mark?: ImageSourcePropType;
}

/** A text as a QR code. The camera needs a light rim around it, which the holder gives. */
export function QrCodeView({ code, size, mark }: Props) {
  const rows = modulesOf(code, mark !== undefined);
  if (!rows) return <Text style={[styles.tooLong, { maxWidth: size }]}>内容过长，无法生成二维码</Text>;
  const modules = rows.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : "")));
  // Without the rim of one module that the encoder adds.
  const side = rows.length - 2;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="二维码" style={styles.code}>
      <Svg width={size} height={size} viewBox={`1 1 ${side} ${side}`}>
        <Path d={modules.join("")} fill="black" />
      </Svg>
      {mark && <Image source={mark} style={styles.mark} />}
    </View>
  );
}

/** A mark hides so much of a smaller code that a till can't read some of them. */
const LEAST_COVERED = { version: 5, rows: 39 };

/** True for a dark module; nothing for a text that no code can hold. */
function modulesOf(text: string, isCovered: boolean): boolean[][] | undefined {
  const look = { ecc: isCovered ? "high" : "medium", border: 1 } as const;
  const { version, rows } = LEAST_COVERED;
  try {
    const modules = encodeQR(text, "raw", look);
    return isCovered && modules.length < rows ? encodeQR(text, "raw", { ...look, version }) : modules;
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({
  code: { justifyContent: "center", alignItems: "center" },
  mark: { position: "absolute" },
  tooLong: { fontSize: 14, textAlign: "center", color: colours.grey },
});
