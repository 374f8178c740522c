/*
 * Writes a comment on a strip, with photos and people to remind. Text and readers are kept in the
 * observable `comment`, and the photos in `photos`. The screen "RemindToRead" gets the readers
 * chosen so far and hands a new list back through `getRemindUser`. `send` checks the text, has
 * `sent` make the request with what it needs to recognise the comment in the strip's log, and
 * leaves the outcome to `sendAboutStrip`, which closes the form on success.
 */
import { action, observable } from "mobx";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { Creation } from "../../../common/Creation";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { FormPhotos } from "../../../common/photos/FormPhotos";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { LongTextInput } from "../../../common/textInput/LongTextInput";
import { whole } from "../../../common/whole";
import { askStrips } from "../../strips/askStrips";
import type { Code, ReleaseStripLog, ReleaseStripRecord } from "../../strips/ReleaseStrip";
import { askWithPhotos, MOST_PHOTOS } from "../askWithPhotos";
import { StripForm } from "../StripForm";
import { type StripFormParams, sendAboutStrip } from "../sendAboutStrip";
import type { RemindUser } from "./RemindUser";

interface CommentParams extends StripFormParams {
  xid?: string;
  userId?: string;
  /** The strip. */
  id?: Code;
  getNewComment?(): void;
}

/** A comment on a strip. People can be asked to read it. */
export class ReleaseListComment extends CommunityBasePage<CommentParams> {
  override titleLabel = { title: "评论" };
  private readonly photos = new FormPhotos(this.life, { most: MOST_PHOTOS });
  /**
   * With `deep: false` the readers stay a plain array that MobX doesn't look into. Replace the
   * array through `write`; a push into it would redraw nothing.
   */
  private readonly comment = observable({ content: "", readers: [] as RemindUser[] }, {}, { deep: false });
  /**
   * Gets the means to read the strip's log anew and to tell its entries apart by `id`, which a new
   * try needs after an answer was lost.
   */
  private readonly sent = new Creation(
    () => this.askLog(),
    ({ id }) => id,
  );
  private readonly write = action((changes: Partial<typeof this.comment>) => {
    Object.assign(this.comment, changes);
  });

  private readonly chooseReaders = (): void =>
    this.openScreen("RemindToRead", {
      title: "提醒谁看",
      chooseList: this.comment.readers,
      getRemindUser: (readers: RemindUser[]) => this.write({ readers }),
    });

  private async askLog(): Promise<Answer<ReleaseStripLog[]>> {
    const { xid, id } = this.params;
    const answer = await askStrips<ReleaseStripRecord>("releasescrip/detail", { xid, id });
    // Narrows the strip's record to its log and keeps the rest of the answer. A refusal passes
    // through unchanged.
    return answer.ok ? { ...answer, data: listFrom(answer.data?.logs) } : answer;
  }

  private readonly send = async (): Promise<void> => {
    const { content, readers } = this.comment;
    const { xid, id, userId, userType, strip, getNewComment } = this.params;
    if (!content) {
      systemAlert({ title: "温馨提示", message: "请输入评论内容", buttons: [{ text: "好" }] });
      return;
    }
    // With nobody chosen this is undefined, and the spread below then leaves the field out of the
    // request altogether.
    const remindStr = readers.length > 0 ? JSON.stringify(whole(readers)) : undefined;
    const parameters = { xid, id, userType, content, ...(remindStr && { remindStr }) };
    const { paths } = this.photos;
    // An entry with the same text and writer counts as this comment. Ids are compared as text, so
    // 7 equals "7". The log that the resident had read goes along as well, because the same words
    // may have been said before. Readers and photos are passed separately, since the comparison of
    // entries doesn't look at them.
    const request = this.sent.make(
      () => askWithPhotos("releasescrip/review", parameters, paths),
      entry => entry.content === content && String(entry.user?.id) === String(userId),
      listFrom(strip?.logs),
      [remindStr, paths],
    );
    await sendAboutStrip(this, request, () => getNewComment?.());
  };

  override renderView(): ReactNode {
    return (
      <StripForm
        page={this}
        photos={this.photos}
        action="发送"
        onSend={this.send}
        rows={this.renderReaders()}
      >
        <LongTextInput
          value={this.comment.content}
          placeholder="请输入评论内容(必填)"
          maxLength={140}
          onChangeText={content => this.write({ content })}
        />
      </StripForm>
    );
  }

  private renderReaders(): ReactNode {
    const { readers } = this.comment;
    // Two readers give "（2）". For none the text is empty, which also hides the line of names
    // below.
    const count = readers.length > 0 ? `（${readers.length}）` : "";
    return (
      <View style={{ marginTop: 10 }}>
        <ChoiceRow label={`@ 提醒谁看${count}`} placeholder="" onPress={this.chooseReaders} />
        {count !== "" && (
          <View style={[releaseStyle.remindToLookView, { paddingTop: 8 }]}>
            <Text style={releaseStyle.remindToLookNameText}>
              {readers.map(({ userName }) => userName).join(",")}{" "}
            </Text>
          </View>
        )}
      </View>
    );
  }
}
