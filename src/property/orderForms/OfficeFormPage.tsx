/*
 * One form page that serves several routes: the route's name selects an entry of `officeForms`,
 * which gives the wording and the project type. `OrderDraft` keeps what is filled in, the rows
 * read and change it, and `send` passes it to `sendForm` once `missing` finds no gap.
 */
import type { ReactNode } from "react";
import { HouseRow } from "../../common/houses/HouseRow";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import type { HouseRecord } from "../../host/HouseRecord";
import { TypeRow } from "../forms/TypeRow";
import { officeWording } from "../officeWording";
import { OrderDraft, type OrderFormParams } from "./OrderDraft";
import { officeForms } from "./officeForms";

/** A complaint to the property office, or a report of what has been seen in the community. */
export class OfficeFormPage extends CommunityBasePage<OrderFormParams> {
  /**
   * Has to stay above `titleLabel` and `draft`, because fields are set in order and both read it.
   * A route without an entry in `officeForms` would fail already at the title.
   */
  private readonly form = officeForms[this.props.route.name];
  override titleLabel = { title: this.form.title };
  private readonly draft = new OrderDraft(this.life, this.form.projectType, this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    // Only the house is loaded ahead; the types are asked for when their row is tapped.
    this.draft.house.load();
  }

  /**
   * Checks in the order of the rows, so the prompt names the topmost gap. An empty description
   * counts as missing.
   */
  private missing(): string | undefined {
    const { form, draft } = this;
    if (!draft.house.current) return form.noHouse;
    if (!draft.types.chosen) return form.noType;
    return draft.detail ? undefined : form.noDetail;
  }

  /**
   * Read when the draft calls it, so a house chosen late still counts; its fields win over
   * `areaId` if they share a name.
   */
  private readonly ownFields = (): object => ({ areaId: this.params.unitId, ...this.draft.houseFields });

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.missing(),
      send: () => this.draft.send(this.params, this.ownFields),
      // Lets the list that opened the form show the new order, if it gave a callback.
      reload: () => this.params.onRefreshCallback?.(),
      success: "提交成功",
      ...officeWording("提交失败"),
    });

  override renderView(): ReactNode {
    const { form, draft } = this;
    return (
      <PhotoForm photos={draft.photos} onSubmit={this.send}>
        <HouseRow page={this} house={draft.house} label={form.house} placeholder="" text={hyphened} />
        <TypeRow page={this} types={draft.types} label={form.type} />
        <LongTextInput value={draft.detail} placeholder={form.placeholder} onChangeText={draft.write} />
        <PhotoSection photos={draft.photos} navigation={this.props.navigation} />
      </PhotoForm>
    );
  }
}

/**
 * Leaves out empty parts, so no hyphen stands alone: "A", "" and "1201" give "A-1201".
 */
const hyphened = ({ unit_name, building_name, room_name }: HouseRecord): string =>
  [unit_name, building_name, room_name].filter(Boolean).join("-");
