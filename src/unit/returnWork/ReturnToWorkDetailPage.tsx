/*
 * Shows one work travel application in two stages. The head is drawn at once from the record the
 * list passed in, and the rows below wait for the detailed answer, which the page asks for when it
 * mounts. Once that answer is there, the head uses it too, so a status can change while the page
 * is open. `lines` turns the data into label and value pairs, which are all drawn by the same kind
 * of row.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { DateFormat } from "../../common/DateFormat";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { Photo } from "../../common/photos/Photo";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { LoadedView } from "../../common/views/LoadedView";
import { askUnit } from "../askUnit";
import type { PassVoucher } from "../PassVoucher";
import { maskPhone } from "../personalNumbers";
import { isRefused, JourneyStatus } from "./JourneyStatus";
import { journeyDays, journeyHours } from "./journeyTexts";

/**
 * The page can't do without this record: its ids make up the request, and some of its fields are
 * shown even after the answer has come.
 */
interface DetailParams extends Params {
  /** The application as its list has it. */
  params: PassVoucher;
}

/** An application for travelling to work. */
export class ReturnToWorkDetailPage extends CommunityBasePage<DetailParams> {
  override titleLabel = { title: "申请消息" };
  private readonly row = this.params.params;
  /**
   * Building this sends nothing; the request goes out with `load`, and the ids are read from the
   * list's record at that point.
   */
  private readonly journey = new Loaded(() => {
    const { userId, id } = this.row;
    return askUnit<PassVoucher>("ncov/pass-voucher/query-detail", { userId, id });
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.journey.load();
  }

  /** What the list and the answer say, under the names of the rows. */
  private lines(journey: PassVoucher): [label: string, value?: string][] {
    // These two are taken from the list's record even when the answer is there; the other values
    // come from the answer.
    const { telephone, buildingName } = this.row;
    const { createTime, homeIsolation, roomName } = journey;
    // The labels also serve as keys, so each may occur only once. A phone number is masked from 11
    // characters on: one with 10 is shown as it is, and a missing one stays empty. Joining the
    // building and the room skips whichever is missing.
    return [
      ["申请时间", createTime ? DateFormat.formatDate(createTime, "yyyy-MM-dd hh:mm:ss") : ""],
      ["申请人", journey.name],
      ["手机号", telephone && telephone.length > 10 ? maskPhone(telephone) : telephone],
      ["房屋信息", [buildingName, roomName].join("")],
      ["出行日期", journeyDays(journey)],
      ["出行时间", journeyHours(journey)],
      ["每天出入次数", journey.frequency],
      ["是否居家隔离", Number(homeIsolation) === 1 ? "是" : "否"],
      ["出行车牌号", journey.driveCarPlate],
    ];
  }

  override renderView(): ReactNode {
    // Taken out once, so the head and the rows below work from the same record.
    const { journey } = this;
    // The estate may have decided since the list was loaded.
    const known = journey.data ?? this.row;
    // The reason for a refusal is read from the answer alone. For an application the list already
    // has as refused, "原因：" therefore stands by itself until the answer comes. The two dates are
    // joined with "~", so 2024-05-06 and 2024-05-10 would read "2024-05-06~2024-05-10出行".
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <JourneyStatus journey={known} />
          <Text style={styles.days}>{[known.outDateBegin, known.outDateEnd].join("~")}出行</Text>
          {isRefused(known) && <Text style={styles.reason}>原因：{journey.data?.failReason}</Text>}
        </View>
        <LoadedView of={journey}>
          {data => (
            <>
              {this.lines(data).map(([label, value]) => (
                <ChoiceRow key={label} label={label} value={value} placeholder="" />
              ))}
              <View style={styles.proof}>
                <Text style={styles.label}>单位证明</Text>
                <View style={styles.photo}>
                  <Photo source={{ uri: data.proveImg }} />
                </View>
              </View>
            </>
          )}
        </LoadedView>
      </ScrollView>
    );
  }
}

/**
 * `flexGrow` makes the content at least as tall as the scroll view, even while there are no rows
 * yet.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 },
  head: { alignItems: "center", gap: 10, marginBottom: 10, padding: 20, backgroundColor: "white" },
  days: { fontSize: 16, color: colours.ink },
  reason: { fontSize: 14, lineHeight: 20, color: colours.greyDeep },
  proof: { gap: 10, padding: 15, backgroundColor: "white" },
  label: { fontSize: 16, color: colours.ink },
  photo: { width: 100, height: 100 },
});
