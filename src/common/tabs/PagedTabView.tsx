/*
 * Keeps a row of titles and a pager on the same page and reports the current index to the parent.
 * A pressed title comes in through `onTabbarClick`, which turns the pager; a finished turn or
 * swipe comes back through `settle`, which marks the title. Both set `currentIndex` and may end in
 * `report`. `refreshIndex` links the two, so that a page chosen by its title can be told from one
 * reached by a swipe.
 */
import { Component, type ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { isAndroid } from "../../phone/device";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenLife } from "../ScreenLife";
import { Pager } from "./Pager";
import { TopTabBar } from "./TopTabBar";
import type { TabTitle } from "./TopTabBarItem";

interface Props {
  /** The pages in order. */
  subPages: readonly ReactElement<{ title?: string; defaultView?: boolean }>[];
  /** Told whenever a page has become the current one. */
  topBarButtonOnPress?(index: number): void;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, changed by a swipe or by the titles above them. */
export class PagedTabView extends Component<Props> {
  /**
   * With several marked pages the last one wins; with none, `findLastIndex` gives -1 and the first
   * page is taken.
   */
  currentIndex = Math.max(
    0,
    this.props.subPages.findLastIndex(page => page.props.defaultView),
  );
  readonly subTitles: TabTitle[] = this.props.subPages.map((page, index) => ({
    title: page.props.title || " ",
    isSelected: index === this.currentIndex,
  }));
  /** The page that a pressed title is still scrolling to. */
  refreshIndex: number | undefined = undefined;

  private readonly life = new ScreenLife();
  private bar: TopTabBar | null = null;
  private pager: Pager | null = null;

  override componentDidMount(): void {
    // The pager already starts at this page, so nothing turns; the call is there to report the
    // starting index.
    this.onTabbarClick(this.currentIndex);
  }

  override componentWillUnmount(): void {
    this.life.end();
  }

  readonly onTabbarClick = (index: number): void => {
    this.currentIndex = index;
    // When the pages already stand there, nothing is awaited, and the next rest counts as a swipe.
    this.refreshIndex = this.pager?.turnTo(index) ? index : undefined;
    this.report();
  };

  private readonly settle = (index: number): void => {
    // Has to be compared before `refreshIndex` is cleared, which happens at any rest, also when a
    // swipe took the pages elsewhere.
    const awaited = index === this.refreshIndex;
    this.refreshIndex = undefined;
    this.currentIndex = index;
    this.bar?.selectIndex(index);
    // On an iPhone the pressed title has reported its page already.
    if (isAndroid() || !awaited) this.report();
  };

  private report(): void {
    // The index is read when the 10 ms are over, so two reports close together both give the newer
    // page.
    this.life.after(10, () => this.props.topBarButtonOnPress?.(this.currentIndex));
  }

  override render() {
    const { subPages, style } = this.props;
    return (
      <View style={[styles.container, style]}>
        <TopTabBar
          ref={bar => {
            this.bar = bar;
          }}
          titles={this.subTitles}
          onItemClick={this.onTabbarClick}
        />
        <Pager
          ref={pager => {
            this.pager = pager;
          }}
          pages={subPages}
          first={this.currentIndex}
          onRest={this.settle}
        />
      </View>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  container: { flex: 1, width, backgroundColor: colours.groundCool },
}));
