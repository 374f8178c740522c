import { observer } from "mobx-react";
import { DateFormat } from "../../../common/DateFormat";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";
import { TextRow } from "../../form/TextRow";
import type { TimeQuestion } from "../../form/TimeQuestion";
import type { Ride, RideField } from "./Traffic";

interface Props {
  ride: Ride;
  askTime: TimeQuestion["ask"];
}

const DAY = 86_400_000;

/** A ride on public transport. */
export const CertificateDriveRecordCell = observer(function CertificateDriveRecordCell(props: Props) {
  const { ride, askTime } = props;
  const { begin, end } = ride.time;
  const now = Date.now();
  const textRow = (field: RideField, label: string, placeholder: string) => (
    <TextRow
      required
      typedAnew
      label={label}
      placeholder={placeholder}
      value={ride[field]}
      onChangeText={text => ride.write(field, text)}
    />
  );
  return (
    <>
      {textRow("trafficNumber", "交通工具（精确到车次）", "请输入车次号")}
      <ChoiceRow
        required
        label="上乘时间"
        value={begin && DateFormat.getDateStr(begin)}
        placeholder={DateFormat.formatDate(now - DAY)}
        onPress={() => askTime("选择上乘时间", time => ride.time.choose("begin", time))}
      />
      {textRow("intoSite", "上乘站点", "请输入上乘站点")}
      <ChoiceRow
        required
        label="下乘时间"
        value={end && DateFormat.getDateStr(end)}
        placeholder={DateFormat.formatDate(now)}
        onPress={() => askTime("选择下乘时间", time => ride.time.choose("end", time))}
      />
      {textRow("outSite", "下乘站点", "请输入下乘站点")}
    </>
  );
});
