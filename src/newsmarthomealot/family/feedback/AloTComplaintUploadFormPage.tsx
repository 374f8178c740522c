/*
 * Shows the feedback form and carries an opinion from the first keystroke to the server or back
 * into the phone's storage. The fields live in a `FeedbackFormStore`; the page only draws them and
 * passes input on. `fill` prepares the store and registers the saving on close, `send` checks and
 * submits, and a successful answer brings up the thanks, whose end closes the page. Between visits
 * the stored copy is the only link, because each page makes its own store.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { TextField } from "../../../common/TextField";
import { Touch } from "../../../common/Touch";
import { Stars } from "../../../common/widgets/Stars";
import poster from "../../images/feedbackPoster.png";
import question from "../../images/feedbackQuestion.png";
import { AloTComplaintUploadSuccessPage } from "./AloTComplaintUploadSuccessPage";
import { ContactField } from "./ContactField";
import { FeedbackFormStore } from "./FeedbackFormStore";
import { faultIn } from "./fieldRules";

/**
 * Without these the form shows what was kept. A `satisfaction` of 0 would still count as given,
 * since only `undefined` leads to reading the stored form.
 */
interface FormParams extends Params {
  /** Stars that were given elsewhere; the form then begins anew. */
  satisfaction?: number;
  /** What the opinion begins with, ahead of an unsent one: the code of a log entry. */
  snapshotTaskId?: string;
}

/**
 * The order is part of the request: the place in this list plus one is the type that is sent, so
 * "严重缺陷" at index 1 goes out as 2. A new kind belongs at the end.
 */
const kinds = ["改进意见", "严重缺陷"];

/** A resident's opinion of the smart home. What isn't sent is there again next time. */
export class AloTComplaintUploadFormPage extends AIoTBasePage<FormParams, { sent: boolean }> {
  override titleLabel = { title: "吐槽Corvane智能家居" };
  /**
   * Decides only whether the thanks lie over the form; what was typed is in the store.
   */
  override state = { sent: false };
  private readonly form = new FeedbackFormStore();

  override componentDidMount(): void {
    super.componentDidMount();
    this.fill();
  }

  /**
   * The order matters. Reading assigns the stored fields over those in the store, so a code that
   * was put in earlier would be overwritten.
   */
  private async fill(): Promise<void> {
    const { form, life } = this;
    const { satisfaction, snapshotTaskId } = this.params;
    if (satisfaction === undefined) await life.until(form.readComplainUploadFormCache());
    else form.rate(satisfaction);
    // With "灯没亮" kept and the code "A7" the field becomes "A7", a line break and "灯没亮". If that is
    // saved and opened with the same code again, `includes` finds it and nothing is added.
    // `filter(Boolean)` spares an empty opinion the line break after the code.
    if (snapshotTaskId && !form.complaintContent.includes(snapshotTaskId))
      form.type("complaintContent", [snapshotTaskId, form.complaintContent].filter(Boolean).join("\n"));
    // From now on the form says what the resident wants kept. One that began anew for nothing leaves an unsent one alone.
    life.whenClosed(() => {
      // A code alone is no opinion.
      if (form.complaintContent === snapshotTaskId) form.type("complaintContent", "");
      // A form that began with the stored one is written back even when empty, so clearing the
      // text lasts. One that began from a rating replaces the stored form only if it has text.
      // While a request is under way the store ignores this call.
      if (satisfaction === undefined || form.complaintContent) form.saveComplainUploadFormCache();
    });
  }

  private readonly send = async (): Promise<void> => {
    const { form, life } = this;
    // Checked before the request is made, because making it removes the stored copy at once.
    const fault = faultIn(form);
    if (fault) {
      this.showToast(fault);
      return;
    }
    // By the time this call returns, the store has read its fields, marked itself as sending and
    // asked for the stored copy to be removed. Closing the page right afterwards therefore can't
    // put the opinion back while its answer is open.
    const request = form.requestComplainUploadForm();
    // An opinion that was refused after its writer had left waits for them.
    request.then(({ ok }) => {
      // Closing saved nothing during the request, so it is made up for here; the store has dropped
      // its sending mark before the answer arrives. On a page that is still open, the saving on
      // close does this later.
      if (!ok && life.closed) form.saveComplainUploadFormCache();
    });
    const answer = await this.submit(request, {
      lost: "网络异常，请重试",
      otherwise: "服务繁忙，请稍后重试",
    });
    // The store has emptied itself by now, so closing after the thanks saves a blank form. After a
    // refusal the fields stay as typed for another try.
    if (answer) this.setState({ sent: true });
  };

