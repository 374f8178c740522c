import { action, makeObservable, observable } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactElement } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { device, isAndroid } from "../../phone/device";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenLife } from "../ScreenLife";
import { TopTabBar } from "./TopTabBar";
import type { TabTitle } from "./TopTabBarItem";

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, "contentOffset">>;

interface Props {
  /** The pages in order. */
  subPages: readonly ReactElement<{ title?: string; defaultView?: boolean }>[];
  /** Told whenever a page has become the current one. */
  topBarButtonOnPress?(index: number): void;
  style?: StyleProp<ViewStyle>;
}

/** After this long without a move, in milliseconds, pages count as settled where the phone doesn't say so. */
const SETTLED = 120;

/** Pages side by side, changed by a swipe or by the titles above them. */
export class PagedTabView extends Component<Props> {
  currentIndex = 0;
  readonly subTitles: TabTitle[];
  /** The page that a pressed title is still scrolling to. */
  refreshIndex: number | undefined = undefined;

  private readonly life = new ScreenLife();
  private bar: TopTabBar | null = null;
  private pages: ScrollView | null = null;
  private offset = 0;
  private stopWaiting = () => {};

  constructor(props: Props) {
    super(props);
    this.subTitles = props.subPages.map(page => ({ title: page.props.title || " ", isSelected: false }));
    this.currentIndex = Math.max(
      0,
      props.subPages.findLastIndex(page => page.props.defaultView),
    );
    if (this.subTitles.length > 0) this.subTitles[this.currentIndex].isSelected = true;
    makeObservable<this, "settle">(this, { currentIndex: observable, onTabbarClick: action, settle: action });
  }

  override componentDidMount(): void {
    this.onTabbarClick(this.currentIndex);
  }

  override componentWillUnmount(): void {
    this.life.end();
  }

  readonly onTabbarClick = (index: number): void => {
    this.refreshIndex = index === this.pageAtOffset() ? undefined : index;
    this.currentIndex = index;
    this.pages?.scrollTo({ x: index * device().width, y: 0 });
    this.report();
  };

  readonly _onMomentumScrollEnd = ({ nativeEvent }: ScrollEvent): void => {
    this.offset = nativeEvent.contentOffset.x;
    this.settle();
  };

  /** A browser never tells that a swipe has ended, so pages that stay in place have settled too. */
  private readonly onScroll = ({ nativeEvent }: ScrollEvent): void => {
    const { x } = nativeEvent.contentOffset;
    if (x === this.offset) return;
    this.offset = x;
    this.stopWaiting();
    this.stopWaiting = this.life.after(SETTLED, () => {
      const page = x / device().width;
      if (Math.abs(page - Math.round(page)) < 0.01) this.settle();
    });
  };

  private settle(): void {
    this.stopWaiting();
    const index = this.pageAtOffset();
    const awaited = index === this.refreshIndex;
    this.refreshIndex = undefined;
    this.currentIndex = index;
    this.bar?.selectIndex(index);
    // On an iPhone the pressed title has reported its page already.
    if (isAndroid() || !awaited) this.report();
  }

  private pageAtOffset(): number {
    return Math.round(this.offset / device().width);
  }

  private report(): void {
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
        <ScrollView
          ref={pages => {
            this.pages = pages;
          }}
          horizontal
          pagingEnabled
          directionalLockEnabled
          removeClippedSubviews
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
          onMomentumScrollEnd={this._onMomentumScrollEnd}
        >
          {subPages.map((page, index) => (
            <Observer key={`subPage_${index}`}>
              {() => (
                // A screen reader stays on the page that is seen.
                <View aria-hidden={index !== this.currentIndex} style={styles.page}>
                  {page}
                </View>
              )}
            </Observer>
          ))}
        </ScrollView>
      </View>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  container: { flex: 1, width, backgroundColor: colours.groundCool },
  page: { width },
}));
