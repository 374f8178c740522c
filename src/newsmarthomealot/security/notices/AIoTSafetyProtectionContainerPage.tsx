/*
 * Puts the sensor page and the message page side by side under one title bar with a switch. The
 * unread dot starts from the count that the opener passed in, and goes out for good once the
 * second page has come to rest. On closing, the opener is asked to count again, because messages
 * may have been read meanwhile.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { NoticeCount } from "../../../smartHome/records";
import { AIoTSafetyProtectNoticePage } from "./AIoTSafetyProtectNoticePage";
import { AIoTSafetyProtectOtherNoticePage } from "./AIoTSafetyProtectOtherNoticePage";
import { hasOtherNotices } from "./hasOtherNotices";
import { SafetyTopTabBar } from "./SafetyTopTabBar";

interface ContainerParams extends Params {
  /** What the home has counted. */
  noticeNumberData?: NoticeCount;
  /** Has the home count again. */
  refreshNumber?(): void;
}

/**
 * The place of the second page: it has to agree with the order of both the titles and the subpages
 * below.
 */
const OTHER_NOTICES = 1;

/** The smart home's notice centre: the sensors with their alarms, and beside them all other messages. */
export class AIoTSafetyProtectionContainerPage extends AIoTBasePage<ContainerParams, { redPoint: boolean }> {
  /**
   * Without a count from the opener there is no dot.
   */
  override state = {
    redPoint: this.params.noticeNumberData !== undefined && hasOtherNotices(this.params.noticeNumberData),
  };
  protected override pageStyle = styles.page;

  override componentDidMount(): void {
    super.componentDidMount();
    // The callback is optional, and is looked up only at the closing.
    this.life.whenClosed(() => this.params.refreshNumber?.());
  }

  private readonly topBarOnScrollEnd = (index: number): void => {
    // Turning back to the first page changes nothing, and no code here lights the dot again.
    if (index === OTHER_NOTICES) this.setState({ redPoint: false });
  };

  override navigationView(): ReactNode {
    return null;
  }

  override renderView(): ReactNode {
    // Both tabs get this page's own route, and so its parameters too: a showTitle among them would
    // give the sensor page a second title bar.
    const { navigation, route } = this.props;
    return (
      <SafetyTopTabBar
        topBarTitles={["安防通知", "其他通知"]}
        subPages={[
          <AIoTSafetyProtectNoticePage key="sensors" navigation={navigation} route={route} />,
          <AIoTSafetyProtectOtherNoticePage key="others" navigation={navigation} route={route} />,
        ]}
        redPoint={this.state.redPoint && <View accessibilityLabel="有新通知" style={styles.redPoint} />}
        topBarOnScrollEnd={this.topBarOnScrollEnd}
        handleBackPress={this._handleBackPress}
      />
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  redPoint: {
    position: "absolute",
    top: 5,
    right: 5,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colours.alarm,
  },
});
