import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { Pager } from "../../../common/tabs/Pager";
import { device } from "../../../phone/device";

interface Props {
  pages: ReactElement[];
  /** The place of the page that counts as shown. */
  current: number;
  /** Told as soon as most of a page is in sight, so that no tap goes to the one before. */
  onChange(place: number): void;
}

/** One page for each car. Dots tell of the others. */
export const PlatePager = ({ pages, current, onChange }: Props) => (
  <View>
    <Pager pages={pages} onMove={offset => onChange(Math.round(offset / device().width))} onRest={onChange} />
    {pages.length > 1 && (
      <View pointerEvents="none" style={styles.dots}>
        {pages.map((_, place) => (
          <View key={place} style={[styles.dot, place === current && styles.current]} />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  dots: { position: "absolute", bottom: 8, alignSelf: "center", flexDirection: "row", gap: 6 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: "white", opacity: 0.4 },
  current: { opacity: 1 },
});
