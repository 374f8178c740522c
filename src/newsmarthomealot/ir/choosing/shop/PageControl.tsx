/*
 * Draws a row of dots and holds the current page itself, so that a parent moves it through a ref
 * and needn't render again.
 */
import { Component } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface Props {
  /** The first number stays, whatever is given later. */
  numberOfPages?: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each page, the current one darker. Whoever turns the pages calls `setCurrentPage`. */
export class PageControl extends Component<Props, { currentPage: number }> {
  override state = { currentPage: 0 };
  /**
   * Places from 0, so 4 pages give 0 to 3, and without a number there are no dots.
   */
  private readonly pages = [...Array(this.props.numberOfPages ?? 0).keys()];

  /**
   * Counts from 0, while the spoken label counts from 1: a 2 among 4 pages reads as `第3页，共4页`. The
   * same page again causes no render.
   */
  setCurrentPage(currentPage: number): void {
    if (currentPage !== this.state.currentPage) this.setState({ currentPage });
  }

  override render() {
    const { currentPage } = this.state;
    return (
      <View
        accessible
        accessibilityLabel={`第${currentPage + 1}页，共${this.pages.length}页`}
        style={[styles.row, this.props.style]}
      >
        {this.pages.map(page => (
          <View key={page} style={[styles.dot, page === currentPage && styles.current]} />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 9 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: "#D8D8D8" },
  current: { backgroundColor: "#9F9F9F" },
});
