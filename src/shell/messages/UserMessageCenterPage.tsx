/*
 * Shows the resident's messages in a paged list and passes taps on to the store and the host. The
 * store owns the messages and the unread flag; the page adds what depends on the screen: the
 * header button, the ages and the toast for refusals. Mounting starts the first load, which also
 * counts the unread messages and so decides whether the button appears. Opening a message marks it
 * read first and then gives its record to the host.
 */
import type { ReactNode } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { headerOptions } from "../../common/bars/headerOptions";
import { RightButton } from "../../common/bars/RightButton";
import { colours } from "../../common/colours";
import { DOUBLE_TAP } from "../../common/layers/Shield";
import { PagedListView } from "../../common/lists/PagedListView";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { Touch } from "../../common/Touch";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { whole } from "../../common/whole";
import { MessageCenterManager } from "../../host/MessageCenterManager";
import { NetworkManager } from "../../host/NetworkManager";
import emptyPicture from "../../images/community_vote_default.png";
import { isAndroid } from "../../phone/device";
import { ageText, type UserMessage } from "./UserMessage";
import { UserMessageRow } from "./UserMessageRow";
import { UserMessageStore } from "./UserMessageStore";

interface CentreParams extends Params {
  /** The host alone opens this screen. */
  keyPage: string;
}

/** The resident's messages: read, opened in the host, deleted. */
export class UserMessageCenterPage extends CommunityBasePage<CentreParams> {
  /**
   * The resident is taken from the page's parameters once and stays the same for as long as the
   * page lives.
   */
  private readonly store = new UserMessageStore(
    { xid: this.params.xid, unitId: this.params.unitId },
    // Also after leaving: the resident counts on what they have deleted.
    ({ desc }) => this.showToast(desc),
  );
  protected override pageStyle = styles.page;

  /** The host's tab bar stays as it is. */
  override componentDidMount(): void {
    // Loading page 1 also asks for the unread count, so no separate call is needed.
    this.store.list.reload();
    // The messages' ages have changed.
    whenSeenAgain(this.life, this.props.navigation, () => this.forceUpdate());
  }

  /**
   * The button is there only while something is unread. `markAllRead` is handed over without its
   * object, as `remove` is below, so both count on being bound to the store.
   */
  protected override stackHeader() {
    return {
      title: "消息中心",
      headerStyle: { ...(headerOptions().headerStyle as object), borderBottomWidth: 0 },
      right: this.store.hasUnReadMsg ? (
        <RightButton title="一键已读" titleColor={colours.grey} callBackRightClick={this.store.markAllRead} />
      ) : null,
    };
  }

  private readonly open = (message: UserMessage): Promise<void> => {
    // Not awaited, so a slow server doesn't delay the opening. `isView` is set before the store's
    // first wait, and the record taken next therefore already says "1".
    this.store.markRead(message);
    const record = whole(message);
    // Android's host takes the record as JSON text, the other platform's as an object under
    // `parameters`.
    MessageCenterManager.dealMessageInfo(isAndroid() ? JSON.stringify(record) : { parameters: record });
    // Until then a double tap finds the message busy, and opens it once.
    return this.life.pause(DOUBLE_TAP);
  };

  /**
   * The age is computed here on every drawing, which is why a forced update is enough to refresh
   * it. `reqId` is the key in the store's list too.
   */
  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.store.list}
        row={message => (
          <UserMessageRow
            message={message}
            age={ageText(message.createTimes)}
            onOpen={this.open}
            onDelete={this.store.remove}
          />
        )}
        keyExtractor={({ reqId }) => reqId}
        empty={this.renderEmpty()}
      />
    );
  }

  /**
   * Stands for a box that was loaded and is empty; a refused list shows its own text for trying
   * again. `keyPage` goes back to the host as it came.
   */
  private renderEmpty(): ReactNode {
    return (
      <View style={styles.empty}>
        <Image source={emptyPicture} style={styles.emptyPicture} />
        <Text style={styles.emptyText}>暂无最新消息</Text>
        <Touch style={styles.home} onPress={() => NetworkManager.backToHomePage(this.params.keyPage)}>
          <Text style={styles.homeText}>回到首页</Text>
        </Touch>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  empty: { flex: 1, alignItems: "center" },
  emptyPicture: { marginTop: 15 },
  emptyText: { fontSize: 14, color: colours.line },
  home: {
    width: 155,
    height: 44,
    marginTop: 27,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.green,
  },
  homeText: { fontSize: 16, color: colours.green },
});
