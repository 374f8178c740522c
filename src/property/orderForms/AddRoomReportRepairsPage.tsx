/*
 * The form for a repair in a resident's house: house, type, appointment, description, photos and,
 * if wanted, a particular worker. `OrderDraft` holds what orders have in common, and `RepairPlan`
 * holds the time and the worker. On submit, `missing` names the first gap; without one, the draft
 * goes out together with `ownFields`, and the page that opened the form may reload its list.
 */
import { createRef, type ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { HouseRow } from "../../common/houses/HouseRow";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { PhotoForm } from "../../common/photos/PhotoForm";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { Touch } from "../../common/Touch";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { ImageSwitch } from "../../common/widgets/ImageSwitch";
import { TimeDialog } from "../forms/TimeDialog";
import { TypeRow } from "../forms/TypeRow";
import { officeWording } from "../officeWording";
import { ServiceProjectType } from "../orders/ServiceOrder";
import { OrderDraft, type OrderFormParams } from "./OrderDraft";
import { RepairPlan } from "./RepairPlan";

const noTypes = officeWording("获取报修类型失败");
/**
 * Shared by the plan's refusals and the sending of the form.
 */
const unavailable = officeWording();

/** Asks the property office to repair something in a resident's house. */
export class AddRoomReportRepairsPage extends CommunityBasePage<OrderFormParams> {
  override titleLabel = { title: "报修" };
  private readonly draft = new OrderDraft(this.life, ServiceProjectType.repair, this.params);
  private readonly plan = new RepairPlan(refused => this.tell(refused, unavailable));
  private readonly clock = createRef<TimeDialog>();

  override componentDidMount(): void {
    super.componentDidMount();
    // A tap on the row asks again, and then tells also that no reply came.
    this.draft.types.load().then(answer => answer.ok || this.tell(answer, { ...noTypes, lost: null }));
    // Not waited for: house and types load side by side, and the form can be filled in meanwhile.
    this.draft.house.load();
    // Beginning with the first time: who comes back hours later can't have what was the earliest then.
    whenSeenAgain(this.life, this.props.navigation, this.plan.earliest.lookAgain);
  }

  /**
   * The worker is chosen on another page, which hands the choice straight to the plan through this
   * callback.
   */
  private readonly askWorker = (): void => {
    const { xid, unitId } = this.params;
    this.openFresh("ServiceUserListPage", { xid, unitId, selectCallback: this.plan.chooseWorker });
  };

  /**
   * Goes through the fields one at a time and returns the first prompt that applies, or
   * `undefined` when the form can go out. A house counts only with its `bid`. A worker is asked
   * for only while the switch is on; in all other cases the plan has the last word through
   * `missed`.
   */
  private missing(): string | undefined {
    const { draft, plan } = this;
    if (!draft.house.current?.bid) return "请选择我的房屋";
    if (!draft.types.chosen) return "请选择报修类型";
    if (!draft.detail) return "请填写描述内容";
    return plan.wantsWorker && !plan.worker?.userId ? "请选择维修人员" : plan.missed();
  }

  /**
   * A function, so the values are those at the time of the call and not those when the page was
   * made. Where names coincide, the later spread wins: the plan over the house, the house over
   * `areaId`.
   */
  private readonly ownFields = (): object => ({
    areaId: this.params.unitId,
    ...this.draft.houseFields,
    ...this.plan.fields,
  });

  /**
   * `missing` is worked out anew at each press. `lost` has to stay below the spread of
   * `unavailable`, which brings its own `lost` and would otherwise replace this one.
   */
  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.missing(),
      send: () => this.draft.send(this.params, this.ownFields),
      // The page can also be opened without a callback; nothing is reloaded then.
      reload: () => this.params.onRefreshCallback?.(),
      ...unavailable,
      lost: "请求失败",
    });

  override renderView(): ReactNode {
    // `TimeDialog` wraps the whole form because it watches for touches inside it: after a refused
    // time it opens again by itself, unless the resident has touched the form by then. The wheels
    // begin at the plan's first time, or at now when it has none. Tapping anywhere on the switch's
    // row flips it as well, and the row for the worker is there only while one is wanted.
    const { draft, plan } = this;
    return (
      <TimeDialog ref={this.clock} page={this}>
        <PhotoForm photos={draft.photos} onSubmit={this.send}>
          <HouseRow page={this} house={draft.house} label="我的房屋" placeholder="" />
          <TypeRow page={this} types={draft.types} label="报修类型" wording={noTypes} opensEmpty />
          <ChoiceRow
            label="预约时间"
            value={plan.appointment}
            placeholder=""
            onPress={() => this.clock.current?.ask("选择时间", plan.first() || Date.now(), plan.appoint)}
          />
          <LongTextInput value={draft.detail} placeholder="请描述内容(限100字)" onChangeText={draft.write} />
          <PhotoSection photos={draft.photos} navigation={this.props.navigation} />
          <Touch accessible={false} style={styles.row} onPress={() => plan.switchWorker(!plan.wantsWorker)}>
            <Text style={styles.label}>预约维修人员</Text>
            <ImageSwitch
              accessibilityLabel="预约维修人员"
              switchState={plan.wantsWorker}
              onSwitchStateListener={plan.switchWorker}
            />
          </Touch>
          {plan.wantsWorker && (
            <ChoiceRow label="维修人员" value={plan.worker?.userName} onPress={this.askWorker} />
          )}
        </PhotoForm>
      </TimeDialog>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    marginTop: 10,
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  label: { fontSize: 16, color: colours.ink },
});
