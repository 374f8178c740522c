import type { ReactNode } from "react";
import { StyleSheet, Text, type TextInputProps, View } from "react-native";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import type { FormPhotos } from "../../common/photos/FormPhotos";
import { UPLOAD_FAILED, uploadByHost } from "../../common/photos/hostUpload";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import type { Answer } from "../../common/Requests";
import { RowLabel } from "../../common/rows/RowLabel";
import { AlertSelected } from "../../common/sheets/AlertSelected";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";
import { FormSection } from "../form/FormSection";
import { HouseSheetRow } from "../form/HouseSheetRow";
import { mayLeave } from "../form/mayLeave";
import { SheetRow } from "../form/SheetRow";
import { TextRow } from "../form/TextRow";
import { YesNoRow } from "../form/YesNoRow";
import { askPassControl } from "../PassControlModel";
import { PassApplication, type PassField, sexes } from "./PassApplication";

interface PassFormParams extends Params {
  /** The host's. */
  params?: HostParams;
  /** The resident applies for themself. */
  isOwner?: boolean;
  /** Reloads the list. */
  callback?(): void;
}

/** Applies for a pass to go out of the estate and in again. */
export class CertificateLeavePage extends CommunityBasePage<PassFormParams> {
  override titleLabel = { title: "出入小区凭证" };
  private readonly base = this.params.params ?? {};
  private readonly draft = new PassApplication(this.base, Boolean(this.params.isOwner), this.life);

  override componentDidMount(): void {
    super.componentDidMount();
    this.draft.holder.house.load();
    this.loadRules();
  }

  private async loadRules(): Promise<void> {
    const answer = await this.waitFor(askPassControl(this.base));
    if (!answer.ok) this.tell(answer);
    else if (answer.data) this.draft.follow(answer.data);
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override async _handleBackPress(): Promise<void> {
    if (await mayLeave(this)) this.stepBack();
  }

  /** Android's key asks nothing. */
  override onBackAndroid(): boolean {
    if (!this.props.navigation.isFocused()) return false;
    this.stepBack();
    return true;
  }

  private readonly chooseHouse = async (place: number): Promise<void> => {
    const { draft } = this;
    draft.holder.chooseHouse(place);
    if (draft.isOwner && (await this.findPeople())) draft.choosePerson(0);
  };

  /** Whether there is somebody to choose from. */
  private async findPeople(): Promise<boolean> {
    const answer = await this.waitFor(this.draft.holder.loadMembers());
    if (!answer) return false;
    if (!answer.ok) this.tell(answer);
    else if (answer.data.length === 0) this.showToast(this.draft.nobodyLeft);
    else return true;
    return false;
  }

  /** Answers whether the sheet with the family opens. Residents who apply for themselves are found by their house. */
  private readonly askPerson = async (): Promise<boolean> => {
    const { draft } = this;
    if (!draft.holder.house.chosen) {
      this.showToast("请先选择房屋");
      return false;
    }
    if (!draft.isOwner) return this.findPeople();
    if (!draft.holder.chosen && (await this.findPeople())) draft.choosePerson(0);
    return false;
  };

  /** The photos go up first. What is sent is what stood in the form when it was checked. */
  private async apply(): Promise<Answer<unknown>> {
    const { fields, proofs, face } = this.draft;
    const proved = await uploadByHost(proofs.paths, this.base);
    if (!proved.ok) return proved;
    const shown = await uploadByHost(face.paths, this.base);
    if (!shown.ok) return shown;
    const photos = { proveImg: proved.data.join(","), imgUrl: shown.data[0] ?? "" };
    return askUnit("ncov/pass-voucher/add", { ...fields, ...photos }, { way: "1" });
  }

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.draft.missing,
      send: () => this.apply(),
      done: () => this.params.callback?.(),
      success: "添加成功",
      silent: [UPLOAD_FAILED],
    });

  override renderView(): ReactNode {
    const { draft } = this;
    const { holder, drives } = draft;
    return (
      <>
        <PhotoForm photos={draft.proofs} action="确定" onSubmit={this.send}>
          <FormSection title="基本信息" />
          <HouseSheetRow page={this} house={holder.house} onChoose={this.chooseHouse} />
          {this.renderText("reason", "出入事由", "外出小区主要做什么")}
          {this.renderText("destination", "常去目的地", "申请出行的主要目的地")}
          {this.renderPhotos(draft.proofs, "上传证明", "(非必填，可以上传不超过6张图片)")}
          {this.renderText("remark", "备注", "选填，可以补充其它信息", { required: false })}
          <FormSection title="通行人员" />
          <SheetRow
            required
            label="家庭成员"
            value={holder.chosen?.name}
            items={holder.names}
            prepare={this.askPerson}
            onChoose={draft.choosePerson}
          />
          {draft.needFacePhoto && this.renderPhotos(draft.face, "人脸照片")}
          {this.renderText("name", "姓名", "请输入真实姓名")}
          <SheetRow label="性别" value={draft.sex} items={sexes} onChoose={draft.chooseSex} />
          {draft.needAuth && this.renderText("idNumber", "身份证", "请输入真实的身份证信息")}
          {this.renderText("phone", "手机号", "请填写手机号码", { keyboardType: "numeric", maxLength: 11 })}
          <FormSection title="车辆信息" />
          <YesNoRow required label="是否驾驶车辆" value={drives} onChoose={draft.chooseDriving} />
          {drives && this.renderText("plate", "车牌号", "请输入车牌号")}
        </PhotoForm>
        <AlertSelected ref={draft.face.sheet} />
      </>
    );
  }

  private renderText(
    field: PassField,
    label: string,
    placeholder: string,
    more: Pick<TextInputProps, "keyboardType" | "maxLength"> & { required?: boolean } = {},
  ): ReactNode {
    const { draft } = this;
    return (
      <TextRow
        required
        typedAnew
        label={label}
        placeholder={placeholder}
        maxLength={50}
        value={draft[field]}
        onChangeText={text => draft.write(field, text)}
        {...more}
      />
    );
  }

  /** Only the face has no note: it is needed. */
  private renderPhotos(photos: FormPhotos, label: string, note?: string): ReactNode {
    return (
      <View style={styles.photos}>
        <View style={styles.label}>
          <RowLabel required={!note} label={label} />
          <Text style={styles.note}>{note}</Text>
        </View>
        <PhotoSection photos={photos} navigation={this.props.navigation} label="" />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  photos: { backgroundColor: "white" },
  label: { flexDirection: "row", alignItems: "center", gap: 8, paddingTop: 14, paddingHorizontal: 15 },
  note: { flex: 1, fontSize: 12, color: colours.grey },
});