  /**
   * Called when the thanks have had their time. They are taken down first, then the page closes.
   */
  private readonly leave = (): void => {
    this.setState({ sent: false });
    this.closeScreen();
  };

  /**
   * The inputs are controlled: typed text goes through `form.type`, which strips what the field
   * may not hold, and the result comes back as `value`. The thanks stand beside the scroll view,
   * not in it, so they don't scroll with the form.
   */
  override renderView(): ReactNode {
    const { form } = this;
    return (
      <>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          style={styles.page}
          contentContainerStyle={styles.content}
        >
          <Image source={poster} style={styles.poster} />
          <Text style={styles.hint}>如果您在使用Corvane智能家居产品遇到了问题，可以在这里向我们反馈。</Text>
          <Text style={styles.heading}>意见内容：</Text>
          <View style={styles.box}>
            <TextField
              multiline
              accessibilityLabel="意见内容"
              placeholder="请在这里填写反馈意见"
              placeholderTextColor={colours.grey}
              underlineColorAndroid="transparent"
              textAlignVertical="top"
              value={form.complaintContent}
              onChangeText={typed => form.type("complaintContent", typed)}
              style={styles.text}
            />
            <Text style={styles.counter}>{form.complaintCounter}</Text>
          </View>
          <Text style={styles.heading}>意见类型：</Text>
          <View style={styles.kinds}>{kinds.map((kind, at) => this.kindButton(kind, at + 1))}</View>
          <Question text="请问您对Corvane智能家居产品的整体满意度是？" />
          <View style={styles.stars}>
            <Stars score={form.productScore} onRate={form.rate} />
            <Text style={styles.comment}>评价：{form.productScoreComment}</Text>
          </View>
          <Question text="请问您的联系方式是？" />
          <ContactField form={form} field="contactName" label="称呼" placeholder="请问怎么称呼您" />
          <ContactField
            form={form}
            field="contactEmail"
            label="联系邮箱"
            placeholder="请填写您的联系邮箱，方便我们联系您"
            keyboardType="email-address"
          />
          <ContactField
            form={form}
            field="contactPhone"
            label="联系电话"
            placeholder="请填写您的联系电话，方便我们联系您"
            keyboardType="numeric"
          />
          <ActionButton text="提交" style={styles.send} onPress={this.send} />
        </ScrollView>
        {this.state.sent && <AloTComplaintUploadSuccessPage onDismiss={this.leave} />}
      </>
    );
  }

  /**
   * Works like one button of a radio group. The store holds a single number, so choosing one kind
   * releases the other, and pressing the chosen one again changes nothing. The text is also the
   * React key and has to differ between kinds.
   */
  private kindButton(kind: string, type: number): ReactNode {
    const selected = this.form.complaintType === type;
    return (
      <Touch
        key={kind}
        accessibilityRole="radio"
        accessibilityState={{ checked: selected }}
        style={[styles.kind, selected && styles.chosen]}
        onPress={() => this.form.setType(type)}
      >
        <Text style={{ color: selected ? colours.green : colours.grey }}>{kind}</Text>
      </Touch>
    );
  }
}

/**
 * The text takes the rest of the row beside the mark, so a long question wraps.
 */
const Question = ({ text }: { text: string }) => (
  <View style={styles.question}>
    <Image source={question} style={styles.mark} />
    <Text style={styles.questionText}>{text}</Text>
  </View>
);

/**
 * The poster's height follows the device: a width of 375 gives 150.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { paddingBottom: 40 },
  poster: { width, height: 0.4 * width },
  hint: { margin: 15, fontSize: 12, lineHeight: 18, color: colours.grey },
  heading: { marginHorizontal: 15, marginBottom: 10, fontSize: 16, color: colours.ink },
  box: {
    marginHorizontal: 15,
    marginBottom: 20,
    padding: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.line,
  },
  text: { minHeight: 110, padding: 0, fontSize: 15, lineHeight: 21, color: colours.ink },
  counter: { alignSelf: "flex-end", fontSize: 12, color: colours.grey },
  kinds: { flexDirection: "row", gap: 15, marginHorizontal: 15 },
  kind: {
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.greySoft,
  },
  chosen: { borderColor: colours.green },
  question: { flexDirection: "row", alignItems: "center", marginTop: 28, marginHorizontal: 15 },
  mark: { width: 16, height: 16, marginRight: 6 },
  questionText: { flex: 1, fontSize: 16, color: colours.ink },
  stars: { alignItems: "center", gap: 12, marginTop: 18 },
  comment: { fontSize: 14, color: colours.grey },
  send: { marginTop: 30, marginHorizontal: 15 },
}));
