import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { BasePage } from "../../../common/pages/BasePage";
import { openWebPage } from "../../../common/web/openWebPage";
import { PageView } from "../../../phone/PageView";

/** Until the page has told its own. */
const FIRST_HEIGHT = 5;

/** Texts as wide as the phone and in the app's own look; the office's editor adds none of that. */
const look = `<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 15px; font: 15px/1.6 sans-serif; color: ${colours.ink}; overflow-wrap: break-word }
  img, video, table { max-width: 100%; height: auto }
</style>`;

interface Props {
  page: Pick<BasePage, "openFresh">;
  html: string;
}

/** A description that the office wrote as HTML, as high as its content. */
export function CommunityDetailView({ page, html }: Props) {
  const [height, setHeight] = useState(FIRST_HEIGHT);
  return (
    <View style={styles.page}>
      {height === FIRST_HEIGHT && (
        <View style={styles.waiting}>
          <Text style={styles.text}>内容加载中...</Text>
        </View>
      )}
      <View style={{ height }}>
        <PageView
          key={html}
          html={look + html}
          onHeight={setHeight}
          onLink={address => openWebPage(page, "详情", address)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "white" },
  waiting: { height: 167, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 14, color: colours.grey },
});
