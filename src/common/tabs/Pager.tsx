import { Component, type ReactElement } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { device } from "../../phone/device";
import { ScreenLife } from "../ScreenLife";

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, "contentOffset">>;

interface Props {
  pages: readonly ReactElement[];
  /** Of a page; the window's unless given. */
  width?: number;
  /** The page that is shown first. */
  first?: number;
  /** After the last page comes the first again, and before it the last. */
  loop?: boolean;
  /** Told how far the pages have been moved, in points, while they follow a swipe or turn. */
  onMove?(offset: number): void;
  /** Told each time that the pages have come to rest, also where they were before. */
  onRest?(page: number): void;
  style?: StyleProp<ViewStyle>;
}

/** After this long without a move, in milliseconds, pages count as settled where the phone doesn't say so. */
const SETTLED = 120;

/** Pages side by side, turned by a swipe or by `turnTo`. */
export class Pager extends Component<Props, { page: number }> {
  override state = { page: this.props.first ?? 0 };

  private readonly life = new ScreenLife();
  private view: ScrollView | null = null;
  private offset = this.place(this.state.page);
  /** How many pages have been laid out. */
  private laidOut = 0;
  private stopWaiting = () => {};

  override componentWillUnmount(): void {
    this.life.end();
  }

  /** Pages can only be moved once they have been laid out, and may come later than the pager. */
  private readonly begin = (): void => {
    const { length } = this.props.pages;
    if (this.laidOut === length) return;
    this.laidOut = length;
    this.offset = this.place(this.state.page);
    this.view?.scrollTo({ x: this.offset, y: 0, animated: false });
  };

  /** Answers whether the pages have to move for that. */
  turnTo(page: number, animated = true): boolean {
    const moves = page !== this.pageAtOffset();
    this.setState({ page });
    this.view?.scrollTo({ x: this.place(page), y: 0, animated });
    if (!animated) this.offset = this.place(page);
    return moves;
  }

  private get width(): number {
    return this.props.width ?? device().width;
  }

  private get loops(): boolean {
    return Boolean(this.props.loop) && this.props.pages.length > 1;
  }

  /** In a loop a copy of the last page stands before the first, and one of the first after the last. */
  private place(page: number): number {
    return (page + (this.loops ? 1 : 0)) * this.width;
  }

  private pageAtOffset(): number {
    const { length } = this.props.pages;
    const place = Math.round(this.offset / this.width);
    return this.loops ? (place - 1 + length) % length : place;
  }

  private readonly onMomentumScrollEnd = ({ nativeEvent }: ScrollEvent): void => {
    this.offset = nativeEvent.contentOffset.x;
    this.rest();
  };

  /** A browser never tells that a swipe has ended, so pages that stay in place have settled too. */
  private readonly onScroll = ({ nativeEvent }: ScrollEvent): void => {
    const { x } = nativeEvent.contentOffset;
    if (x === this.offset) return;
    this.offset = x;
    this.props.onMove?.(x);
    this.stopWaiting();
    this.stopWaiting = this.life.after(SETTLED, () => {
      const place = x / this.width;
      if (Math.abs(place - Math.round(place)) < 0.01) this.rest();
    });
  };

  private rest(): void {
    this.stopWaiting();
    const page = this.pageAtOffset();
    this.setState({ page });
    // From a copy to the page that it shows.
    if (this.place(page) !== Math.round(this.offset / this.width) * this.width) this.turnTo(page, false);
    this.props.onRest?.(page);
  }

  override render() {
    const { pages, style } = this.props;
    const { length } = pages;
    const places = this.loops ? [length - 1, ...pages.keys(), 0] : [...pages.keys()];
    const seen = this.state.page + (this.loops ? 1 : 0);
    return (
      <ScrollView
        ref={view => {
          this.view = view;
        }}
        horizontal
        pagingEnabled
        directionalLockEnabled
        keyboardShouldPersistTaps="handled"
        removeClippedSubviews
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={style}
        onContentSizeChange={this.begin}
        onScroll={this.onScroll}
        onMomentumScrollEnd={this.onMomentumScrollEnd}
      >
        {places.map((page, place) => (
          // A screen reader stays on the page that is seen.
          <View key={place} aria-hidden={place !== seen} style={{ width: this.width }}>
            {pages[page]}
          </View>
        ))}
      </ScrollView>
    );
  }
}
