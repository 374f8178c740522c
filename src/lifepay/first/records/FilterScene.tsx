/*
 * Lets the resident choose houses and a span of months, and hands the choice to the screen that
 * opened it. RecordFilter holds the choice, which the tiles, the month fields and both buttons
 * share; Loaded fetches the houses once the screen is mounted. A month goes from a field through
 * the date dialog into the filter. Confirming asks the filter for a result, which is either a
 * message to show or the choice to pass to needRefresh before the screen closes.
 */
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { askHouseList } from "../../../common/houses/houses";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { DateQuestion } from "../../../common/pickers/DateQuestion";
import { Touch } from "../../../common/Touch";
import { LoadedView } from "../../../common/views/LoadedView";
import arrow from "../../../images/arrowDown.png";
import { isAndroid } from "../../../phone/device";
import { HouseTiles } from "./HouseTiles";
import { type FilterResult, type MonthField, RecordFilter } from "./RecordFilter";

interface FilterParams extends Params {
  needRefresh(confirmed: boolean, filter: FilterResult): void;
}

/** Chooses houses and months for the list of payments. */
export class FilterScene extends CommunityBasePage<FilterParams> {
  override titleLabel = { title: "费用筛选" };

  private readonly filter = new RecordFilter();
  /**
   * Creating it asks for nothing yet; load does, in componentDidMount and with the current unit's
   * houses.
   */
  private readonly houses = new Loaded(
    () => askHouseList({ currentUnit: true }),
    refused => this.tell(refused),
  );
  private readonly question = createRef<DateQuestion>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.houses.load();
  }

  /**
   * Both fields share one dialog, and the callback remembers which of them was tapped.
   */
  private readonly pickMonth = (field: MonthField): unknown =>
    this.question.current?.askDay(day => {
      // On Android a day that puts the end before the start is refused at once with an alert, and
      // the filter keeps what it had. Elsewhere the day is taken, and what is wrong with the span
      // shows up on confirming.
      const disorder = isAndroid() && this.filter.disorder(field, day);
      if (disorder) systemAlert({ title: disorder, buttons: [{ text: "确定" }] });
      else this.filter.pick(field, day);
    });

  private readonly confirm = (): void => {
    // Until the houses have arrived the filter gets an empty list.
    const result = this.filter.result(this.houses.data ?? []);
    // A string is the reason why the choice can't be used. The screen then stays open with the
    // choice kept, so the resident can correct it.
    if (typeof result === "string") {
      this.showToast(result);
    } else {
      // The result is delivered first, while this screen is still open, and the way back follows.
      this.params.needRefresh(true, result);
      this.closeScreen();
    }
  };

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.label}>房屋</Text>
        <LoadedView of={this.houses}>
          {houses => <HouseTiles houses={houses} filter={this.filter} />}
        </LoadedView>
        <Text style={styles.label}>缴费月份</Text>
        <View style={styles.line}>
          {this.renderMonth("start")}
          <Text>-</Text>
          {this.renderMonth("end")}
        </View>
        <View style={[styles.line, styles.buttons]}>
          <ActionButton text="重置" outlined style={styles.half} onPress={this.filter.reset} />
          <ActionButton text="确认" style={styles.half} onPress={this.confirm} />
        </View>
        <DateQuestion ref={this.question} earliest={new Date(2000, 0)} latest={new Date()} />
      </ScrollView>
    );
  }

  /**
   * The text comes from the filter for an empty field too, so isPicked has to tell a placeholder
   * from a month and sets the darker colour for the latter.
   */
  private renderMonth(field: MonthField): ReactNode {
    return (
      <Touch style={[styles.half, styles.month]} onPress={() => this.pickMonth(field)}>
        <Text style={[styles.monthText, this.filter.isPicked(field) && styles.picked]}>
          {this.filter.monthText(field)}
        </Text>
        <Image source={arrow} />
      </Touch>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { padding: 15 },
  label: { marginVertical: 12, fontSize: 15, color: colours.ink },
  line: { flexDirection: "row", alignItems: "center", gap: 10 },
  half: { flex: 1 },
  month: {
    height: 40,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colours.ground,
  },
  monthText: { fontSize: 14, color: colours.grey },
  picked: { color: colours.ink },
  buttons: { marginTop: 40 },
});
