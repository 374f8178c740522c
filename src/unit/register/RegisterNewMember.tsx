/*
 * Shows the form for adding a family member to a house and sends it. On mounting, the page asks
 * for the community's pass rules, and they decide whether the form asks for an identity number.
 * One NewMember holds what is typed for as long as the page lives; the fields write into it, and
 * `save` reads both its complaint and its request fields from it. A successful save ends with a
 * reload of the house that the page was opened for.
 */
import { createRef, type ReactNode } from "react";
import { Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { Loaded } from "../../common/Loaded";
import { AboveKeyboard } from "../../common/layers/AboveKeyboard";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { makeStyles } from "../../common/perDevice";
import type { Answer } from "../../common/Requests";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { ScreenUtil } from "../../common/ScreenUtil";
import { AlertSelected } from "../../common/sheets/AlertSelected";
import { FormScroll } from "../../common/views/FormScroll";
import { LoadedView } from "../../common/views/LoadedView";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";
import { TextRow } from "../form/TextRow";
import { sexes } from "../HouseholdMember";
import { askPassControl } from "../PassControlModel";
import { NewMember } from "./NewMember";

interface NewMemberParams extends Params {
  /** The host's, with the codes of the house. */
  params?: HostParams & { pageSection?: number };
  /** Reloads the house, by its place in the register. */
  refreshData?(section?: number): void;
}

const NOTICE =
  "请填写真实信息，若无身份证和电话请填写监护人信息；不得录入外来人员信息，如故意瞒报错报，引起的问题将由个人全部承担。";

/** Registers somebody of the family in a house. */
export class RegisterNewMember extends CommunityBasePage<NewMemberParams> {
  override titleLabel = { title: "添加家属" };
  /**
   * Empty when the page is opened without parameters, so that the spread in `save` and the
   * question about the rules still work.
   */
  private readonly house = this.params.params ?? {};
  private readonly member = new NewMember();
  /** There is no form before it is known what the community asks for. */
  private readonly form = new Loaded(
    () => this.loadRules(),
    refused => this.tell(refused),
  );
  /**
   * Filled only while the form is drawn, hence the `?.` in `askSex`.
   */
  private readonly sexSheet = createRef<AlertSelected>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.form.load();
  }

  /**
   * The answer carries the rules, but the form needs the member. On success the rules are
   * therefore put into the member and the member takes their place as `data`; a refusal is passed
   * on unchanged and leaves the form undrawn.
   */
  private async loadRules(): Promise<Answer<NewMember>> {
    const answer = await this.life.until(askPassControl(this.house));
    if (!answer.ok) return answer;
    this.member.setRules(answer.data);
    return { ...answer, data: this.member };
  }

  /**
   * The sheet gets `chooseSex` without its object, so the method has to stay bound to the member.
   * It receives a place in `sexes`: place 1 is later sent as sex "1".
   */
  private readonly askSex = (): void =>
    this.sexSheet.current?.show("请选择性别", sexes, this.member.chooseSex);

  private readonly save = (): Promise<void> => {
    const { house, member } = this;
    // The order matters: the host's parameters can hold the resident's own `sex` and `telephone`,
    // and the new member's must overwrite them. The resident remains in the body as
    // `createByUserId`.
    const body = { ...house, ...member.fields, createByUserId: house.userId };
    return sendForm(this, {
      missing: member.missing,
      send: () => askUnit("family-member/save", body, { way: "1" }),
      reload: () => this.params.refreshData?.(house.pageSection),
    });
  };

  override renderView(): ReactNode {
    return <LoadedView of={this.form}>{member => this.renderForm(member)}</LoadedView>;
  }

  /**
   * Where no number is needed its row is left out, `idNumber` stays empty and `missing` doesn't
   * look at it.
   */
  private renderForm(member: NewMember): ReactNode {
    return (
      <AboveKeyboard>
        <FormScroll>
          <TextRow
            label="姓名"
            placeholder="请输入姓名"
            autoCapitalize="none"
            value={member.name}
            onChangeText={member.writeName}
          />
          <ChoiceRow label="性别" value={member.sex} onPress={this.askSex} />
          {member.needsNumber && (
            <TextRow
              label="身份证"
              placeholder="请输入身份证号"
              autoCapitalize="none"
              keyboardType="ascii-capable"
              value={member.idNumber}
              onChangeText={member.writeIdNumber}
            />
          )}
          <TextRow
            label="电话"
            placeholder="请输入电话"
            keyboardType="numeric"
            value={member.phone}
            onChangeText={member.writePhone}
          />
          <Text style={styles.notice}>{NOTICE}</Text>
        </FormScroll>
        <ActionButton text="确定" style={styles.button} onPress={this.save} />
        <AlertSelected ref={this.sexSheet} />
      </AboveKeyboard>
    );
  }
}

/**
 * The button grows by the bottom inset and pads by the same amount, so its label stays centred in
 * the upper 50: with an inset of 34 it is 84 high, 34 of it padding.
 */
const styles = makeStyles(() => ({
  notice: { margin: 15, fontSize: 12, lineHeight: 18, color: colours.grey },
  button: {
    height: 50 + ScreenUtil.getTabBarBottom(),
    paddingBottom: ScreenUtil.getTabBarBottom(),
    borderRadius: 0,
  },
}));
