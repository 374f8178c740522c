/*
 * Shows the form for a work travel application and sends it off. `TravelApplication` holds the
 * answers and the rows write into it; the days and hours are asked for through a single
 * `TimeQuestion`, reached by a ref. Submitting runs from `send` through `sendApplication` to
 * `apply`, which uploads the photo and then adds the pass with its address.
 */
import { createRef, type ReactNode } from "react";
import { DateFormat } from "../../common/DateFormat";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { uploadByHost } from "../../common/photos/hostUpload";
import { PhotoForm } from "../../common/photos/PhotoForm";
import type { Answer } from "../../common/Requests";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { HouseSheetRow } from "../form/HouseSheetRow";
import { PhotoRow } from "../form/PhotoRow";
import { SheetRow } from "../form/SheetRow";
import { SpanRow } from "../form/SpanRow";
import { type ApplicationParams, addPass, sendApplication } from "../form/sendApplication";
import { TextRow } from "../form/TextRow";
import { TimeQuestion } from "../form/TimeQuestion";
import type { SpanEnd } from "../form/TimeSpan";
import { YesNoRow } from "../form/YesNoRow";
import { frequencies, TravelApplication } from "./TravelApplication";

/** Applies for travelling to work. */
export class ReturnToWorkApplyPage extends CommunityBasePage<ApplicationParams> {
  override titleLabel = { title: "新增复工出行申请" };
  /**
   * Has to stand above `draft`, because fields are set up in order and the draft is built from it.
   * Without parameters it is an empty object.
   */
  private readonly base = this.params.params ?? {};
  private readonly draft = new TravelApplication(this.base, this.life);
  /**
   * Empty until the page is drawn, hence the `?.` at each use.
   */
  private readonly clock = createRef<TimeQuestion>();

  override componentDidMount(): void {
    super.componentDidMount();
    // Not awaited, so the form is usable while the houses load.
    this.loadHouses();
  }

  private async loadHouses(): Promise<void> {
    const { house } = this.draft;
    await this.life.until(house.load());
    // A house that is already chosen when the list arrives is kept. Otherwise the first one is
    // taken, which is undefined for an empty list.
    if (!house.chosen) house.choose(house.list[0]);
  }

  /**
   * Asks for the day without a time of day; `askHour` does the reverse. `which` says whether the
   * answer is the first or the last end of the span.
   */
  private readonly askDay = (which: SpanEnd): void =>
    this.clock.current?.ask("选择时间", day => this.draft.chooseDay(which, day), { timeOfDay: false });

  private readonly askHour = (which: SpanEnd): void =>
    this.clock.current?.ask("选择时间", time => this.draft.chooseHour(which, time), { day: false });

  /** The photo goes up first. What is sent is what stood in the form when it was checked. */
  private async apply(): Promise<Answer<unknown>> {
    // Must stay above the `await`: read afterwards, the fields could hold changes made during the
    // upload.
    const { fields, proof } = this.draft;
    const uploaded = await uploadByHost(proof.paths, this.base);
    // A failed upload becomes the answer of the whole attempt, and no application is sent.
    if (!uploaded.ok) return uploaded;
    // The address comes after the spread so that it wins over a `proveImg` among the fields. Only
    // the first uploaded photo counts; with none it is an empty string.
    return addPass({ ...fields, proveImg: uploaded.data[0] ?? "" });
  }

  /**
   * `missing` is read at the moment of the press. `apply` goes along as a function, so the upload
   * doesn't start before `sendApplication` calls it.
   */
  private readonly send = (): Promise<void> => sendApplication(this, this.draft.missing, () => this.apply());

  override renderView(): ReactNode {
    // Name and phone number have no handler below: they are shown but can't be changed here.
    // `TimeQuestion` stands beside the form and not inside it, and serves both span rows.
    const { draft } = this;
    return (
      <>
        <PhotoForm photos={draft.proof} action="提交申请" onSubmit={this.send}>
          <ChoiceRow required label="申请人" value={draft.name} placeholder="" />
          <ChoiceRow required label="手机号" value={draft.phone} placeholder="" />
          <HouseSheetRow page={this} house={draft.house} label="房屋信息" onChoose={draft.house.choose} />
          <SpanRow
            label="出行日期"
            span={draft.days}
            names={{ begin: "第一天", end: "最后一天" }}
            written={DateFormat.getDateNoneHourStr}
            onPress={this.askDay}
          />
          <SpanRow
            label="出行时间"
            span={draft.hours}
            names={{ begin: "每天开始时间", end: "每天结束时间" }}
            written={DateFormat.getDateOnlyHourStr}
            onPress={this.askHour}
          />
          <SheetRow
            required
            label="每天出入次数"
            value={draft.frequency}
            items={frequencies}
            onChoose={draft.chooseFrequency}
          />
          <YesNoRow required label="是否居家隔离" value={draft.isIsolated} onChoose={draft.chooseIsolation} />
          <TextRow
            label="出行车牌号"
            placeholder="选填"
            maxLength={10}
            value={draft.plate}
            onChangeText={draft.writePlate}
          />
          <PhotoRow required label="上传证明" photos={draft.proof} navigation={this.props.navigation} />
        </PhotoForm>
        <TimeQuestion ref={this.clock} page={this} />
      </>
    );
  }
}
