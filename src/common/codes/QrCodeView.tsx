import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { qrCode } from "./qrCode";

interface Props {
  code: string;
  size: number;
  /** Lies over the middle. It may hide an eighth of the code. */
  mark?: ImageSourcePropType;
}

/** A text as a QR code. The camera needs a light rim around it, which the holder gives. */
export function QrCodeView({ code, size, mark }: Props) {
  const rows = qrCode(code, mark !== undefined);
  if (!rows) return null;
  const modules = rows.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : "")));
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="二维码" style={styles.code}>
      <Svg width={size} height={size} viewBox={`0 0 ${rows.length} ${rows.length}`}>
        <Path d={modules.join("")} fill="black" />
      </Svg>
      {mark && <Image source={mark} style={styles.mark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  code: { justifyContent: "center", alignItems: "center" },
  mark: { position: "absolute" },
});
