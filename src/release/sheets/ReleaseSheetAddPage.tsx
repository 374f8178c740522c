/*
 * Collects an application to carry large things out and sends it. The draft holds the date, the
 * reason and the items, while the house and the photos keep their own state in FormHouse and
 * FormPhotos. Input goes through write into the observable draft, which the form reads back when
 * it renders. On submitting, send passes the first missing answer to sendForm together with the
 * way to send: the photos are uploaded first, and apply then posts the form with the resulting
 * image list.
 */
import { action, observable } from "mobx";
import { createRef, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { colours } from "../../common/colours";
import { DateFormat } from "../../common/DateFormat";
import { FormHouse } from "../../common/houses/FormHouse";
import { HouseRow } from "../../common/houses/HouseRow";
import { isPastDay } from "../../common/isPastDay";
import type { PagedList } from "../../common/lists/PagedList";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { FormPhotos } from "../../common/photos/FormPhotos";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { DateQuestion } from "../../common/pickers/DateQuestion";
import { type Answer, any200, NO_REPLY, post } from "../../common/Requests";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { TextInputRow } from "../../common/rows/TextInputRow";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { filingInto } from "../../property/forms/filingInto";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { ReleaseStatementView } from "../ReleaseStatementView";
import type { ReleaseSheetModel } from "./ReleaseSheetModel";

/** By then the screen has slid in. */
const OPENING = 500;
const STATEMENT =
  "放行物品我已确认完毕，允许搬出，若因此引发的纠纷和造成的一切后果均由本人承担，与物业无关。特此说明！";

/**
 * Every field is optional, so the code has to manage without each of them: callback is called only
 * if present, and the picture is left out of the request when there is none.
 */
interface SheetFormParams extends Params {
  xid?: string;
  /** The community whose office is asked. */
  unitId?: string;
  /** The resident's picture. */
  headImageUrl?: string;
  /** Reloads the list. */
  callback?(): void;
  list?: PagedList<ReleaseSheetModel>;
}

/** Asks to carry large things out of the estate. */
export class ReleaseSheetAddPage extends CommunityBasePage<SheetFormParams> {
  override titleLabel = { title: "放行申请" };
  private readonly house = new FormHouse(this.params.unitId);
  private readonly photos = new FormPhotos(this.life);
  private readonly draft = observable({
    /** The beginning of the chosen day, in epoch milliseconds. */
    releaseDate: undefined as number | undefined,
    reason: "",
    items: "",
  });
  /**
   * Made once from the list the opener passed, and used for each attempt to send from this screen.
   */
  private readonly file = filingInto(this.params.list);
  private readonly calendar = createRef<DateQuestion>();

  override componentDidMount(): void {
    super.componentDidMount();
    // The house is loaded only after the delay, so the form is first drawn without waiting for it.
    // Until a house with an address is there, missing() asks for one.
    this.loadAfter(OPENING, this.house.load);
  }

  private readonly askDate = (): void => {
    const take = (day: Date) => this.write({ releaseDate: day.getTime() });
    // The ref is filled once DateQuestion at the end of renderView has mounted; before that the
    // optional call does nothing. The answer comes back through take, and a day is asked for
    // without a time.
    this.calendar.current?.ask("选择离开日期", new Date(), take, { timeOfDay: false });
  };

  /**
   * Changing the draft inside one action lets observers react once to all the changes together.
   * Fields that aren't named keep their values.
   */
  private readonly write = action((changes: Partial<typeof this.draft>) => {
    Object.assign(this.draft, changes);
  });

  /**
   * Returns the text for the first gap, in the order the fields stand on the form, or undefined
   * when the form is complete. Photos aren't demanded.
   */
  private missing(): string | undefined {
    const { releaseDate, reason, items } = this.draft;
    if (!this.house.current?.address) return "请选择房屋";
    // The date is tested again on sending because a form left open past midnight can hold a day
    // that was valid when it was chosen.
    if (!releaseDate || isPastDay(releaseDate)) return "请选择离开日期";
    if (!reason) return "请填写放行事由";
    return items ? undefined : "请填写大件物品名称";
  }

  private readonly apply = async (imgList: string[]): Promise<Answer<unknown>> => {
    const { xid, headImageUrl } = this.params;
    const { releaseDate, reason, items } = this.draft;
    // The date goes out as epoch milliseconds. The spread at the end adds userIcon only for a
    // non-empty address; for an empty or missing one it adds no key at all.
    const answer = await post(
      ServiceUrlTable.URL_WY2_SERVICE.releaseSheetAdd,
      {
        xid,
        unitId: this.house.current?.uid,
        roomCode: this.house.current?.rid,
        releaseDateStamp: releaseDate,
        reason,
        items,
        imgList,
        ...(headImageUrl && { userIcon: headImageUrl }),
      },
      any200,
    );
    // The platform's reasons aren't meant for residents; those of a failed upload are.
    return answer.ok ? answer : { ok: false, reply: { code: answer.reply?.code }, desc: NO_REPLY };
  };

  /**
   * Tells whether a listed sheet matches this draft, by its content, as the draft has no id to
   * compare. The sheet's date is text and the draft's is a number, so it is parsed first; text
   * that gives no date yields undefined, which can't equal a chosen day.
   */
  private readonly isIt = ({ releaseDate, ...sheet }: ReleaseSheetModel): boolean =>
    sheet.reason === this.draft.reason &&
    sheet.items === this.draft.items &&
    sheet.buildingName === this.house.current?.building_name &&
    sheet.roomName === this.house.current?.room_name &&
    DateFormat.parserDateString(releaseDate)?.getTime() === this.draft.releaseDate;

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.missing(),
      // Uploading is wrapped in a function so that file decides when it starts. The local photo
      // paths go along separately, since the sheet comparison doesn't look at pictures.
      send: () => this.file(() => this.photos.uploadThen(this.apply), this.isIt, this.photos.paths),
      reload: () => this.params.callback?.(),
      success: "提交成功",
    });

  override renderView(): ReactNode {
    const { draft } = this;
    return (
      <>
        <PhotoForm photos={this.photos} onSubmit={this.send}>
          <ReleaseStatementView statement={STATEMENT} colour={colours.red} />
          <HouseRow page={this} house={this.house} label="当前房屋" />
          <ChoiceRow
            label="离开日期"
            value={draft.releaseDate ? DateFormat.formatDate(draft.releaseDate, "yyyy-MM-dd") : ""}
            onPress={this.askDate}
          />
          <TextInputRow
            placeholder="请输入放行事由"
            maxLength={10}
            textInputValue={draft.reason}
            textInputFontSize={15}
            textInputStyle={styles.reason}
            enableLineTop={false}
            style={styles.row}
            onChangeText={reason => this.write({ reason })}
            onClearText={() => this.write({ reason: "" })}
          />
          <LongTextInput
            value={draft.items}
            placeholder="请填写大件物品名称(限100字)"
            onChangeText={items => this.write({ items })}
          />
          <PhotoSection photos={this.photos} navigation={this.props.navigation} />
        </PhotoForm>
        <DateQuestion ref={this.calendar} earliest="now" />
      </>
    );
  }
}

/**
 * The row's height and background are given here because TextInputRow receives them through its
 * style prop.
 */
const styles = StyleSheet.create({
  row: { height: 50, backgroundColor: "white" },
  reason: { textAlign: "left" },
});
