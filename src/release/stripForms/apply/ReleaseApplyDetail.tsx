/*
 * Applies for a new strip or changes an existing one, with the same form for both. `StripDraft`
 * holds what is typed and chosen, `FormPhotos` the pictures, and `ReadStrip` the strip as it was
 * last read. On sending, the draft is checked, the resident confirms, and the request passes
 * through `filingInto` and `ReadStrip` before it reaches the server. `draft.isNew` selects the
 * checks, the question, the server path and the opener's callback, so a new difference between the
 * two cases belongs in those places too.
 */
import { createRef, type ReactNode } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import type { PagedList } from "../../../common/lists/PagedList";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { namedCamera } from "../../../common/permissions";
import { FormPhotos } from "../../../common/photos/FormPhotos";
import { listFrom } from "../../../common/replies";
import { TextField } from "../../../common/TextField";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { filingInto } from "../../../property/forms/filingInto";
import { ReleaseStatementView } from "../../ReleaseStatementView";
import type { ReleaseStripDetailRows } from "../../strips/detail/ReleaseStripDetailRows";
import type { ReleaseStrip } from "../../strips/ReleaseStrip";
import { askWithPhotos, MOST_PHOTOS } from "../askWithPhotos";
import { ChangedStrip } from "../ChangedStrip";
import { ReadStrip } from "../ReadStrip";
import { StripForm } from "../StripForm";
import { type StripFormParams, sendAboutStrip } from "../sendAboutStrip";
import { DayRow } from "./DayRow";
import { RoomRow } from "./RoomRow";
import { StripDraft } from "./StripDraft";

const STATEMENT =
  "放行物品我已确认完毕，允许搬出，若因此物品放行引发的纠纷和造成的一切后果，其责任均由本人承担，与物业无关。特此说明！";

interface ApplyParams extends StripFormParams {
  xid?: string;
  unitId?: string;
  userId?: string;
  /** The strip to change; without it a new one is applied for. */
  detailParams?: ReleaseStripDetailRows;
  getNewStatus?(): void;
  /** Reloads the list after a new strip. */
  needRefresh?(refresh: boolean): void;
  strips?: PagedList<ReleaseStrip>;
}

