/*
 * Shows either a form for a new visitor or a read-only view of one already announced, depending on
 * `fromType` and on whether there is a record. What is typed and picked goes into the draft, from
 * which the rows read it back. Submitting gives `sendForm` the draft's first complaint, the upload
 * followed by the posting, and the reload of the list. Both time rows share one dialog, reached
 * through a ref, while the draft decides whether a time is taken.
 */
import { createRef, type ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { DateFormat } from "../../common/DateFormat";
import { HouseRow } from "../../common/houses/HouseRow";
import type { PagedList } from "../../common/lists/PagedList";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { type Answer, any200, post } from "../../common/Requests";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { TextInputRow } from "../../common/rows/TextInputRow";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { filingInto } from "../forms/filingInto";
import { TimeDialog } from "../forms/TimeDialog";
import { officeWording } from "../officeWording";
import { VisitorDraft } from "./VisitorDraft";
import { VisitorFormType, type VisitorRegistrationModel } from "./VisitorRegistrationModel";
import { VisitorRegistrationView } from "./VisitorRegistrationView";
import { type VisitTime, visitorFields, visitTimes } from "./visitorFields";

/** By then the screen has slid in. */
const OPENING = 500;

interface VisitorParams extends Params {
  xid?: string;
  /** The community whose office is told. */
  unitId?: string;
  unitName?: string;
  nextTitle?: string;
  /**
   * One of the values of `VisitorFormType`. Anything but `add` shows the record, if there is one.
   */
  fromType?: number;
  /** Whom to show; nobody when adding. */
  model?: VisitorRegistrationModel;
  /** Reloads the list. */
  callback?(): void;
  /**
   * The list that the screen was opened from. The submission is filed into it.
   */
  list?: PagedList<VisitorRegistrationModel>;
}

/** Announces a visitor to the property office, or shows one. */
export class VisitorRegistrationDetailPage extends CommunityBasePage<VisitorParams> {
  override titleLabel = { title: this.params.nextTitle };
  /**
   * The draft and `file` are built from `life` and `params` while the fields are initialised, so
   * the base class must have set both by then.
   */
  private readonly draft = new VisitorDraft(this.life, this.params.unitId);
  private readonly file = filingInto(this.params.list);
  private readonly clock = createRef<TimeDialog>();

  private get isAdding(): boolean {
    return this.params.fromType === VisitorFormType.add;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // The houses are needed for the form alone, so viewing a record asks for none.
    this.loadAfter(OPENING, () => (this.isAdding ? this.draft.house.load() : undefined));
  }

  /**
   * The wheels start at the earliest time that the other end allows. With an end on 27 May at
   * 10:00, the beginning starts at 20 May 10:00, or at the present time if that is later.
   */
  private askTime(which: VisitTime): void {
    const { draft } = this;
    // Passes on the draft's answer: a text is a refusal and leaves the old time in place,
    // undefined means that the time is stored.
    const take = (time: Date) => draft.setTime(which, time.getTime());
    this.clock.current?.ask(`选择${visitTimes[which]}`, draft.firstTime(which), take);
  }

  /**
   * Runs once the photo is uploaded and takes the first address, as the draft holds one photo at
   * most. It is an arrow function because it is handed over without its object.
   */
  private readonly register = ([face]: string[]): Promise<Answer<unknown>> => {
    const { xid, unitId } = this.params;
    const { visitorAdd } = ServiceUrlTable.URL_WY2_SERVICE;
    return post(visitorAdd, { xid, unitId, ...this.draft.fields(face) }, any200);
  };

  /**
   * `missing` is read at each press and not when the form is drawn, because it depends on the
   * clock: an end time that was fine when chosen may have passed by now.
   */
  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.draft.missing,
      // `isIt` compares name, phone, plate, house and times, but neither the reason nor the photo,
      // so these two are handed over separately.
      send: () =>
        this.file(() => this.draft.photos.uploadThen(this.register), this.draft.isIt, [
          this.draft.reason,
          ...this.draft.photos.paths,
        ]),
      reload: () => this.params.callback?.(),
      success: "提交成功",
      ...officeWording(),
    });

  override renderView(): ReactNode {
    const { model, unitName } = this.params;
    // Without a record there is nothing to view, so the form appears even when `fromType` doesn't
    // ask for adding.
    if (this.isAdding || !model) return this.renderForm();
    return <VisitorRegistrationView model={model} unitName={unitName} navigation={this.props.navigation} />;
  }

  /**
   * The dialog wraps the form, so `clock` is filled while the form is shown and stays null in the
   * read-only view.
   */
  private renderForm(): ReactNode {
    const { draft } = this;
    return (
      <TimeDialog ref={this.clock} page={this} earliest="now">
        <PhotoForm photos={draft.photos} onSubmit={this.send}>
          <HouseRow page={this} house={draft.house} label="当前房屋" />
          {visitorFields.map(({ name, ...field }) => (
            <TextInputRow
              key={name}
              {...field}
              placeholder="请输入"
              placeholderTextColor={colours.greySoft}
              textInputValue={draft[name]}
              textInputFontSize={15}
              enableLineTop={false}
              style={styles.row}
              onChangeText={text => draft.write(name, text)}
              onClearText={() => draft.write(name, "")}
            />
          ))}
          {this.renderTime("visitTime")}
          {this.renderTime("leaveTime")}
          <LongTextInput
            value={draft.reason}
            placeholder="填写来访事由，便于后续出入管理(非必填)"
            onChangeText={text => draft.write("reason", text)}
          />
          <PhotoSection photos={draft.photos} navigation={this.props.navigation} />
          <Text style={styles.hint}>请提供清晰的人脸照片</Text>
        </PhotoForm>
      </TimeDialog>
    );
  }

  /**
   * A time not yet chosen is undefined and gives an empty value, which keeps it away from the
   * formatter.
   */
  private renderTime(which: VisitTime): ReactNode {
    const at = this.draft[which];
    return (
      <ChoiceRow
        label={visitTimes[which]}
        value={at ? DateFormat.formatDate(at) : ""}
        onPress={() => this.askTime(which)}
      />
    );
  }
}

const styles = StyleSheet.create({
  row: { height: 50, backgroundColor: "white" },
  hint: { marginHorizontal: 15, fontSize: 13, color: colours.grey },
});
