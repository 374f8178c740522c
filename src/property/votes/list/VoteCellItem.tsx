/*
 * Lays out a picture, a title and a content of at most two lines in a row, with the content in
 * green where asked.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";

interface Props {
  itemImage: ImageSourcePropType;
  itemTitle: string;
  itemContent: string;
  isGreen?: boolean;
}

/** A fact of a vote in the list. */
export const VoteCellItem = ({ itemImage, itemTitle, itemContent, isGreen }: Props) => (
  <View style={styles.item}>
    <Image source={itemImage} style={styles.picture} />
    <Text style={styles.title}>{itemTitle}</Text>
    <Text numberOfLines={2} style={[styles.content, isGreen && styles.green]}>
      {itemContent}
    </Text>
  </View>
);

/**
 * The picture's top margin of 3 and height of 13 leave 3 of the first line's 19, so it stays
 * centred on that line when the content wraps.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", paddingVertical: 3 },
  picture: { width: 13, height: 13, marginTop: 3, marginRight: 6 },
  title: { marginRight: 10, fontSize: 14, lineHeight: 19, color: colours.greyDeep },
  content: { flex: 1, fontSize: 14, lineHeight: 19, color: colours.grey },
  green: { color: colours.green },
});
