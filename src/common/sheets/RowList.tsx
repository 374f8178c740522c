import { Observer } from "mobx-react";
import type { ReactNode } from "react";
import {
  FlatList,
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import type { RowSource } from "./RowSource";

/** A list sheet has one section. */
const SECTION = 0;

/** What owners of a list sheet may draw themselves. A row's identifier is its place as text: "0", "1" … */
export interface OwnDrawing<Row> {
  /** A row drawn here handles its own taps. */
  renderRow?(row: Row, section: number, rowId: string): ReactNode;
  renderSeparator?(section: number, rowId: string): ReactNode;
  /** A picture behind the rows. */
  listViewBgImg?: ImageSourcePropType;
}

interface Props<Row> extends Required<Pick<OwnDrawing<Row>, "renderRow" | "renderSeparator">> {
  source: RowSource<Row>;
  picture?: ImageSourcePropType;
  resizeMode?: ImageResizeMode;
  style: StyleProp<ViewStyle>;
}

/** The scrolling rows of a list sheet. Each follows the observables that it reads. */
export function RowList<Row>({ source, renderRow, renderSeparator, picture, resizeMode, style }: Props<Row>) {
  const last = source.getRowCount() - 1;
  return (
    <View style={style}>
      {picture && <Image source={picture} resizeMode={resizeMode} style={styles.picture} />}
      <FlatList
        data={source.rows}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item, index }) => (
          <Observer>
            {() => (
              <>
                {renderRow(item, SECTION, String(index))}
                {index < last && renderSeparator(SECTION, String(index))}
              </>
            )}
          </Observer>
        )}
        style={picture ? styles.overPicture : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: "absolute", width: "100%", height: "100%" },
  overPicture: { marginVertical: 10 },
});
