/*
 * Draws the titles in a row that scrolls sideways and holds which of them is selected. A press and
 * the parent's `selectIndex` both change `titleData`, and the observing items redraw themselves
 * without a new render of the bar.
 */
import { observable, runInAction } from "mobx";
import { Component } from "react";
import { ScrollView } from "react-native";
import { makeStyles } from "../perDevice";
import { type TabTitle, TopTabBarItem } from "./TopTabBarItem";

interface Props {
  /** Read once. */
  titles: readonly TabTitle[];
  onItemClick(index: number): void;
}

/** The titles over paged tabs. */
export class TopTabBar extends Component<Props> {
  /**
   * Copies, so that a new selection leaves the parent's own entries as they were.
   */
  readonly titleData: TabTitle[] = observable(this.props.titles.map(entry => ({ ...entry })));

  selectIndex(index: number): void {
    // One action, so the items don't redraw between the writes, with two titles selected or none.
    runInAction(() => {
      this.titleData.forEach((entry, place) => {
        entry.isSelected = place === index;
      });
    });
  }

  private readonly press = (entry: TabTitle, index: number): void => {
    // Pressing the current title neither turns the pages nor reports again.
    if (entry.isSelected) return;
    this.selectIndex(index);
    this.props.onItemClick(index);
  };

  override render() {
    return (
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        style={styles.bar}
      >
        {this.titleData.map((entry, place) => (
          <TopTabBarItem key={place} rowData={entry} rowID={place} onItemClick={this.press} />
        ))}
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  bar: { width, height: 31, flexGrow: 0, flexShrink: 0, backgroundColor: "white" },
}));
