/*
 * Lists the doors that match a keyword, which arrives as an event and not as a prop. The groups do
 * come as props, and matches are worked out at each render, so refreshed codes show up without a
 * new search. Events sent before mounting are missed.
 */
import { Component } from "react";
import { FlatList } from "react-native";
import { ScreenLife } from "../../../common/ScreenLife";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { DoorCodeCard } from "./DoorCodeCard";
import type { DoorCodeGroup } from "./DoorCodes";

interface Props {
  groups: DoorCodeGroup[];
}

/** The doors of all communities whose address holds the text that is searched for. */
export class DoorCodeSearchList extends Component<Props, { keyword: string }> {
  override state = { keyword: "" };
  private readonly life = new ScreenLife();

  override componentDidMount(): void {
    // The name must be the one that the search field's page emits.
    this.life.listen("kSearchKeywordNotification", keyword => this.setState({ keyword }));
  }

  override componentWillUnmount(): void {
    this.life.end();
  }

  override render() {
    const { keyword } = this.state;
    // Every text includes the empty one, so without the first test all doors would show before a
    // search. A door without an address never matches.
    const found = this.props.groups.flatMap(({ unitName, unitDoors }) =>
      unitDoors
        .filter(({ address }) => keyword !== "" && address?.includes(keyword))
        .map(door => ({ door, unitName })),
    );
    return (
      <FlatList
        data={found}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <DoorCodeCard named {...item} />}
      />
    );
  }
}
