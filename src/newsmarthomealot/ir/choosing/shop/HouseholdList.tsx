/*
 * Puts five tabs of brands under a bar of labels, and keeps bar and pager on the same place.
 * `current` in the state decides which label is marked. A tap sets it and then turns the pager,
 * while a swipe comes the other way, from the pager through `settle`, which doesn't turn the pager
 * again.
 */
import { createRef, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { Params } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { Touch } from "../../../../common/Touch";
import { Pager } from "../../../../common/tabs/Pager";
import { irRemoteKinds } from "../../remote/IrRemoteKind";
import { HouseholdBrandTab } from "./HouseholdBrandTab";

/**
 * Depends on the order of `irRemoteKinds`, which differs from that of the tabs: the fan is second
 * there and last here.
 */
const [airConditioner, fan, television, setTopBox, iptv] = irRemoteKinds;

/**
 * The place in this list is the `index` that the product page passes, so a new order must be
 * matched in `brandSections`. A label is also a React key and must be unique.
 */
const tabs = [
  { label: "空调", kind: airConditioner },
  { label: "电视机", kind: television },
  { label: "机顶盒", kind: setTopBox },
  { label: "IPTV", kind: iptv },
  { label: "风扇", kind: fan },
];

/** All brands whose appliances a blaster can control, by kind of appliance. */
export class HouseholdList extends AIoTBasePage<Params & { index?: number }, { current: number }> {
  override titleLabel = { title: "支持控制的家电品牌" };
  override bottomLine = { hidden: true };
  /**
   * Places run from 0 to 4, and without an `index` the first tab is open.
   */
  override state = { current: this.params.index ?? 0 };
  private readonly pager = createRef<Pager>();

  /**
   * Built once, so React gets the same elements at each render, and a change of `current` leaves
   * the tabs with their words and loaded brands alone.
   */
  private readonly pages = tabs.map(({ label, kind }) => (
    <HouseholdBrandTab key={label} page={this} bean={kind} tabLabel={label} />
  ));

  private readonly settle = (current: number): void => this.setState({ current });

  private turnTo(current: number): void {
    this.settle(current);
    this.pager.current?.turnTo(current);
  }

  override renderView(): ReactNode {
    const { current } = this.state;
    return (
      <>
        <View accessibilityRole="tablist" style={styles.bar}>
          {tabs.map(({ label }, place) => (
            <Touch
              key={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: place === current }}
              style={styles.tab}
              onPress={() => this.turnTo(place)}
            >
              <Text style={[styles.label, place === current && styles.chosen]}>{label}</Text>
              {place === current && <View style={styles.line} />}
            </Touch>
          ))}
        </View>
        <Pager ref={this.pager} pages={this.pages} first={current} onRest={this.settle} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", backgroundColor: "white" },
  tab: { width: 60, height: 40, justifyContent: "center", alignItems: "center" },
  label: { fontSize: 16, color: colours.ink },
  chosen: { fontSize: 18, color: colours.green },
  line: { position: "absolute", bottom: 0, width: 30, height: 2, backgroundColor: colours.green },
});
