/*
 * Lets a resident praise the office or one of its people. The draft holds the house, type, photos
 * and text, while the page adds the chosen person. On submission the gaps are looked for first;
 * then the draft goes out together with the page's own fields, and the list that opened the form
 * can reload.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { HouseRow } from "../../common/houses/HouseRow";
import type { PagedList } from "../../common/lists/PagedList";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import type { ServiceStaff } from "../forms/ServiceStaff";
import { TypeRow } from "../forms/TypeRow";
import { officeWording } from "../officeWording";
import { OrderDraft } from "../orderForms/OrderDraft";
import type { PraiseRewardItem } from "../orders/PraiseRewardItem";
import { ServiceProjectType } from "../orders/ServiceOrder";

/** By then the screen has slid in. */
const OPENING = 1000;
/** The type of praise that goes to one person. */
const PERSONAL = "个人表扬";

interface PraiseFormParams extends Params {
  xid?: string;
  /** The community whose office or staff is praised. */
  unitId?: string;
  realName?: string;
  telephone?: string;
  /** Reloads the list. */
  callback?(): void;
  orders?: PagedList<PraiseRewardItem>;
}

/** Praises the property office, or one of its people. */
export class PraiseRewardAddPage extends CommunityBasePage<PraiseFormParams> {
  override titleLabel = { title: "表扬" };
  /**
   * Field initialisers run after the base constructor, in the order written, so `life` and
   * `params` must be set by then.
   */
  private readonly draft = new OrderDraft(this.life, ServiceProjectType.praise, this.params);
  /**
   * `deep: false` keeps the person as the plain object that was picked. Replacing it redraws the
   * form; changing a field inside it doesn't.
   */
  private readonly person = observable.box<ServiceStaff | undefined>(undefined, { deep: false });

  override componentDidMount(): void {
    super.componentDidMount();
    this.loadAfter(OPENING, this.draft.house.load);
  }

  /**
   * The type is recognised by its exact name. If the name differs, the row for the person, its
   * check and its fields all drop out.
   */
  private get isPersonal(): boolean {
    return this.draft.types.chosen?.itemName === PERSONAL;
  }

  private readonly askPerson = (): void => {
    const { xid, unitId } = this.params;
    // The choice is made on another screen, outside of any action of this page, hence
    // `runInAction`.
    const selectCallback = (person: ServiceStaff) => runInAction(() => this.person.set(person));
    this.openFresh("ServiceUserListPage", { xid, unitId, selectCallback });
  };

  /**
   * Gives the first gap from the top of the form down, or undefined when it is complete. A person
   * is needed just for personal praise.
   */
  private missing(): string | undefined {
    const { house, types, detail } = this.draft;
    if (!house.current?.address) return "请选择房屋";
    if (!types.chosen) return "请选择表扬类型";
    if (this.isPersonal && !this.person.get()?.userName) return "请选择被表扬人";
    return detail ? undefined : "请输入描述内容";
  }

  private readonly ownFields = (): object => {
    const { uid, bid, rid } = this.draft.house.current ?? {};
    // Someone without an account id is sent as 0. A person picked before the type was changed
    // stays in the box, but isn't sent. The community is that of the chosen house, not `unitId`.
    const { userId = 0, userName } = this.person.get() ?? {};
    return {
      areaId: uid,
      buildingCode: bid,
      roomCode: rid,
      ...(this.isPersonal && { praisePersonAccount: userId, praisePersonName: userName }),
    };
  };

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.missing(),
      send: () => this.draft.send(this.params, this.ownFields),
      reload: () => this.params.callback?.(),
      success: "提交成功",
      ...officeWording(),
    });

  override renderView(): ReactNode {
    const { draft } = this;
    return (
      <PhotoForm photos={draft.photos} onSubmit={this.send}>
        <HouseRow page={this} house={draft.house} label="我的房屋" />
        <TypeRow page={this} types={draft.types} label="表扬类型" />
        {this.isPersonal && (
          <ChoiceRow label="被表扬人" value={this.person.get()?.userName} onPress={this.askPerson} />
        )}
        <LongTextInput value={draft.detail} placeholder="请描述内容(限100字)" onChangeText={draft.write} />
        <PhotoSection photos={draft.photos} navigation={this.props.navigation} />
      </PhotoForm>
    );
  }
}
