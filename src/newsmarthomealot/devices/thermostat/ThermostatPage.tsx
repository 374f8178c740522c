/*
 * Shows a thermostat's state and turns presses into commands. One `PanelState` holds both what the
 * thermostat has told and what the resident wishes, and the view reads only `shown`. It starts
 * from the device list and learns from a report whenever the page is seen. A press puts its wish
 * there at once and queues the command; the outcome then accepts the wish or takes it back. Where
 * no answer comes, the thermostat is asked what it did, and that decides whether a failure is
 * told.
 */
import { compareStructural } from "mobx";
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { isUnanswered } from "../../../common/Requests";
import { AIoTIRControlStyle } from "../../../common/styles/AIoTIRControlStyle";
import { THEME } from "../../../common/Theme";
import { Touch } from "../../../common/Touch";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { CommandQueue } from "../../../smartHome/panel/CommandQueue";
import { NamedPanelPage } from "../../../smartHome/panel/NamedPanelPage";
import { OfflineNotice } from "../../../smartHome/panel/OfflineNotice";
import { PanelState } from "../../../smartHome/panel/PanelState";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest, sendControl } from "../../base/devices/controlRequest";
import { deviceState } from "../../base/devices/deviceState";
import { reportedStatus } from "../../base/devices/reportedStatus";
import coolOff from "../../images/thermostatCoolOff.png";
import coolOn from "../../images/thermostatCoolOn.png";
import heatOff from "../../images/thermostatHeatOff.png";
import heatOn from "../../images/thermostatHeatOn.png";
import powerOff from "../../images/thermostatPowerOff.png";
import powerOn from "../../images/thermostatPowerOn.png";

/**
 * The shape of reports and wishes alike. A wish may leave fields out, and these then don't cover
 * what is told.
 */
interface Thermostat {
  status: boolean;
  /** This and the next are undefined while nobody has told them. */
  mode?: number;
  /** Hundredths of a degree Celsius. */
  set_temperature?: number;
}

/**
 * The values of `mode` that the buttons send and by which they light up.
 */
const COOLING = 3;
const HEATING = 4;
/**
 * In the unit of `set_temperature`: 2550 becomes 2650 and shows as 26.5.
 */
const ONE_DEGREE = 100;
const UNKNOWN = "--";

/** Switches a thermostat between off, cooling and heating, and sets its temperature. */
export class ThermostatPage extends NamedPanelPage {
  /**
   * Needs `this.device` from the base class. The helper is a constant further down, which works
   * because fields are set only when a page is created, after the module has run.
   */
  private readonly thermostat = new PanelState(thermostatInList(this.device));
  private readonly commands = new CommandQueue();

  protected override begin(): void {
    whenSeenAgain(this.life, this.props.navigation, async () => {
      // The check is taken before the question goes out and used once the answer is there, so that
      // it can turn down an answer that has been overtaken meanwhile. A report without values
      // changes nothing.
      const counts = this.thermostat.settle();
      const told = await this.ask();
      if (told && counts(true)) this.thermostat.learn(told);
    });
  }

  /**
   * Lays the report over what was told before, so values left out stay: `{ status: false }` over
   * on, 3, 2700 gives off, 3, 2700. An empty report gives undefined; merged, it would pass the old
   * values off as a fresh answer.
   */
  private async ask(): Promise<Thermostat | undefined> {
    const state = (await deviceState(this.device)) ?? {};
    const isTold = Object.keys(state).length > 0;
    return isTold ? thermostatFrom({ ...this.thermostat.told, ...state }) : undefined;
  }

  /** Each press but switching off carries all values, and so holds whatever becomes of the presses before it. */
  private set(change: Partial<Thermostat>): void {
    // Starts from `shown`, which includes wishes still under way, so quick presses add up. `ask`
    // must therefore come before the queue gets its turn. The request is also built now and keeps
    // this press's values, whatever is pressed while it waits. With cooling at 2600, a step up
    // wishes for on, 3, 2700; switching off wishes for `{ status: false }` only.
    const { thermostat, commands } = this;
    const all = known({ ...thermostat.shown, ...change });
    const wish = all.status ? all : change;
    thermostat.ask(wish);
    const request = controlRequest(this.device, "AirConditionerControl", wish);
    commands.add(async () => {
      // A refusal is final, so only a missing answer leads to a question.
      const answer = await sendControl(request);
      if (answer.ok) return thermostat.accept(wish);
      // It may obey though no answer came.
      const told = isUnanswered(answer) ? await this.ask() : undefined;
      // The wish goes in either case; a report, if there is one, goes in with it.
      thermostat.takeBack(wish, told);
      // Laying the wish over the report changes nothing if the thermostat has obeyed. Told off, 3,
      // 2700, the wish `{ status: false }` fits and no toast comes; the wish `{ status: true }`
      // doesn't and is told as failed.
      if (!told || !compareStructural({ ...told, ...wish }, told)) this.showToast("控制失败");
    });
  }

