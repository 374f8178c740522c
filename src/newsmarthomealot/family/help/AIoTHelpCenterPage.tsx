/*
 * Renders one row for each of the help topics and opens the pressed one as a web page. The whole
 * topic goes along as the route's params: its `url` becomes the address to load and its `title`
 * the text of the bar. The url also serves as the row's key, being unique through the number in
 * it.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import { isAndroid } from "../../../phone/device";
import arrowRight from "../../images/close_more.png";
import { helpTopics } from "./helpTopics";

/** What residents ask about the smart home, each with a page of the help site. */
export class AIoTHelpCenterPage extends AIoTBasePage {
  override titleLabel = { title: "帮助中心" };
  override bottomLine = { hidden: true };

  /**
   * Both route names lead to the same WebViewPage, so the platform decides the name of the route
   * but not the page behind it.
   */
  override renderView(): ReactNode {
    return (
      <ScrollView>
        {helpTopics.map(topic => (
          <Touch
            key={topic.url}
            style={styles.entry}
            onPress={() => this.openFresh(isAndroid() ? "WebViewPageAndroid" : "WebViewPage", topic)}
          >
            <View style={styles.row}>
              <Text numberOfLines={1} style={styles.title}>
                {topic.title}
              </Text>
              <Image source={arrowRight} />
            </View>
            <RowLine start={15} />
          </Touch>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  entry: { backgroundColor: "white" },
  row: { height: 50, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  title: { flex: 1, fontSize: 16, color: colours.ink },
});
