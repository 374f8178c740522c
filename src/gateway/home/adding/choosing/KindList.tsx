import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { SmartCommonListCell } from "../../../../common/rows/SmartCommonListCell";
import { Touch } from "../../../../common/Touch";
import arrow from "../../../../images/close_more.png";
import type { FeebiAddTypeEntry } from "../catalogue";
import type { FeebiDevicesAddVm } from "../FeebiDevicesAddVm";

interface Props {
  vm: FeebiDevicesAddVm;
  header?: ReactNode;
  onChoose(entry: FeebiAddTypeEntry): unknown;
}

/** The kinds of things that can be added. */
export const KindList = observer(function KindList({ vm, header, onChoose }: Props) {
  return (
    <ScrollView>
      {header}
      {vm.devicesType.map(entry => (
        <Touch key={entry.title} dim={0.85} onPress={() => onChoose(entry)}>
          <SmartCommonListCell icon={entry.icon} title={entry.title} rightImage={arrow} />
        </Touch>
      ))}
    </ScrollView>
  );
});
