/*
 * Draws one titled row of a strip's details, with optional parts after the text and beneath the
 * row.
 */
import { Text, View } from "react-native";
import { releaseStyle } from "../../../common/styles/releaseStyle";

interface Props {
  title: string;
  content: string;
  /**
   * Stands after the content; undefined and an empty text both leave it out.
   */
  postponeDays?: string;
  /** Photos follow right under it, so that it needs no line there. */
  userHaveImage?: boolean;
  /** It ends a block. */
  userSeparatorView?: boolean;
}

export function ReleaseStripDetailNormalCell(props: Props) {
  // The two flags work independently: one takes away the thin line, the other adds a block's end
  // below.
  const { title, content, postponeDays, userHaveImage, userSeparatorView } = props;
  return (
    <View style={releaseStyle.detailMainContainer}>
      <View style={[releaseStyle.detailContainer, { alignItems: "flex-start" }]}>
        <Text style={releaseStyle.detailTitle}>{title}</Text>
        <Text style={releaseStyle.detailContent}>{content}</Text>
        {postponeDays ? <Text style={releaseStyle.releaseExpireDate}>{postponeDays}</Text> : null}
      </View>
      {!userHaveImage && <View style={releaseStyle.detailSeparatorLine} />}
      {userSeparatorView && <View style={releaseStyle.detailSeparatorView} />}
    </View>
  );
}
