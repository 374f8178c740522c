/*
 * Draws a panel at the bottom of the screen with a scrolling row for each item and a cancel row
 * beneath. The holder opens it through a ref with `show`; the state lives in one observable flag,
 * which the drawing reads inside an `Observer`. A tap on an item hides the sheet and then reports
 * the item's index, while the other ways out just hide it.
 */
import { makeObservable, observableRef, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { TextRow } from "./TextRow";

interface Props {
  items?: readonly string[];
  /** A colour for each row; with fewer colours than rows none counts. */
  itemColors?: readonly string[];
  titleColor?: string;
  action(index: number): void;
  /** Runs whenever the sheet hides, before `action`. */
  onHide?(): void;
}

/** A sheet of actions with "取消" below them. */
export class ActionSheet extends Component<Props> {
  isVisible = false;

  constructor(props: Props) {
    super(props);
    // Must come after `super`, when the field has its first value.
    makeObservable(this, { isVisible: observableRef });
  }

  show(): void {
    runInAction(() => {
      this.isVisible = true;
    });
  }

  /**
   * An arrow function, because it is passed on as a bare callback and needs its `this`. It doesn't
   * look whether the sheet is open: `onHide` runs at each call.
   */
  readonly hide = (): void => {
    runInAction(() => {
      this.isVisible = false;
    });
    this.props.onHide?.();
  };

  /**
   * Hiding comes first, so an `action` that shows this sheet again leaves it open; the other order
   * would close it at once.
   */
  private choose(index: number): void {
    this.hide();
    this.props.action(index);
  }

  /**
   * The flag has to be read inside this function for a change to redraw the sheet.
   */
  override render() {
    return <Observer>{() => this.renderSheet()}</Observer>;
  }

  private renderSheet(): ReactNode {
    const { items = [], itemColors = [], titleColor = colours.ink } = this.props;
    // For two items, one colour gives an empty list and three leave the last unused.
    const colors = itemColors.length >= items.length ? itemColors : [];
    return (
      <ModalFrame
        visible={this.isVisible}
        dim={colours.inkFaded}
        onOutsideTap={this.hide}
        style={styles.layer}
      >
        {/* The gap above "取消" closes the sheet, as the dimmed screen does. */}
        <Pressable accessible={false} style={styles.panel} onPress={this.hide}>
          <ScrollView style={styles.rows} contentContainerStyle={styles.gaps}>
            {items.map((item, index) => (
              <TextRow
                key={index}
                height={50}
                style={styles.row}
                text={item}
                color={colors[index] || titleColor}
                onPress={() => this.choose(index)}
              />
            ))}
          </ScrollView>
          <View style={styles.cancel}>
            <TextRow height={50} text="取消" color={titleColor} onPress={this.hide} />
          </View>
        </Pressable>
      </ModalFrame>
    );
  }
}

/**
 * With a height of 800 the panel takes at most 560. Beyond that the rows shrink and scroll, and
 * the cancel row stays in view.
 */
const styles = makeStyles(({ width, height }) => ({
  layer: { justifyContent: "flex-end" },
  panel: { width, maxHeight: 0.7 * height, backgroundColor: colours.ground },
  rows: { flexGrow: 0, flexShrink: 1, marginBottom: 10 },
  gaps: { gap: 1 },
  row: { backgroundColor: "white" },
  cancel: { paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
}));
