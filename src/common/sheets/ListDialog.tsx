/*
 * Shows a small menu in a modal layer and reports the tapped row to the owner. showDialog() and
 * hideDialog() only flip `visible`; the rows stay those of creation. The box is sized from the
 * number of rows up to a limit, beyond which the list scrolls.
 */
import { Component, type ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { device } from "../../phone/device";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { BaseStyle, THEME } from "../Theme";
import { type OwnDrawing, RowList } from "./RowList";
import { RowSource } from "./RowSource";
import { TextRow } from "./TextRow";

interface Props<Row> extends OwnDrawing<Row> {
  /** Read once, when the dialog is created. */
  datas?: readonly Row[];
  onItemClick?(row: Row, section: number, rowId: string): void;
  /** Places the list inside the layer that covers the window. */
  style?: StyleProp<ViewStyle>;
  listViewStyle?: StyleProp<ViewStyle>;
}

/**
 * These must match what is drawn, because boxHeight() works out the height from them without
 * measuring: ROW goes to TextRow as its least height.
 */
const ROW = 42;
const LINE = 0.5;

/** A small list over the screen, such as the menu of a title bar's button. A tap on a row closes it. */
export class ListDialog<Row = string> extends Component<
  Props<Row>,
  { visible: boolean; dataSource: RowSource<Row> }
> {
  /**
   * Props are already set when this runs, since the Component constructor assigns them before the
   * fields.
   */
  override state = { visible: false, dataSource: new RowSource(this.props.datas) };

  showDialog(): void {
    this.setState({ visible: true });
  }

  readonly hideDialog = (): void => this.setState({ visible: false });

  override render() {
    // `listViewStyle` stands last in the list's styles, so a height given there replaces the one
    // worked out.
    const { style, listViewStyle, listViewBgImg, renderRow, renderSeparator } = this.props;
    const { visible, dataSource } = this.state;
    return (
      <ModalFrame
        visible={visible}
        animationType="fade"
        onOutsideTap={this.hideDialog}
        onBackKey={this.hideDialog}
        style={[styles.layer, style]}
      >
        <Pressable accessible={false} onPress={this.hideDialog}>
          <RowList
            source={dataSource}
            renderRow={renderRow ?? this.renderText}
            renderSeparator={renderSeparator ?? renderLine}
            picture={listViewBgImg}
            resizeMode="stretch"
            style={[styles.box, { height: this.boxHeight() }, !listViewBgImg && styles.plain, listViewStyle]}
          />
        </Pressable>
      </ModalFrame>
    );
  }

  private boxHeight(): number {
    const rows = this.state.dataSource.getRowCount();
    const most = 0.6 * device().height;
    // Three plain rows give 42.5 × 3 = 127.5. In a window 800 high the limit is 480, so twelve
    // rows, at 510, are cut to that and scroll. No rows give a height of 0.
    if (!this.props.listViewBgImg) return Math.min((ROW + LINE) * rows, most);
    // Lines are counted between rows only: three rows give 126 + 1 + 24 = 151. RowList puts
    // margins of 10 above and below rows on a picture, which use 20 of the 24. These are added
    // after the limit, so the box can pass it.
    return Math.min(ROW * rows + LINE * (rows - 1), most) + 24;
  }

  private readonly renderText = (row: Row, section: number, rowId: string): ReactNode => (
    <TextRow
      text={String(row)}
      height={ROW}
      onPress={() => {
        // The menu is told to hide before the owner is called, so the owner may open something
        // else from its callback without closing the menu itself.
        this.hideDialog();
        this.props.onItemClick?.(row, section, rowId);
      }}
    />
  );
}

const renderLine = () => <View style={[BaseStyle.hLine, styles.line]} />;

/**
 * The width of the box is fixed at 0.8 of the window; its height comes from render().
 */
const styles = makeStyles(({ width }) => ({
  layer: { padding: 15 },
  box: { width: 0.8 * width },
  // Nothing dims the screen behind, so the shadow sets the box off.
  plain: {
    overflow: "hidden",
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 2px 12px rgba(0,0,0,0.2)",
  },
  line: { marginHorizontal: THEME.space.pagePadding },
}));
