/*
 * Shows a form that puts a plate together and binds it to the resident. A `PlateDraft` holds what
 * has been chosen and typed; the view draws from it and passes taps and typing back to it. On
 * mounting, the city's usual prefix is asked for and put into the draft if it fits. The button
 * hands the form to `sendForm`, and the car list hears of the new plate by an event.
 */
import type { ReactNode } from "react";
import { Image, Keyboard, StyleSheet, Text, TextInput, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { sendForm } from "../../common/pages/sendForm";
import { askHost } from "../../common/Requests";
import { Touch } from "../../common/Touch";
import { events } from "../../host/events";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { carWording, parkNumber, postCar, succeeded } from "../carRequests";
import unfold from "../images/ic_arrow_down.png";
import fold from "../images/ic_arrow_up.png";
import { PlateDraft } from "./PlateDraft";
import { PrefixGrid } from "./PrefixGrid";

/**
 * `PrefixGrid` makes one cell of each character and uses the character as its key, so none may
 * appear twice here or in `letters`.
 */
const provinces = "京津冀晋蒙辽吉黑沪苏浙皖闽赣鲁豫鄂湘粤桂琼渝川贵云藏陕甘青宁新";
const letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

interface AddingParams extends Params {
  /** The plate has been bound. */
  addSuccessCallback?(): void;
}

/** Binds a plate to the resident. */
export class AddCarPlateView extends CommunityBasePage<AddingParams> {
  override titleLabel = { title: "添加车辆" };
  private readonly plate = new PlateDraft();

  override componentDidMount(): void {
    super.componentDidMount();
    // The form can be drawn before the answer is there, since the draft starts with 粤A.
    this.waitFor(this.suggestPrefix());
  }

  /** Most cars are from the estate's city. Without its prefix the resident chooses one. */
  private async suggestPrefix(): Promise<void> {
    const { unitId } = this.params;
    const path = "tessel-app-api/app/basedata/getCityPlateNumPrefixByUnitId";
    // The rule accepts a reply whatever code it carries. What counts is the form of the data,
    // which `suggest` checks: "京B" is taken over, "京B1" has three characters and leaves 粤A.
    const answer = await askHost<string>(path, { unitId }, { rule: () => true });
    // A failed request isn't told to the resident, who can still choose the prefix by hand.
    if (answer.ok) this.plate.suggest(answer.data);
  }

  private request() {
    const { xid, telephone: mobile } = this.params;
    // `plate.text` joins the three parts and turns them into capitals: 京, C and "a12b3" are sent
    // as 京CA12B3.
    const body = { xid, mobile, park: parkNumber(this.params), oper: 1, plate: this.plate.text };
    return postCar(ServiceUrlTable.CAR_URL.AccessRequestAddCarNumber, body, succeeded);
  }

  private readonly send = (): Promise<void> =>
    sendForm(this, {
      missing: this.plate.rest ? undefined : "请输入车牌",
      // A function, so that the body is built from the draft as it stands when the form is sent.
      send: () => this.request(),
      reload: () => {
        // `MyCarPage` listens for this name and reloads its list. The callback is optional and
        // serves whoever opened this screen with one.
        events.emit("kNotify_refresh_carList", {});
        this.params.addSuccessCallback?.();
      },
      ...carWording,
    });

  /**
   * A tap while either grid is open closes it. If that happens at the city's letter, the province
   * chosen just before stays and the old letter with it.
   */
  private readonly choosePrefix = (): void => {
    Keyboard.dismiss();
    this.plate.toggle();
  };

  /**
   * The input shows `plate.rest` and not the raw typing, so characters that `write` removes vanish
   * from the field. At most one grid is open: choosing a province moves on to the letters, and
   * choosing a letter closes them.
   */
  override renderView(): ReactNode {
    const { plate } = this;
    return (
      <>
        <View style={styles.row}>
          <Text style={styles.label}>车牌号码</Text>
          <Touch accessibilityLabel="选择车牌归属地" style={styles.prefix} onPress={this.choosePrefix}>
            <Text style={styles.text}>{plate.province + plate.city}</Text>
            <Image source={plate.open ? fold : unfold} />
          </Touch>
          <TextInput
            style={styles.input}
            value={plate.rest}
            maxLength={7}
            autoCapitalize="characters"
            autoCorrect={false}
            placeholder="请输入车牌号码"
            placeholderTextColor={colours.greySoft}
            onChangeText={plate.write}
          />
        </View>
        {plate.open === "province" && (
          <PrefixGrid characters={provinces} chosen={plate.province} onChoose={plate.chooseProvince} />
        )}
        {plate.open === "city" && (
          <PrefixGrid characters={letters} chosen={plate.city} onChoose={plate.chooseCity} />
        )}
        <ActionButton text="确定" style={styles.button} onPress={this.send} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    marginTop: 10,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  label: { fontSize: 16, color: colours.ink },
  prefix: { height: 50, flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 12 },
  text: { fontSize: 16, color: colours.ink },
  input: { flex: 1, height: 50, padding: 0, fontSize: 16, color: colours.ink },
  button: { margin: 15 },
});
