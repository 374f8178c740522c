/*
 * Fills the place of the card list with a picture, a hint and a button for adding a card. It holds
 * no state and decides nothing itself: the caller supplies the text and what a press does.
 */
import { Image, Text, View } from "react-native";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import addWhite from "../images/addWhite.png";
import cardIcon from "../images/cardIcon.png";
import noCards from "../images/noCards.png";

interface Props {
  hint: string;
  /**
   * Handed to the button unwrapped, so a promise that it returns reaches Touch.
   */
  addCard(): unknown;
}

/** A wallet that holds no card yet. */
export const NoCards = ({ hint, addCard }: Props) => (
  <View style={UnionPayStyle.emptyMainContainer}>
    <Image source={noCards} style={UnionPayStyle.emptyImage} />
    <View style={[UnionPayStyle.emptySubContainer, { marginHorizontal: 15 }]}>
      <Image source={cardIcon} style={UnionPayStyle.emptySmallImage} />
      <Text style={[UnionPayStyle.emptyHint, { flexShrink: 1 }]}>{hint}</Text>
    </View>
    <Touch style={UnionPayStyle.emptyCommit} onPress={addCard}>
      <Image source={addWhite} style={UnionPayStyle.emptyCommitImage} />
      <Text style={UnionPayStyle.emptyCommitHint}>添加银行卡</Text>
    </Touch>
  </View>
);
