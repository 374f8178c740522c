/*
 * Shows the visitor codes by community, with a search laid over them. The codes come with the
 * launch parameters, and the page works out which are valid now: at the start, when it is seen
 * again and after a pull. A typed keyword goes into the page's state, which switches the overlay,
 * and out as an event, which the result list filters by. Both lists draw from the same groups.
 */
import type { ReactNode } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { ExpandableList } from "../../../common/groups/ExpandableList";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { SearchField } from "../../../common/textInput/SearchField";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { events } from "../../../host/events";
import { isAndroid } from "../../../phone/device";
import { CommunityHeader } from "../CommunityHeader";
import { DoorCodeCard } from "./DoorCodeCard";
import { DoorCodeSearchList } from "./DoorCodeSearchList";
import { currentCodes } from "./DoorCodes";
import { DoorPasswordStyle as styles } from "./DoorPasswordStyle";

/** How long a pull shows its indicator: the new codes are there at once. */
const REFRESH = 2000;

/**
 * The visitor codes of the resident's doors, which come with the launch. The host draws the title bar, with the way
 * back.
 */
export class DoorPasswordView extends CommunityBasePage {
  /**
   * Stands for the day the codes were handed over. It must come before the state, whose initial
   * value already reads it through `codesNow`.
   */
  private readonly openedAt = new Date();
  override state = { groups: this.codesNow, keyword: "", refreshing: false };

  override componentDidMount(): void {
    super.componentDidMount();
    // The valid code changes with the hour, so one worked out earlier may have run out by the time
    // the page is seen again.
    whenSeenAgain(this.life, this.props.navigation, () => this.setState({ groups: this.codesNow }));
  }

  /**
   * Works everything out anew from the present time. With codes of 4 hours, 13:20 falls in slot 3,
   * from 12:00 to 16:00. Opened at 23:50 and read again at 0:05, each door gets the expired notice
   * and no code.
   */
  private get codesNow() {
    return currentCodes(this.params.passwordGroupArray, this.openedAt);
  }

  /**
   * The codes are worked out when the wait ends, not when the pull begins, so they fit the moment
   * at which they appear.
   */
  private readonly refresh = (): void => {
    this.setState({ refreshing: true });
    this.life.after(REFRESH, () => this.setState({ groups: this.codesNow, refreshing: false }));
  };

  private readonly search = (keyword: string): void => {
    this.setState({ keyword });
    // Sent for an emptied field too, which clears the results.
    events.emit("kSearchKeywordNotification", keyword);
  };

  /**
   * While the keyword is empty, the overlay is transparent and lets touches through to the groups
   * below. The first community starts unfolded.
   */
  override renderView(): ReactNode {
    const { groups, keyword, refreshing } = this.state;
    return (
      <>
        <SearchField value={keyword} placeholder="搜索" onChangeText={this.search} />
        <View style={styles.body}>
          <ScrollView
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
            refreshControl={
              isAndroid() ? undefined : <RefreshControl refreshing={refreshing} onRefresh={this.refresh} />
            }
          >
            <ExpandableList
              implementedBy="View"
              data={groups.map(group => ({ groupHeaderData: group, groupListData: group.unitDoors }))}
              initialOpenGroups={[0]}
              renderGroupHeader={({ item, status, toggleStatus }) => (
                <CommunityHeader name={item.unitName} open={status} onPress={() => toggleStatus()} />
              )}
              renderGroupListItem={({ item, groupId }) => (
                <DoorCodeCard door={item} unitName={groups[groupId].unitName} />
              )}
            />
          </ScrollView>
          {/* There from the start: a list hears of an iPhone's keyboard only as it comes up. */}
          <View
            pointerEvents={keyword ? "auto" : "none"}
            style={[StyleSheet.absoluteFill, keyword !== "" && styles.results]}
          >
            <DoorCodeSearchList groups={groups} />
          </View>
        </View>
      </>
    );
  }
}
