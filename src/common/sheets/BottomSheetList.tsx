/*
 * Shows rows in a sheet at the foot of the window, marks the tapped one and reports the marked
 * position when 确定 is pressed. The owner opens it through a ref by passing a RowSource to
 * showDialog(), usually one from getDataSoucrce(). Rows, visibility and selection live in the
 * state; a tap on a text row moves the selection and leaves the sheet open, while the header
 * buttons close it before they call the owner.
 */
import { Component, type ReactNode } from "react";
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { isAndroid } from "../../phone/device";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { BaseStyle, THEME } from "../Theme";
import { Touch } from "../Touch";
import { type OwnDrawing, RowList } from "./RowList";
import { RowSource } from "./RowSource";
import { TextRow } from "./TextRow";

/** A row's identifier; before the first tap a place as a number may stand for it. */
type Position = string | number;

/**
 * Rows drawn through `renderRow` bypass select(), so for them neither the selection nor
 * `onItemClick` follows a tap.
 */
interface Props<Row> extends OwnDrawing<Row> {
  datas?: readonly Row[];
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The left button's label: "编辑" when empty. */
  leftName?: string;
  onEditClick?(): void;
  /**
   * The first two arguments are fixed at null and 0; the position alone carries the answer.
   */
  onSureClick?(nothing: null, section: number, selectedPos: Position): void;
  /**
   * Called at each tap on a text row, also on the one already selected; `rowId` and `previousPos`
   * then name the same place.
   */
  onItemClick?(row: Row, section: number, rowId: string, previousPos: Position): void;
  /** The selection to begin with. */
  selectedPos?: Position;
  /** Changes nothing: there is one section. */
  selectedSection?: number;
  listViewStyle?: StyleProp<ViewStyle>;
  /** Of the layer that covers the window. */
  style?: StyleProp<ViewStyle>;
}

interface State<Row> {
  visible: boolean;
  dataSource: RowSource<Row>;
  selectedPos: Position;
}

/** A sheet in which a row is chosen and then confirmed with "确定". */
export class BottomSheetList<Row = string> extends Component<Props<Row>, State<Row>> {
  /**
   * `selectedPos` is read from the props here and not again, so a later change of that prop does
   * not move the mark.
   */
  override state: State<Row> = {
    visible: false,
    dataSource: this.getDataSoucrce(),
    selectedPos: this.props.selectedPos ?? 0,
  };

  /**
   * Reads `datas` at each call, so an owner gets the rows of its latest drawing. Without `datas`
   * the source is empty.
   */
  getDataSoucrce(): RowSource<Row> {
    return new RowSource(this.props.datas);
  }

  /**
   * Rows and visibility change in one update, so the sheet does not open with the old rows. The
   * selection stays as the last tap left it.
   */
  showDialog(dataSource: RowSource<Row>): void {
    this.setState({ dataSource, visible: true });
  }

  /**
   * An arrow function, so that it keeps its `this` when it is passed as a handler.
   */
  readonly hideDialog = (): void => this.setState({ visible: false });

  /** Replaces the rows, and goes on once they are drawn. */
  setDatas(dataSource: RowSource<Row>, then?: () => void): void {
    // React runs `then` after the update is committed, so it finds the new rows in place.
    this.setState({ dataSource }, then);
  }

  private readonly edit = (): void => {
    this.hideDialog();
    this.props.onEditClick?.();
  };

  private readonly confirm = (): void => {
    this.hideDialog();
    // Hiding touches only `visible`, so the selection read after it is still the one the user saw.
    this.props.onSureClick?.(null, 0, this.state.selectedPos);
  };

  private select(row: Row, section: number, rowId: string): void {
    // Taken before setState so that the owner learns the old place: with 1 selected, a tap on the
    // third row reports "2" and 1.
    const previousPos = this.state.selectedPos;
    this.setState({ selectedPos: rowId });
    this.props.onItemClick?.(row, section, rowId, previousPos);
  }

  override render() {
    // The owner's styles come last in their arrays and so win over the sheet's own.
    const { style, listViewStyle, listViewBgImg, renderRow, renderSeparator } = this.props;
    return (
      <ModalFrame
        visible={this.state.visible}
        dim="rgba(0,0,0,0.7)"
        animationType="fade"
        onOutsideTap={this.hideDialog}
        onBackKey={this.hideDialog}
        style={[styles.layer, style]}
      >
        {/* What takes no tap of its own closes the sheet, as the dimmed screen does. */}
        <Pressable accessible={false} style={styles.sheet} onPress={this.hideDialog}>
          {this.renderHeader()}
          <RowList
            source={this.state.dataSource}
            renderRow={renderRow ?? this.renderText}
            renderSeparator={renderSeparator ?? renderLine}
            picture={listViewBgImg}
            resizeMode="cover"
            style={[listViewBgImg ? styles.pictured : styles.plain, listViewStyle]}
          />
        </Pressable>
      </ModalFrame>
    );
  }

  /**
   * The two buttons take their own taps. The title does not, so a tap on it reaches the Pressable
   * around the header and closes the sheet.
   */
  private renderHeader(): ReactNode {
    const { title, titleStyle, leftName } = this.props;
    return (
      <View style={styles.header}>
        <Touch style={styles.button} onPress={this.edit}>
          <Text style={styles.buttonText}>{leftName || "编辑"}</Text>
        </Touch>
        <Text numberOfLines={1} style={[styles.title, titleStyle]}>
          {title}
        </Text>
        <Touch style={styles.button} onPress={this.confirm}>
          <Text style={styles.buttonText}>确定</Text>
        </Touch>
      </View>
    );
  }

  /**
   * Both sides are compared as text, so a starting position of 1 marks the row "1". Rows that are
   * objects need `renderRow`, since String() would show no useful text for them.
   */
  private readonly renderText = (row: Row, section: number, rowId: string): ReactNode => (
    <TextRow
      text={String(row)}
      selected={rowId === String(this.state.selectedPos)}
      onPress={() => this.select(row, section, rowId)}
    />
  );
}

const renderLine = () => <View style={[BaseStyle.hLine, styles.line]} />;

/** What stays free under the list: on a tall iPhone the home indicator lies there. */
const under = () => (isAndroid() ? 10 : ScreenUtil.getTabBarBottom());

/**
 * The plain list adds the free strip to its height and pads it away again: in a window 800 high
 * with a strip of 34 it is 354 high, with 320 for rows on white that reaches the edge. Behind a
 * picture the strip is a margin instead, so the picture ends above it.
 */
const styles = makeStyles(({ width, height }) => ({
  layer: { justifyContent: "flex-end" },
  sheet: { width, alignItems: "center" },
  header: {
    width,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: THEME.colorStyle.irPageColor,
  },
  button: { padding: 15 },
  buttonText: { fontSize: 15, color: THEME.colorStyle.focusTextColor },
  title: { flex: 1, fontSize: 16, color: THEME.colorStyle.textColor, textAlign: "center" },
  plain: { width, height: 0.4 * height + under(), paddingBottom: under(), backgroundColor: "white" },
  pictured: { width: 0.8 * width, height: 0.4 * height, marginBottom: under() },
  line: { marginLeft: THEME.space.pagePadding },
}));
