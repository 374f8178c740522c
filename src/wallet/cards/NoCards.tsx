import { Image, Text, View } from "react-native";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import addWhite from "../images/addWhite.png";
import cardIcon from "../images/cardIcon.png";
import noCards from "../images/noCards.png";

/** A wallet that holds no card yet. */
export const NoCards = ({ addCard }: { addCard(): unknown }) => (
  <View style={UnionPayStyle.emptyMainContainer}>
    <Image source={noCards} style={UnionPayStyle.emptyImage} />
    <View style={UnionPayStyle.emptySubContainer}>
      <Image source={cardIcon} style={UnionPayStyle.emptySmallImage} />
      <Text style={UnionPayStyle.emptyHint}>添加储蓄卡、信用卡便捷支付</Text>
    </View>
    <Touch style={UnionPayStyle.emptyCommit} onPress={addCard}>
      <Image source={addWhite} style={UnionPayStyle.emptyCommitImage} />
      <Text style={UnionPayStyle.emptyCommitHint}>添加银行卡</Text>
    </Touch>
  </View>
);
