/*
 * Lists the people who can be asked to read a comment, and gives the ticked ones to the caller's
 * `getRemindUser`. Mounting loads the list, while `chosen` starts from the caller's earlier
 * choice. Rows toggle ids in that observable set and redraw from it. Only the button that confirms
 * turns the ids back into people and hands them over, so leaving by another way keeps the caller's
 * choice.
 */
import { observable, runInAction } from "mobx";
import { Observer } from "mobx-react";
import type { ReactNode } from "react";
import { FlatList, Image, Text, View } from "react-native";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { listFrom, recorded } from "../../../common/replies";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { Touch } from "../../../common/Touch";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../common/views/LoadedView";
import { askStrips } from "../../strips/askStrips";
import tick from "../../strips/images/agree.png";
import type { Code } from "../../strips/ReleaseStrip";
import { RemindToReadCell } from "./RemindToReadCell";
import type { RemindUser } from "./RemindUser";

type Reader = Omit<RemindUser, "isChoose">;

interface RemindParams extends Params {
  xid?: string;
  /** The strip. */
  id?: Code;
  /** Who is chosen already. */
  chooseList?: RemindUser[];
  getRemindUser?(chosen: RemindUser[]): void;
}

/** Chooses who is asked to read a comment. */
export class RemindToRead extends CommunityBasePage<RemindParams> {
  override titleLabel = { title: "提醒谁看" };
  private readonly readers = new Loaded(
    () => this.requestReaders(),
    refused => this.tell(refused),
  );
  /**
   * A set tells 7 from "7", so ids are made text here and wherever they are looked up. Without
   * that, a person chosen earlier could appear unticked.
   */
  private readonly chosen = observable.set(
    listFrom(this.params.chooseList).map(({ userId }) => String(userId)),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.readers.load();
  }

  private requestReaders() {
    const { xid, id } = this.params;
    const request = askStrips<{ list?: Reader[] }>("releasescrip/remind/users", { xid, id }, { way: "0" });
    return this.waitFor(recorded(request));
  }

  private readonly toggle = (id: string): void =>
    runInAction(() => {
      // `delete` returns false if the id wasn't in the set. One tap therefore adds the id, and the
      // next takes it out.
      if (!this.chosen.delete(id)) this.chosen.add(id);
    });

  private readonly confirm = (): void => {
    const { getRemindUser, chooseList } = this.params;
    // Without somebody to hand the choice to, the screen stays open.
    if (!getRemindUser) return;
    const { data } = this.readers;
    // Without the list nobody can have changed the choice.
    getRemindUser(data ? this.chosenOf(listFrom(data.list)) : listFrom(chooseList));
    this.closeScreen();
  };

  /**
   * The result follows the order of the list, not that of the taps: from people 7, 8 and 9, with
   * "9" ticked before "7", come 7 and 9. An id that the list lacks drops out. New objects with
   * just these five fields are built, because the comment form puts them into its request as JSON.
   */
  private chosenOf(readers: Reader[]): RemindUser[] {
    return readers
      .filter(({ userId }) => this.chosen.has(String(userId)))
      .map(({ userId, userName, userType, userIcon }) => ({
        userId,
        userName,
        userType,
        userIcon,
        isChoose: true,
      }));
  }

  override renderView(): ReactNode {
    const { size } = this.chosen;
    return (
      <>
        <View style={styles.list}>
          <LoadedView of={this.readers}>{({ list }) => this.renderReaders(listFrom(list))}</LoadedView>
        </View>
        <View style={styles.bar}>
          <Text style={releaseStyle.bottomTitle}>{size > 0 ? `已选择：${size}` : "未选择"}</Text>
          <Touch style={styles.confirm} onPress={this.confirm}>
            <Image source={tick} />
            <Text style={releaseStyle.bottomTitle}>确定</Text>
          </Touch>
        </View>
        <View style={releaseStyle.extraView} />
      </>
    );
  }

  private renderReaders(readers: Reader[]): ReactNode {
    // A list that came but is empty is no failure, so it gets its own view.
    if (readers.length === 0) return <EmptyRecordView />;
    return (
      <FlatList data={readers} keyExtractor={({ userId }) => String(userId)} renderItem={this.renderRow} />
    );
  }

  /**
   * `FlatList` calls this outside the page's own render, so the page doesn't notice what a row
   * reads from `chosen`. The `Observer` makes the row follow the set by itself; without it a tap
   * would change the set, but not the tick.
   */
  private readonly renderRow = ({ item }: { item: Reader }) => {
    const id = String(item.userId);
    return (
      <Observer>
        {() => (
          <RemindToReadCell
            userName={item.userName}
            userType={item.userType}
            userImage={item.userIcon}
            isChoose={this.chosen.has(id)}
            onPress={() => this.toggle(id)}
          />
        )}
      </Observer>
    );
  };
}

const styles = makeStyles(() => ({
  list: { flex: 1 },
  bar: {
    height: 44,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 7,
    alignItems: "center",
    backgroundColor: "white",
  },
  confirm: { flexDirection: "row", alignItems: "center", padding: 8 },
}));
