/*
 * Fetches the staff of one community, filters them by name on the device and hands the chosen
 * person to the screen that opened this one. `staff` keeps everyone who arrived, while `shown` is
 * what the list draws. A search fills `shown` anew from `staff` and sends no request.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import type { RefusalWording } from "../../common/refusals";
import { listFrom } from "../../common/replies";
import { Touch } from "../../common/Touch";
import { SearchField } from "../../common/textInput/SearchField";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { ServiceStaff } from "../forms/ServiceStaff";

interface StaffParams extends Params {
  /** The community whose staff is listed. */
  unitId?: string;
  /** Gets who was chosen. Without it nobody can be. */
  selectCallback?(person: ServiceStaff): void;
}

/** The list itself tells that the network failed. */
const wording: RefusalWording = { first: "desc", otherwise: "服务异常，请稍后重试！", lost: null };

/** The staff of a community's property office, to choose one for the screen before. */
export class ServiceUserListPage extends CommunityBasePage<StaffParams> {
  override titleLabel = { title: "选择人员" };
  private readonly searched = observable.box("");
  /** All that have arrived; `shown` holds those of them that were searched for. */
  private staff: ServiceStaff[] = [];
  /**
   * `whole` stands for a reply that holds the entire list: reaching the end asks for no further
   * page.
   */
  private readonly shown = new PagedList<ServiceStaff>(() => this.requestStaff(), { whole: true });

  override componentDidMount(): void {
    super.componentDidMount();
    this.shown.reload();
  }

  private requestStaff(): Loading<ServiceStaff> {
    const { unitId } = this.params;
    const request = get(ServiceUrlTable.URL_WY2_SERVICE.serviceUserList, { unitId }, any200);
    // The value of the assignment is also the result, so `staff` and `shown` begin with the same
    // rows.
    return this.rowsOf<ServiceStaff[], ServiceStaff>(request, rows => (this.staff = listFrom(rows)), wording);
  }

  /**
   * Filters `staff` and not `shown`, so that deleting a letter brings people back. The text may
   * stand anywhere in the name: 欧阳 and 晓 both find 欧阳晓燕. A missing `userName` counts as no match.
   */
  private readonly search = (name: string): void =>
    runInAction(() => {
      // The text, the rows and the failure mark change in one action, so that nothing is drawn
      // between them.
      this.searched.set(name);
      this.shown.listDataSource = this.staff.filter(({ userName }) => userName?.includes(name));
      // That nobody has such a name is no failure, also after a refresh that was one.
      if (this.staff.length > 0) this.shown.hasFailed = false;
    });

  /**
   * The callback runs before the screen closes, so the opener has its answer by the time it is in
   * sight again.
   */
  private readonly choose = (person: ServiceStaff): void => {
    this.params.selectCallback?.(person);
    this.closeScreen();
  };

  override renderView(): ReactNode {
    return (
      <>
        <SearchField value={this.searched.get()} placeholder="请输入姓名" onChangeText={this.search} />
        <PagedListView
          list={this.shown}
          row={person => (
            <Person person={person} onPress={this.params.selectCallback && (() => this.choose(person))} />
          )}
          end=""
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
        />
      </>
    );
  }
}

/**
 * Without `onPress` the row is disabled. That is how the list reads for an opener that gave no
 * `selectCallback`.
 */
const Person = ({ person, onPress }: { person: ServiceStaff; onPress?(): void }) => (
  <Touch style={styles.row} disabled={!onPress} onPress={onPress}>
    <Text numberOfLines={1} style={styles.name}>
      {person.userName}
    </Text>
    <Text style={styles.position}>{person.positionName}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    justifyContent: "center",
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  name: { fontSize: 16, color: colours.ink },
  position: { fontSize: 13, color: colours.grey },
});
