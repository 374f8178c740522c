/*
 * Draws the white card a pass is shown on: a centred title with a status badge at the right edge,
 * then the address and the person's name with a masked phone number. It keeps no state, and title,
 * badge text and colour are derived from the pass on each render. Callers put their own content
 * beside the person through `side`, or beneath the whole through `children`.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import type { PassVoucher } from "../PassVoucher";
import { maskPhone } from "../personalNumbers";
import { StatusBadge } from "../StatusBadge";
import { passStatus, passTitle } from "./passTexts";

interface Props {
  pass: PassVoucher;
  /** Stands at the right of the person. */
  side?: ReactNode;
  /** Stands below them. */
  children?: ReactNode;
}

/** Whom a pass is for, where they live, and how it stands. */
export function PassCard({ pass, side, children }: Props) {
  const { text, colour } = passStatus(pass);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>{passTitle(pass)}</Text>
        <View style={styles.status}>
          <StatusBadge text={text} colour={colour} />
        </View>
      </View>
      <View style={styles.content}>
        <View style={styles.person}>
          <Text style={styles.text}>小区房屋：{pass.address}</Text>
          <Text style={styles.text}>{`${pass.name ?? ""}   ${maskPhone(pass.telephone)}`}</Text>
        </View>
        {side}
      </View>
      {children}
    </View>
  );
}

/**
 * The badge is positioned absolutely, so it takes no room in the row and the title stays centred.
 * The title's side margins of 60 leave space for it.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 10, padding: 15, borderRadius: 6, backgroundColor: "white" },
  head: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  title: { marginHorizontal: 60, fontSize: 16, fontWeight: "bold", color: colours.ink, textAlign: "center" },
  status: { position: "absolute", right: 0 },
  content: { flexDirection: "row", alignItems: "center", gap: 10, marginTop: 10 },
  person: { flex: 1, gap: 6 },
  text: { fontSize: 14, lineHeight: 20, color: colours.greyDeep },
});