  override renderView(): ReactNode {
    // Both modes count as off while the thermostat is off, so neither button lights up although
    // the mode may be known.
    const { status, mode, set_temperature } = this.thermostat.shown;
    const cooling = status && mode === COOLING;
    const heating = status && mode === HEATING;
    return (
      <View style={AIoTIRControlStyle.mainContainer}>
        <OfflineNotice device={this.device} />
        <View style={styles.temperature}>
          <Text style={styles.degrees}>
            {set_temperature === undefined ? UNKNOWN : set_temperature / 100}
          </Text>
          <Text style={styles.unit}>℃</Text>
        </View>
        <Text style={styles.activity}>{status ? activityIn(mode) : "休眠中"}</Text>
        <View style={[styles.row, styles.steps]}>
          {this.renderStep("＋", "调高温度", ONE_DEGREE)}
          {this.renderStep("—", "调低温度", -ONE_DEGREE)}
        </View>
        <View style={[styles.row, styles.modes]}>
          <Item
            name="开关"
            role="switch"
            on={status}
            icon={status ? powerOn : powerOff}
            onPress={() => this.set({ status: !status })}
          />
          <Item
            name="制冷"
            on={cooling}
            icon={cooling ? coolOn : coolOff}
            disabled={!status}
            onPress={() => this.set({ mode: COOLING })}
          />
          <Item
            name="制热"
            on={heating}
            icon={heating ? heatOn : heatOff}
            disabled={!status}
            onPress={() => this.set({ mode: HEATING })}
          />
        </View>
      </View>
    );
  }

  /**
   * Without a known temperature there is nothing to add to, so the button is disabled. The
   * fallback to 0 serves the type and never reaches a command.
   */
  private renderStep(sign: string, label: string, step: number): ReactNode {
    const { status, set_temperature } = this.thermostat.shown;
    const disabled = !status || set_temperature === undefined;
    return (
      <Touch
        accessibilityLabel={label}
        disabled={disabled}
        style={[styles.step, disabled && styles.asleep]}
        onPress={() => this.set({ set_temperature: (set_temperature ?? 0) + step })}
      >
        <Text style={styles.sign}>{sign}</Text>
      </Touch>
    );
  }
}

interface ItemProps {
  name: string;
  icon: ImageSourcePropType;
  /**
   * Tells assistive technology that the item is checked; the picture for it comes separately as
   * `icon`.
   */
  on: boolean;
  role?: "switch" | "radio";
  disabled?: boolean;
  onPress(): void;
}

/**
 * Cooling and heating exclude each other, hence "radio" unless the caller says otherwise.
 */
const Item = ({ name, icon, on, role = "radio", disabled, onPress }: ItemProps) => (
  <Touch
    accessibilityRole={role}
    accessibilityLabel={name}
    accessibilityState={{ checked: on, disabled }}
    disabled={disabled}
    style={styles.item}
    onPress={onPress}
  >
    <Image source={icon} style={AIoTIRControlStyle.airModeIcon} />
    <Text style={AIoTIRControlStyle.airModeText}>{name}</Text>
  </Touch>
);

/**
 * Called only while the thermostat is on. Each known mode but cooling reads as heating.
 */
const activityIn = (mode?: number): string =>
  mode === undefined ? UNKNOWN : mode === COOLING ? "制冷中..." : "制热中...";

/** Reads what a thermostat reports, be it in values or in texts. What it tells no more takes an older value away. */
const thermostatFrom = ({ status, ...told }: Record<string, unknown>): Thermostat => {
  // Both `true` and "true" mean on; anything else, a missing status included, means off.
  const state: Thermostat = { status: String(status) === "true" };
  // A field that is absent stays absent, while one present as undefined is kept as undefined and
  // so clears the older value. `Number` would make NaN of it. A text such as "2700" becomes 2700.
  for (const field of ["mode", "set_temperature"] as const)
    if (field in told) state[field] = told[field] === undefined ? undefined : Number(told[field]);
  return state;
};

/** Leaves out what nobody has told: in a wish it would cover what is told later. */
const known = (state: Thermostat): Thermostat => JSON.parse(JSON.stringify(state));

/** What the device list tells, until the thermostat itself has answered. */
const thermostatInList = (device: AIoTDeviceRecord): Thermostat =>
  known(
    thermostatFrom({
      status: reportedStatus(device, "status"),
      mode: reportedStatus(device, "mode"),
      set_temperature: reportedStatus(device, "set_temperature"),
    }),
  );

/**
 * The space above the temperature grows with the screen: 48 at a height of 800.
 */
const styles = makeStyles(({ height }) => {
  const { textColor } = THEME.colorStyle;
  return {
    temperature: { flexDirection: "row", alignItems: "baseline", marginTop: 0.06 * height },
    degrees: { fontSize: 60, fontWeight: "bold", color: textColor },
    unit: { fontSize: 30, color: textColor },
    activity: { marginTop: 24, fontSize: 12, color: textColor },
    row: { flexDirection: "row", alignSelf: "stretch", justifyContent: "space-evenly" },
    steps: { marginTop: 100 },
    step: { ...AIoTIRControlStyle.fan, width: 130, height: 50 },
    asleep: { opacity: 0.4 },
    sign: { fontSize: 33, color: textColor },
    modes: { marginTop: 45 },
    item: { width: 85, height: 85, alignItems: "center" },
  };
});
