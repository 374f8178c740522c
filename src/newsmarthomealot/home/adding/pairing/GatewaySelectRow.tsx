import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../../../common/colours";
import type { GatewayRecord } from "./GatewayRecord";

/** A gateway's name in the chooser, green while it is the chosen one. */
export const GatewaySelectRow = observer(function GatewaySelectRow({ rowData }: { rowData: GatewayRecord }) {
  return (
    <Text
      numberOfLines={1}
      style={{ fontSize: 16, color: rowData.selected ? colours.green : colours.greyDeep }}
    >
      {rowData.deviceName}
    </Text>
  );
});
