/*
 * Fills, checks and sends an application for a pass. The draft holds what is typed and chosen, and
 * the rows read from it and write back to it. On opening, the houses and the community's rules
 * load side by side; the rules decide which rows are shown and which gaps count. A house has to be
 * chosen before its members can be looked up, and another house needs a new choice of person. On
 * sending, the draft names the first gap, and only without one do the photos go up and the
 * application after them.
 */
import type { ReactNode } from "react";
import type { TextInputProps } from "react-native";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { uploadByHost } from "../../common/photos/hostUpload";
import { PhotoForm } from "../../common/photos/PhotoForm";
import type { Answer } from "../../common/Requests";
import { AlertSelected } from "../../common/sheets/AlertSelected";
import { RetryLine } from "../../common/views/RetryLine";
import type { HouseRecord } from "../../host/HouseRecord";
import { FormSection } from "../form/FormSection";
import { findMembers } from "../form/findMembers";
import { HouseSheetRow } from "../form/HouseSheetRow";
import { mayLeave } from "../form/mayLeave";
import { PhotoRow } from "../form/PhotoRow";
import { SheetRow } from "../form/SheetRow";
import { type ApplicationParams, addPass, sendApplication } from "../form/sendApplication";
import { TextRow } from "../form/TextRow";
import { YesNoRow } from "../form/YesNoRow";
import { sexes } from "../HouseholdMember";
import { askPassControl } from "../PassControlModel";
import { PassApplication, type PassField } from "./PassApplication";

interface PassFormParams extends ApplicationParams {
  /** The resident applies for themself. */
  isOwner?: boolean;
}

/** Applies for a pass to go out of the estate and in again. */
export class CertificateLeavePage extends CommunityBasePage<PassFormParams> {
  override titleLabel = { title: "出入小区凭证" };
  /**
   * The outer parameters are the screen's, the inner ones the host's. The draft below takes `base`
   * while the fields are being set up, so this line must stay before it.
   */
  private readonly base = this.params.params ?? {};
  private readonly draft = new PassApplication(this.base, Boolean(this.params.isOwner), this.life);

  /** Until it is known what the community asks for, the form asks for all. */
  private readonly rules = new Loaded(
    () => this.askRules(),
    refused => this.tell(refused),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.draft.holder.house.load();
    this.loadRules();
  }

  /**
   * An arrow function, because the retry line gets it as a bare callback and it still needs
   * `this`.
   */
  private readonly loadRules = (): Promise<void> => this.waitFor(this.rules.load());

  private async askRules(): Promise<Answer<PassApplication>> {
    const answer = await askPassControl(this.base);
    if (!answer.ok) return answer;
    // An answer without data changes neither rule. A code 0 asks for a thing and 1 does without
    // it: `needPic: 1` takes away the row for the face photo.
    this.draft.setRules(answer.data ?? {});
    // The rules live in the draft, so the draft stands in as the loaded value.
    return { ...answer, data: this.draft };
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  /**
   * The form closes only after a yes; until then nothing in the draft is touched.
   */
  override async _handleBackPress(): Promise<void> {
    if (await mayLeave(this)) this.stepBack();
  }

  /** Android's key asks nothing. */
  override onBackAndroid(): boolean {
    // False leaves the key unhandled, so the form doesn't step back while another screen has the
    // focus.
    if (!this.props.navigation.isFocused()) return false;
    this.stepBack();
    return true;
  }

  /**
   * The house must be set first, because the search for members reads it from the holder. For a
   * family member the search waits until the row is tapped.
   */
  private readonly chooseHouse = async (house: HouseRecord): Promise<void> => {
    this.draft.holder.chooseHouse(house);
    if (this.draft.isOwner) await this.findResident();
  };

  /** Residents who apply for themselves are found by their house. */
  private async findResident(): Promise<void> {
    // `findMembers` answers true only when at least one member came, so place 0 is taken. Choosing
    // it also fills in name, sex, identity number and phone.
    if (await findMembers(this, this.draft.holder)) this.draft.choosePerson(0);
  }

  /** Answers whether the sheet with the family opens. */
  private readonly askPerson = async (): Promise<boolean> => {
    const { isOwner, holder } = this.draft;
    // For the family, true opens the sheet. Residents themselves never see it: a tap only repeats
    // a search that has found nobody so far, for instance after a lost answer.
    if (!isOwner) return findMembers(this, holder);
    if (!holder.chosen) await this.findResident();
    return false;
  };

  /** The photos go up first. What is sent is what stood in the form when it was checked. */
  private async apply(): Promise<Answer<unknown>> {
    // `fields` is a getter, and reading it here builds the object before the first wait. What is
    // typed during the uploads no longer changes it.
    const { fields, proofs, face } = this.draft;
    const proved = await uploadByHost(proofs.paths, this.base);
    // A failed upload ends the attempt with its own answer, and no application goes out.
    if (!proved.ok) return proved;
    const shown = await uploadByHost(face.paths, this.base);
    if (!shown.ok) return shown;
    // Several proofs become one text with commas, none an empty text. Of the face photos only the
    // first address counts.
    const photos = { proveImg: proved.data.join(","), imgUrl: shown.data[0] ?? "" };
    // The photos come last, so they win over parameters of the host with the same names.
    return addPass({ ...fields, ...photos });
  }

  private readonly send = (): Promise<void> => sendApplication(this, this.draft.missing, () => this.apply());

  override renderView(): ReactNode {
    const { draft } = this;
    // The rows for face, identity number and plate hang on the same conditions as the checks in
    // `draft.missing`. A row must not be hidden without its check, or sending would stop at a gap
    // that nobody can fill.
    const { holder, drives } = draft;
    const { navigation } = this.props;
    return (
      <>
        <PhotoForm photos={draft.proofs} action="确定" onSubmit={this.send}>
          {this.rules.hasFailed && <RetryLine text="申请要求加载失败" onRetry={this.loadRules} />}
          <FormSection title="基本信息" />
          <HouseSheetRow page={this} house={holder.house} onChoose={this.chooseHouse} />
          {this.renderText("reason", "出入事由", "外出小区主要做什么")}
          {this.renderText("destination", "常去目的地", "申请出行的主要目的地")}
          <PhotoRow
            label="上传证明"
            note="(非必填，可以上传不超过6张图片)"
            photos={draft.proofs}
            navigation={navigation}
          />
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
          {draft.needFacePhoto && (
            <PhotoRow required label="人脸照片" photos={draft.face} navigation={navigation} />
          )}
          {this.renderText("name", "姓名", "请输入真实姓名")}
          <SheetRow label="性别" value={draft.sex} items={sexes} onChoose={draft.chooseSex} />
          {draft.needAuth && this.renderText("idNumber", "身份证", "请输入真实的身份证信息")}
          {this.renderText("phone", "手机号", "请填写手机号码", { keyboardType: "numeric" })}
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
    more: Pick<TextInputProps, "keyboardType"> & { required?: boolean } = {},
  ): ReactNode {
    // `more` is spread last so that it can override the defaults, as the remark does with
    // `required: false`. The field shows what `write` has kept, not what was typed: "12a" in the
    // phone field becomes "12".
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
}
