/*
 * Lets a resident report a temperature, with a photo if there is one, above a paged list of
 * earlier reports. Typed text is filtered on each change and completed when editing ends or the
 * form is sent; only then is it checked. The member from the page's parameters goes into the list
 * request, the report and the thermometer screen alike, so all three concern the same person.
 * Reports made here or with the thermometer reload the same list.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { sendForm } from "../../../common/pages/sendForm";
import { namedCamera } from "../../../common/permissions";
import { FormPhotos } from "../../../common/photos/FormPhotos";
import { hasImageToUpload } from "../../../common/photos/hostUpload";
import { PhotoSection } from "../../../common/photos/PhotoSection";
import { AlertSelected } from "../../../common/sheets/AlertSelected";
import { Touch } from "../../../common/Touch";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { askUnit } from "../../askUnit";
import { TextRow } from "../../form/TextRow";
import { ReportRow } from "./ReportRow";
import { type MemberParams, reportTemperature, type TemperatureRecord } from "./reports";
import { completeTemperature, isTemperature, typedTemperature } from "./temperature";

interface ReportParams extends Params {
  params?: MemberParams;
}

/**
 * Both the request and the list are told this size; they have to agree.
 */
const PAGE = 6;

/** Reports how warm somebody is, and shows how warm they were. */
export class RegisterTem extends CommunityBasePage<ReportParams> {
  override titleLabel = { title: "测温登记" };
  /**
   * Spread into requests, so it falls back to an empty object.
   */
  private readonly member = this.params.params ?? {};
  private readonly temperature = observable.box("");
  /**
   * One photo at most. `this.life` must already exist here, since fields are set up right after
   * the base constructor.
   */
  private readonly photos = new FormPhotos(this.life, { most: 1, replaces: true, camera: namedCamera });
  private readonly reports = new PagedList<TemperatureRecord>(
    pageNo =>
      this.rowsOf(
        askUnit<TemperatureRecord[]>("family-member/temperature/list", {
          ...this.member,
          pageNo,
          pageSize: PAGE,
        }),
        data => data,
      ),
    { pageNum: PAGE },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    // `reload` is handed over bare here, in `send` and in `measure`, so it has to be bound to its
    // list.
    this.afterOpening(this.reports.reload);
  }

  private readonly write = (text: string): void => runInAction(() => this.temperature.set(text));

  /**
   * Whole numbers from 31 to 49 get their ".0". "30" stays as it is and is refused, though a typed
   * "30.0" is accepted. Completing twice changes nothing.
   */
  private readonly complete = (): void => this.write(completeTemperature(this.temperature.get()));

  private readonly send = (): Promise<void> => {
    // A tap on the button doesn't take the focus from the field.
    Keyboard.dismiss();
    // The check below reads the value at once and can't wait for the field's `onEndEditing`.
    // Without this step "37" would be refused, as `isTemperature` wants a decimal.
    this.complete();
    const { member, photos } = this;
    // Read after completing, and kept for the request: what is typed later doesn't change a report
    // already being sent.
    const temperature = this.temperature.get();
    const upload = { hasImageToUpload, images: photos.paths, imageParamerNames: "picUrl" };
    return sendForm(this, {
      missing: isTemperature(temperature) ? undefined : "请输入正确的温度",
      send: () => reportTemperature(member, temperature, upload),
      reload: this.reports.reload,
    });
  };

  /**
   * The thermometer screen gets a copy of the member, and reloads this list once its own report
   * has been accepted.
   */
  private readonly measure = (): void =>
    this.openFresh("AddDevice", { params: { ...this.member }, callback: this.reports.reload });

  /**
   * The field shows the filtered text, so "36.55" falls back to "36.5", which just fits
   * `maxLength`. Records have no id, hence keys by place. The sheet at the end fills
   * `photos.sheet`, which would stay empty without it.
   */
  override renderView(): ReactNode {
    return (
      <>
        <TextRow
          typedAnew
          label="温度(°C)"
          placeholder="请输入温度(例如：36.5)"
          keyboardType="decimal-pad"
          autoCapitalize="none"
          maxLength={4}
          value={this.temperature.get()}
          onChangeText={text => this.write(typedTemperature(text))}
          onEndEditing={this.complete}
        />
        <View style={styles.form}>
          <PhotoSection photos={this.photos} navigation={this.props.navigation} label="测温图片" />
          <Text style={styles.hint}>请上传测温完成的照片</Text>
          <ActionButton outlined text="打卡提交" style={styles.button} onPress={this.send} />
          <Touch style={styles.link} onPress={this.measure}>
            <Text style={styles.linkText}>智能测温&gt;&gt;</Text>
          </Touch>
        </View>
        <PagedListView
          list={this.reports}
          head={<Text style={styles.heading}>测温记录</Text>}
          row={report => <ReportRow report={report} />}
          keyExtractor={(_, place) => String(place)}
          empty={<EmptyRecordView isAbsolute={false} />}
          end=""
        />
        <AlertSelected ref={this.photos.sheet} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  form: { minHeight: 300, backgroundColor: "white" },
  hint: { marginHorizontal: 15, fontSize: 12, color: colours.grey },
  button: { marginTop: 20, marginHorizontal: 15 },
  link: { alignSelf: "flex-end", padding: 15 },
  linkText: { fontSize: 14, color: colours.green },
  heading: { padding: 15, fontSize: 15, color: colours.ink },
});
