/*
 * Lets the resident rate an order and sends the rating as its confirmation. The stars and the text
 * live in the state, and the button runs confirm, which leaves the sending and the outcome to
 * sendForm. For a repair, process first asks for the order anew to learn its payment status; for
 * other orders the caller has given it. On success the caller's callback runs, so that the order's
 * page can mark it as rated.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { makeStyles } from "../../common/perDevice";
import type { Answer } from "../../common/Requests";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { whole } from "../../common/whole";
import { Stars } from "../../common/widgets/Stars";
import { officeWording } from "../officeWording";
import { processOrder } from "./processOrder";
import { askOrder } from "./ServiceOrder";

/**
 * Ordered from worst to best for ratings that start at 1: one star reads labels[0], five stars
 * read labels[4].
 */
const labels = ["非常不满意", "不满意", "一般", "满意", "非常满意"];

interface ConfirmParams {
  xid: string;
  unitId: string;
  /** The order's. */
  id: number | string;
  /**
   * Comes from the order's page, which takes it from the order itself where its kind has no fixed
   * one.
   */
  projectType: number;
  opType: number;
  /** Left out for a repair, whose own counts. */
  payStatus?: number;
  onServiceConfirmCallback?(): void;
  /** Has the order's page look at it again, without a word to the resident. */
  lookAgain?(): void;
}

interface State {
  star: number;
  /** Left out before the resident has typed. */
  content?: string;
}

/** The resident confirms that an order was carried out, and rates it. */
export class ServiceConfirmPage extends CommunityBasePage<ConfirmParams, State> {
  override titleLabel = { title: "服务确认" };
  override state: State = { star: 5 };

  /**
   * Answers with the failed look-up if the order can't be read, so nothing is confirmed on an
   * unknown payment status. The parameters id and unitId go out under the names cid and areaId.
   */
  private async process(): Promise<Answer<unknown>> {
    const { id: cid, unitId: areaId, xid, opType, projectType } = this.params;
    let { payStatus } = this.params;
    if (payStatus === undefined) {
      // Somebody at home may have paid the repair since it was opened: it must not become due again.
      const order = await askOrder(xid, cid);
      if (!order.ok) return order;
      payStatus = whole(order.data)?.payStatus;
    }
    // The state is spread into the request, so its keys star and content are field names there:
    // renaming one, or adding another, changes what is sent.
    return processOrder({ xid, cid, opType, payStatus, areaId, projectType, ...this.state });
  }

  private readonly confirm = (): Promise<void> =>
    sendForm(this, {
      send: () => this.process(),
      done: () => this.params.onServiceConfirmCallback?.(),
      lookAgain: this.params.lookAgain,
      success: "提交成功",
      ...officeWording("提交失败"),
    });

  override renderView(): ReactNode {
    // The empty default is for the field alone. The state keeps content undefined until something
    // is typed.
    const { star, content = "" } = this.state;
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={styles.card}>
          <Text style={styles.question}>请对本次服务进行评价吧</Text>
          <Stars score={star} onRate={score => this.setState({ star: score })} />
          <Text style={styles.label}>{labels[star - 1]}</Text>
          <View style={styles.rule} />
          <LongTextInput
            value={content}
            placeholder="请评价内容(限100字)"
            onChangeText={typed => this.setState({ content: typed })}
          />
        </View>
        <ActionButton text="确定" style={styles.button} onPress={this.confirm} />
      </ScrollView>
    );
  }
}

/**
 * One divided by the pixel ratio makes the rule a single physical pixel: at a ratio of 2 it is 0.5
 * high.
 */
const styles = makeStyles(({ pixelRatio }) => ({
  card: { margin: 10, borderRadius: 8, overflow: "hidden", backgroundColor: "white" },
  question: { marginVertical: 20, fontSize: 16, color: colours.ink, textAlign: "center" },
  label: { marginVertical: 15, fontSize: 14, color: colours.amberDeep, textAlign: "center" },
  rule: { height: 1 / pixelRatio, marginHorizontal: 15, backgroundColor: colours.line },
  button: { marginTop: 20, marginHorizontal: 10 },
}));
