import { Component, createRef } from "react";
import { BottomSheetList } from "../../common/sheets/BottomSheetList";

interface Props {
  title: string;
  options: readonly string[];
  /** Where the choice starts. The sheet then keeps its own: another start takes another `key`. */
  start: number;
  onChoose(place: number): unknown;
}

/** A setting's options. One that was tapped stays chosen when the sheet is left without "确定". */
export class OptionSheet extends Component<Props> {
  private readonly sheet = createRef<BottomSheetList>();

  readonly open = (): void => {
    const sheet = this.sheet.current;
    sheet?.showDialog(sheet.getDataSoucrce());
  };

  override render() {
    const { title, options, start, onChoose } = this.props;
    return (
      <BottomSheetList
        ref={this.sheet}
        title={title}
        leftName="取消"
        datas={options}
        selectedPos={start}
        onSureClick={(_, __, place) => onChoose(Number(place))}
      />
    );
  }
}
