/*
 * Loads a camera's recording settings, lets them be edited as texts on the screen and sends them
 * all together on "完成". `valuesFrom` turns the answer into one text per row, `change` replaces the
 * text at one place, and `configFrom` turns the list back. The row's place ties these together: a
 * row that moves in `recordingRows` has to move in `sliderScales`, `SOUND` and both conversions
 * too.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { ServerReply } from "../../common/Requests";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { askOpenCamera, type OpenCamera } from "../askCamera";
import { AccessFailedRow } from "../rows/AccessFailedRow";
import { OptionSheet } from "../rows/OptionSheet";
import { sliderScales } from "../rows/sliderScales";
import { XMSliderCell } from "../rows/XMSliderCell";
import { configFrom, type RecordingConfig, recordingRows, valuesFrom } from "./recordingRows";

interface State {
  /** Of the rows, by their place; none until the camera has told them. */
  values: readonly string[];
  /**
   * Set when a load brought no data; the row for trying again shows then.
   */
  failed: boolean;
}

/**
 * The place of "录像音频" in `recordingRows`, the one switch there.
 */
const SOUND = 6;

/** How a camera records. Nothing reaches it before "完成". */
export class XMAdditionalConfigure extends CommunityBasePage<OpenCamera, State> {
  override titleLabel = { title: "高级设置" };
  override rightButton1 = { title: "完成" };
  override state: State = { values: [], failed: false };
  private readonly sheets: (OptionSheet | null)[] = [];

  // The host's tab bar stays as the settings have left it.
  override componentDidMount(): void {
    this.afterOpening(this.load);
  }

  private ask<T = ServerReply>(requestId: XMRequestId, parameters: object = {}) {
    return askOpenCamera<T | null>(this, requestId, { deviceSN: this.params.sn, ...parameters });
  }

  private readonly load = async (): Promise<void> => {
    const answer = await this.waitFor(this.ask<RecordingConfig>(XMRequestCode.GET_ADDITIONAL_CONFIGURE));
    // An answer that is ok but carries no data counts as a failure here as well.
    const config = answer.ok && answer.data;
    this.setState({ values: config ? valuesFrom(config) : [], failed: !config });
    if (!answer.ok) this.tell(answer);
  };

  override async _rightBtnPress1(): Promise<void> {
    const { values } = this.state;
    // An empty list means that nothing was loaded. Without this check `configFrom` would build
    // settings out of nothing and send them to the camera.
    if (values.length === 0) return;
    const saved = await this.submit(this.ask(XMRequestCode.ADDITIONAL_CONFIGURE, configFrom(values)));
    if (saved) this.showToast(saved.data?.desc);
  }

  /**
   * Works on the state that the updater is given, so slider movements in quick succession each
   * build on the newest list. `valueAfter` gets the old text, which the switch needs and the
   * sliders and choices ignore.
   */
  private change(place: number, valueAfter: (value: string) => string): void {
    this.setState(({ values }) => ({
      values: values.map((value, at) => (at === place ? valueAfter(value) : value)),
    }));
  }

  /**
   * The place is fixed, as the cell doesn't hand over its `rowID` for a switch.
   */
  private readonly openVolume = (): void => this.change(SOUND, value => (value === "0" ? "1" : "0"));

  /**
   * For row "4" a position of 0.5 gives 5 + round(57.5) = 63, kept as "63". The text goes back
   * through `positionOf` when the slider is drawn, so it settles on whole units.
   */
  private readonly sliderValueChanged = (rowID: string, position: number): void =>
    this.change(Number(rowID), () => String(sliderScales[rowID].valueAt(position)));

  override renderView(): ReactNode {
    const { values, failed } = this.state;
    return (
      <ScrollView style={styles.page}>
        {failed && <AccessFailedRow onRetry={this.load} />}
        {values.map((value, place) => (
          <XMSliderCell
            key={recordingRows[place].name}
            rowID={String(place)}
            rowType={recordingRows[place].type}
            rowName={recordingRows[place].name}
            rowValue={value}
            openVolume={this.openVolume}
            sliderValueChanged={this.sliderValueChanged}
            onPress={() => this.sheets[place]?.open()}
          />
        ))}
        {values.map((value, place) => {
          // Sliders and the switch have no options and get no sheet; their places in `sheets` stay
          // empty, which the `?.` at the press allows for.
          const { name, options } = recordingRows[place];
          if (!options) return null;
          return (
            <OptionSheet
              key={name}
              ref={sheet => {
                this.sheets[place] = sheet;
              }}
              title={name}
              options={options}
              start={options.indexOf(value)}
              onChoose={chosen => this.change(place, () => options[chosen])}
            />
          );
        })}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
