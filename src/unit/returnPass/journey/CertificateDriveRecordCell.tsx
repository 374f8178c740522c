/*
 * Draws the fields of one ride, with getting on ahead of getting off. Typed text goes straight
 * into the ride through `write`, and a press on a time row goes out through `askTime`. Both time
 * rows share the ride's one span and differ only in `which`.
 */
import { observer } from "mobx-react";
import { TextRow } from "../../form/TextRow";
import type { TimeQuestion } from "../../form/TimeQuestion";
import { TimeRow } from "../../form/TimeRow";
import type { Ride, RideField } from "./Traffic";

interface Props {
  ride: Ride;
  askTime: TimeQuestion["ask"];
}

/** A ride on public transport. */
export const CertificateDriveRecordCell = observer(function CertificateDriveRecordCell(props: Props) {
  const { ride, askTime } = props;
  // One field name both reads and writes, so a row can't show one field and change another.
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
      <TimeRow label="上乘时间" span={ride.time} which="begin" askTime={askTime} />
      {textRow("intoSite", "上乘站点", "请输入上乘站点")}
      <TimeRow label="下乘时间" span={ride.time} which="end" askTime={askTime} />
      {textRow("outSite", "下乘站点", "请输入下乘站点")}
    </>
  );
});
