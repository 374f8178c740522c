/*
 * Lets the resident agree to a strip or refuse it, with a reason and photos; `isReject` decides
 * which, along with the wording. Sending runs through a fixed sequence: the reason is checked, the
 * resident confirms, `ReadStrip` compares the strip with the server's, and only then does the
 * decision go out. If the strip has changed meanwhile, nothing is sent and `ChangedStrip` shows
 * the new one above the form. `ReadStrip` then counts that one as read, so sending again can
 * succeed.
 */
import { action, observable } from "mobx";
import type { ReactNode } from "react";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import { log } from "../../common/log";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { FormPhotos } from "../../common/photos/FormPhotos";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { ReleaseStatementView } from "../ReleaseStatementView";
import type { Code } from "../strips/ReleaseStrip";
import { askWithPhotos, MOST_PHOTOS } from "./askWithPhotos";
import { ChangedStrip } from "./ChangedStrip";
import { ReadStrip } from "./ReadStrip";
import { StripForm } from "./StripForm";
import { type StripFormParams, sendAboutStrip } from "./sendAboutStrip";

const STATEMENT =
  "放行物品我已确认完毕,允许搬出,若因此物品放行引发的纠纷和造成的一切后果,其责任均由本人承担,与物业无关。特此说明!";

interface CheckParams extends StripFormParams {
  xid?: string;
  /** The strip. */
  id?: Code;
  /** Refuses; otherwise the resident agrees. */
  isReject?: boolean;
  getNewStatus?(): void;
}

/** Whoever approves the strips of a house agrees to one, or refuses it. */
export class ReleaseCheck extends CommunityBasePage<CheckParams> {
  override titleLabel = { title: "放行审批" };
  private readonly photos = new FormPhotos(this.life, { most: MOST_PHOTOS, albumAtOnce: true });
  /**
   * Without a strip in the parameters there is nothing to compare, and `ifUnchanged` sends at
   * once.
   */
  private readonly strip = new ReadStrip(this.params.xid, this.params.strip);
  private readonly reason = observable.box("");
  private readonly write = action((reason: string) => this.reason.set(reason));

  private readonly send = async (): Promise<void> => {
    const reason = this.reason.get();
    const { xid, id, isReject, getNewStatus } = this.params;
    // Only a refusal must have a reason. An agreement goes out with an empty one.
    if (isReject && !reason) {
      systemAlert({ title: "提示", message: "请输入拒绝理由", buttons: [{ text: "确定" }] });
      return;
    }
    if (!(await this.asks({ title: "", text: isReject ? "确定拒绝放行?" : "确定放行？" }))) {
      log("点击了取消");
      return;
    }
    // An agreement is `opType` "1" and a refusal "2", both as strings.
    const decision = { xid, id, opType: isReject ? "2" : "1", reason };
    const { paths } = this.photos;
    // No change is passed along, because a decision doesn't rewrite the reason, goods or day that
    // `ReadStrip` compares. The comparison starts here, before `sendAboutStrip` is given the
    // promise.
    const request = this.strip.ifUnchanged(() => askWithPhotos("releasescrip/op", decision, paths));
    await sendAboutStrip(this, request, () => getNewStatus?.());
  };

  override renderView(): ReactNode {
    return (
      <StripForm page={this} photos={this.photos} action="提交" onSend={this.send}>
        <ChangedStrip of={this.strip} navigation={this.props.navigation} />
        <ReleaseStatementView statement={STATEMENT} />
        <LongTextInput
          value={this.reason.get()}
          placeholder={this.params.isReject ? "请输入拒绝理由(必填)" : "请输入同意理由(非必填)"}
          maxLength={140}
          onChangeText={this.write}
        />
      </StripForm>
    );
  }
}
