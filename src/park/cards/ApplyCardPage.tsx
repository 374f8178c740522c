/*
 * Shows the form for a monthly card: rows that open bottom pickers, and a button that sends the
 * application. The choices and the picks live in a `CardApplication`, whose pick methods the
 * pickers call with a label. The page decides when to load and when a picker may open: houses and
 * plates load on mounting, rates at each press of their row.
 */
import { createRef, type ReactNode } from "react";
import { View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { makeStyles } from "../../common/perDevice";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { ScreenUtil } from "../../common/ScreenUtil";
import { events } from "../../host/events";
import { carWording } from "../carRequests";
import { CardApplication, type CardParams } from "./CardApplication";
import { roomLabel } from "./CardRightRoom";
import { ParkBottomPicker } from "./ParkBottomPicker";
import { rateLabel } from "./ParkRate";

/** Applies for a monthly card: for which plate, in the name of which house, and for what kind of space. */
export class ApplyCardPage extends CommunityBasePage<CardParams> {
  override titleLabel = { title: "申请月租车" };
  private readonly form = new CardApplication(this.params, refused => this.tell(refused, carWording));
  private readonly roomPicker = createRef<ParkBottomPicker>();
  private readonly platePicker = createRef<ParkBottomPicker>();
  private readonly ratePicker = createRef<ParkBottomPicker>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.waitFor(Promise.all([this.form.rooms.load(), this.form.plates.load()]));
  }

  /**
   * After a failed load the row itself serves as the retry. If there is still no house to offer,
   * no picker opens.
   */
  private readonly askRoom = async (): Promise<void> => {
    const { rooms } = this.form;
    if (rooms.hasFailed) await this.waitFor(rooms.load());
    if (this.form.roomLabels.length > 0) this.roomPicker.current?.showDialog("选择房屋");
  };

  /**
   * With no plate to offer after a load that went well, the resident goes straight to adding one.
   * After a second failure nothing opens, since an empty list then proves nothing.
   */
  private readonly askPlate = async (): Promise<void> => {
    const { plates } = this.form;
    if (plates.hasFailed) await this.waitFor(plates.load());
    if (this.form.plateLabels.length > 0) this.platePicker.current?.showDialog("选择车牌");
    else if (!plates.hasFailed) this.addPlate();
  };

  /**
   * Handing over `load` brings the plates anew once one was added, so that the picker can offer
   * it.
   */
  private readonly addPlate = (): void =>
    this.openScreen("AddCarPlateView", { addSuccessCallback: this.form.plates.load });

  /** Rates change, so each choice is made among the latest. */
  private readonly askRate = async (): Promise<void> => {
    const { rates } = this.form;
    await this.life.until(rates.load());
    if (!rates.hasFailed && this.form.rateLabels.length > 0)
      this.ratePicker.current?.showDialog("选择车位类型");
  };

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.form.missing,
      send: this.form.send,
      reload: () => events.emit("kNotify_refresh_carList"),
      lookAgain: this.form.plates.lookAgain,
      success: "亲，我们将快马加鞭为你审核...",
      ...carWording,
    });

  override renderView(): ReactNode {
    const { form } = this;
    const { room, plate, rate } = form;
    // The row fills itself with the first house, so its placeholder has only a failed load to tell
    // of.
    const noRoom = form.rooms.hasFailed ? "加载失败，点击重试" : "";
    return (
      <View style={styles.page}>
        <ChoiceRow label="房屋" value={room && roomLabel(room)} placeholder={noRoom} onPress={this.askRoom} />
        <ChoiceRow label="车牌" value={plate} placeholder="请选择车牌" onPress={this.askPlate} />
        <ChoiceRow label="类型" value={rate && rateLabel(rate)} onPress={this.askRate} />
        <ActionButton text="确定" style={styles.button} onPress={this.send} />
        <ParkBottomPicker ref={this.roomPicker} datas={form.roomLabels} onSureClick={form.pickRoom} />
        <ParkBottomPicker
          ref={this.platePicker}
          datas={form.plateLabels}
          onSureClick={form.pickPlate}
          onAddClick={this.addPlate}
        />
        <ParkBottomPicker ref={this.ratePicker} datas={form.rateLabels} onSureClick={form.pickRate} />
      </View>
    );
  }
}

/**
 * The bottom inset goes into both the button's height and its padding, so the text keeps 50 to
 * itself: with an inset of 34 the button is 84 high, 34 of it padding.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, paddingTop: 15 },
  button: {
    height: 50 + ScreenUtil.getTabBarBottom(),
    marginTop: "auto",
    paddingBottom: ScreenUtil.getTabBarBottom(),
    borderRadius: 0,
  },
}));
