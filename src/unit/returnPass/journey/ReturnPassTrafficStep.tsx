/*
 * Draws the traffic answer as two yes/no questions over one flag, `drives`. Answering no to the
 * first is the same as answering yes to the second, so they can't contradict each other. Driving
 * shows the plate and hides the ride cards; the rides stay in the store and come back when the
 * answer changes.
 */
import { observer } from "mobx-react";
import { FormSection } from "../../form/FormSection";
import { TextRow } from "../../form/TextRow";
import type { TimeQuestion } from "../../form/TimeQuestion";
import { YesNoRow } from "../../form/YesNoRow";
import { CertificateDriveRecordCell } from "./CertificateDriveRecordCell";
import { NumberedCards } from "./NumberedCards";
import type { Traffic } from "./Traffic";

interface Props {
  traffic: Traffic;
  askTime: TimeQuestion["ask"];
}

/** The last step: by car, or ride by ride. */
export const ReturnPassTrafficStep = observer(function ReturnPassTrafficStep({ traffic, askTime }: Props) {
  // Read inside the observer, so a change of any of them draws the step again.
  const { drives, plate, rides } = traffic;
  return (
    <NumberedCards
      rows={rides}
      hidden={drives}
      card={ride => <CertificateDriveRecordCell ride={ride} askTime={askTime} />}
    >
      <FormSection title="交通信息" />
      <YesNoRow label="是否驾驶车辆" value={drives} onChoose={traffic.setEverDriveCar} />
      {drives && (
        <TextRow
          required
          typedAnew
          label="车牌号"
          placeholder="请输入车牌号"
          value={plate}
          onChangeText={traffic.writePlate}
        />
      )}
      <YesNoRow label="是否乘坐公共交通工具" value={!drives} onChoose={traffic.setEverTakeBus} />
    </NumberedCards>
  );
});