/** Asks for leave to carry goods out of the estate, or changes what was asked. */
export class ReleaseApplyDetail extends CommunityBasePage<ApplyParams> {
  override titleLabel = { title: "放行申请" };
  /**
   * Must stay above `photos`: fields are initialised in order, and `photos` reads
   * `this.draft.pictures` straight away.
   */
  private readonly draft = new StripDraft(this.params.unitId, this.params.detailParams);
  private readonly file = filingInto(this.params.strips);
  private readonly photos = new FormPhotos(this.life, {
    most: MOST_PHOTOS,
    held: this.draft.pictures.map(path => ({ path })),
    camera: namedCamera,
  });
  /**
   * Runs when somebody else has changed the strip. The draft gets both versions, the one read
   * before and the present one.
   */
  private readonly strip = new ReadStrip(this.params.xid, this.params.strip, (before, now) => {
    this.draft.follow(before, now);
    // Takes over the new photos only if the resident hasn't touched the old ones. `String` joins
    // an array with commas: paths a and b equal the former images a and b, and are replaced. With
    // c added, "a,b,c" differs from "a,b", and the resident's own selection stays.
    if (String(this.photos.paths) === String(before.images))
      this.photos.list = listFrom(now.images).map(path => ({ path }));
  });
  private readonly reason = createRef<TextInput>();
  private readonly items = createRef<TextInput>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(() => {
      this.reason.current?.focus();
      this.draft.houses.load();
    });
    // The form can stay open over midnight, so the draft's day is looked at again on return as
    // well as in `send`.
    whenSeenAgain(this.life, this.props.navigation, this.draft.keepToday);
  }

  /**
   * Gives the message for the first thing that is missing, or undefined when the form can be sent.
   * The house comes last because finding it may take a request, which an empty reason or empty
   * goods shouldn't cost.
   */
  private async missing(): Promise<string | undefined> {
    const { draft } = this;
    if (!draft.reason) return "请输入放行事由";
    if (!draft.items) return "请输入放行物品名称及数量";
    // Asked only of a new strip. A change isn't stopped here for its day.
    if (draft.isNew && draft.isOver()) return "请选择放行日期";
    // The host may not have told the houses when the form opened.
    if (!draft.house) await this.waitFor(draft.houses.load());
    // Read a second time because the load just above may have supplied the house.
    if (draft.house) return undefined;
    return draft.isNew ? "请选择房屋" : "未找到该房屋，无法提交";
  }

  /**
   * A new strip refreshes the opener's list, while a changed one asks the opener for its new
   * status. Both callbacks are optional.
   */
  private readonly tellOpener = (): void => {
    const { getNewStatus, needRefresh } = this.params;
    if (this.draft.isNew) needRefresh?.(true);
    else getNewStatus?.();
  };

  private readonly send = async (): Promise<void> => {
    const { draft } = this;
    // Has to come before `missing`, so that the checks judge the day as this leaves it.
    draft.keepToday();
    const message = await this.missing();
    if (message) {
      systemAlert({ title: "提示", message, buttons: [{ text: "确定" }] });
      return;
    }
    const text = draft.isNew ? "确定申请物品放行？" : "修改申请将需要重新审批，继续吗？";
    if (!(await this.asks({ title: "", text }))) return;
    const { userId, xid } = this.params;
    const path = draft.isNew ? "releasescrip/add" : "releasescrip/updateReleaseScrip";
    // The draft's parameters are spread last, so a `userId` or `xid` among them would win over the
    // page's.
    const strip = { userId, xid, ...draft.parameters };
    const { paths } = this.photos;
    const { reason, items, date: releaseDate } = draft;
    // Uses the record's field names, hence `date` becomes `releaseDate`. If the request gets no
    // answer, `ReadStrip` remembers these words. Should the server turn out to hold exactly them
    // at the next attempt, it takes the change for the resident's own and not for somebody else's.
    const change = { reason, items, releaseDate };
    // A function and not a promise, so nothing is sent until `file` calls it. The two wrappers
    // nest: `file` on the outside, then the comparison, then the request with its photos.
    const send = () => this.strip.ifUnchanged(() => askWithPhotos(path, strip, paths), change);
    const request = this.file(send, draft.isIt, [draft.reason, ...paths]);
    await sendAboutStrip(this, request, this.tellOpener);
  };

  override renderView(): ReactNode {
    const { draft } = this;
    const rows = (
      <View style={styles.rows}>
        <DayRow date={draft.date} firstDay={draft.firstDay} onChoose={draft.chooseDay} />
        <RoomRow page={this} draft={draft} />
      </View>
    );
    // The children stand above the photos and `rows` below them. Submitting the reason moves the
    // focus to the goods, which is why its keyboard stays open on submit while that of the goods
    // closes.
    return (
      <StripForm page={this} photos={this.photos} action="提交" onSend={this.send} rows={rows}>
        <ChangedStrip of={this.strip} navigation={this.props.navigation} />
        <ReleaseStatementView statement={STATEMENT} />
        <TextField
          ref={this.reason}
          value={draft.reason}
          placeholder="请输入放行事由（必填）"
          placeholderTextColor={colours.grey}
          maxLength={140}
          returnKeyType="next"
          submitBehavior="submit"
          style={styles.reason}
          onChangeText={reason => draft.write({ reason })}
          onSubmitEditing={() => this.items.current?.focus()}
        />
        <TextField
          ref={this.items}
          multiline
          value={draft.items}
          placeholder="请输入放行物品名称及数量(必填）"
          placeholderTextColor={colours.grey}
          maxLength={500}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.items}
          onChangeText={items => draft.write({ items })}
        />
      </StripForm>
    );
  }
}

const field = { paddingHorizontal: 15, fontSize: 16, color: colours.ink, backgroundColor: "white" };

/**
 * The shared look is spread first so that a field can override it. The goods can grow from 45 to
 * 90 with their text; the reason stays one line.
 */
const styles = StyleSheet.create({
  reason: { ...field, height: 45, marginBottom: 1 },
  items: { ...field, minHeight: 45, maxHeight: 90, paddingVertical: 11, textAlignVertical: "top" },
  rows: { marginTop: 10 },
});
