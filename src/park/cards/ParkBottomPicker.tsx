/*
 * Shows texts on a wheel in a bottom sheet and hands the chosen one to its owner, who opens the
 * sheet through a ref with `showDialog`. Turning the wheel stores a text, and both the wheel's
 * position and the text handed over are derived from it through `place`, so the two agree even if
 * the wheel was never turned.
 */
import { makeObservable, observableRef, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { colours } from "../../common/colours";
import { PickerSheet } from "../../common/pickers/PickerSheet";
import { Wheel } from "../../common/pickers/Wheel";
import { device } from "../../phone/device";

interface Props {
  datas: readonly string[];
  /** Told one of `datas`: the text under the marker. */
  onSureClick(value: string): void;
  /** Shows "新增". */
  onAddClick?(): void;
}

/** A wheel of texts at the bottom of the window. It opens at the text where it was last left, if that is still there. */
export class ParkBottomPicker extends Component<Props> {
  showDialogState = false;
  title = "";
  /**
   * Outlives the closing of the sheet, also by cancelling.
   */
  value: string | undefined = undefined;

  constructor(props: Props) {
    super(props);
    makeObservable(this, { showDialogState: observableRef, title: observableRef, value: observableRef });
  }

  showDialog(title: string): void {
    this.change({ title, showDialogState: true });
  }

  private change(fields: Partial<Pick<ParkBottomPicker, "title" | "showDialogState" | "value">>): void {
    runInAction(() => Object.assign(this, fields));
  }

  readonly cancleDialog = (): void => this.change({ showDialogState: false });

  /**
   * The sheet closes first, so that it doesn't stay open over what `onAddClick` shows.
   */
  private readonly add = (): void => {
    this.cancleDialog();
    this.props.onAddClick?.();
  };

  private readonly sure = (): void => {
    this.cancleDialog();
    // Needs at least one entry in `datas`, or undefined is handed over.
    this.props.onSureClick(this.props.datas[this.place]);
  };

  private readonly turn = (value: string): void => this.change({ value });

  private get place(): number {
    // `indexOf` gives -1 for a text that is gone or was never set, which becomes 0, the first
    // entry.
    return Math.max(0, this.props.datas.indexOf(this.value ?? ""));
  }

  override render() {
    // The fields are read within the Observer's function, so that a change to them renders the
    // sheet again.
    return <Observer>{() => this.renderSheet()}</Observer>;
  }

  private renderSheet(): ReactNode {
    const { datas, onAddClick } = this.props;
    const { width, height } = device();
    return (
      <PickerSheet
        visible={this.showDialogState}
        title={this.title}
        onCancel={this.cancleDialog}
        onOutsideTap={this.cancleDialog}
        onSure={this.sure}
        onAdd={onAddClick && this.add}
      >
        <Wheel
          entries={datas}
          selected={this.place}
          isLoop={false}
          width={width}
          height={0.2 * height}
          defaultFontSize={16}
          selectedColor={colours.green}
          onSelect={this.turn}
        />
      </PickerSheet>
    );
  }
}
