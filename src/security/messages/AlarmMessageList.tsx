import type { ReactNode } from "react";
import { AppState, StyleSheet } from "react-native";
import { colours } from "../../common/colours";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import { PagedListView } from "../../common/lists/PagedListView";
import type { Params } from "../../common/Navigation";
import { EmptyView } from "../../common/views/EmptyView";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { events } from "../../host/events";
import { SmartHomeManager } from "../../host/SmartHomeManager";
import { isAndroid } from "../../phone/device";
import { SecurityBasePage } from "../SecurityBasePage";
import { whenAlarmed } from "../whenAlarmed";
import type { AlarmMessage } from "./AlarmMessage";
import { AlarmMessageRow } from "./AlarmMessageRow";
import { AlarmMessages } from "./AlarmMessages";

interface MessageListParams extends Params {
  /** "1": the host has opened the list for an alarm. */
  message?: string;
}

/** What the alarm gateways have told the resident: a tap marks a message read, a long press deletes it. */
export class AlarmMessageList extends SecurityBasePage<MessageListParams> {
  override titleLabel = { title: "报警消息" };
  protected override pageStyle = styles.page;
  private readonly messages = new AlarmMessages(this.params.xid);

  override componentDidMount(): void {
    super.componentDidMount();
    whenAlarmed(this.life, this.showNewAlarm);
    whenSeenAgain(this.life, this.props.navigation, this.comeBack);
  }

  private readonly showNewAlarm = (): void => {
    // Only who looks at it has heard it.
    if (AppState.currentState !== "background") this.silence();
    const { list } = this.messages;
    if (!list.refreshing) list.reload();
  };

  private readonly comeBack = (): void => {
    this.silence();
    this.messages.list.lookAgain();
  };

  private silence(): void {
    if (isAndroid() && this.isOnTop) SmartHomeManager.stopAlarmRing();
  }

  /** The screen before counts the unread messages again, so the server must know of those read here. */
  override handleBackPress(): void {
    super.handleBackPress();
    if (!this.params.keyPage) this.messages.changed.then(() => events.emit("backFromAlarmMessage"));
  }

  private readonly read = (message: AlarmMessage): void => {
    this.follow(this.messages.read(message));
  };

  /** What the server hasn't noted is shown as it stands there. */
  private async follow(isNoted: Promise<boolean>): Promise<void> {
    if (!(await this.life.until(isNoted))) this.messages.list.lookAgain();
  }

  private readonly offerDeletion = (message: AlarmMessage): void =>
    systemAlert({
      title: "提示",
      message: "确定要删除此条目?",
      buttons: [
        { text: "取消" },
        { text: "确定", onPress: () => this.follow(this.messages.remove(message)) },
      ],
    });

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.messages.list}
        row={message => (
          <AlarmMessageRow message={message} onPress={this.read} onLongPress={this.offerDeletion} />
        )}
        keyExtractor={({ id }) => String(id)}
        empty={<EmptyView />}
        end=""
      />
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colours.lineFaint } });
