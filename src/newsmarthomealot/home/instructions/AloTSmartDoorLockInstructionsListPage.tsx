/*
 * Lists the brands from lockPairingInstructions, one row each, in the order of that array. A tap
 * hands the whole entry to the detail page, which therefore looks nothing up itself. A brand added
 * to the array appears here without further changes, but its name must be unique, since it is also
 * the row's key.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { MenuRow } from "../../../common/rows/MenuRow";
import { BaseStyle } from "../../../common/Theme";
import { lockPairingInstructions } from "./lockPairingInstructions";

/** The brands of door locks whose pairing is explained. */
export class AloTSmartDoorLockInstructionsListPage extends AIoTBasePage {
  override titleLabel = { title: "门锁组网方法说明" };
  override bottomLine = { hidden: true };

  override renderView(): ReactNode {
    return (
      <>
        <View style={BaseStyle.hFullScreenLine} />
        <ScrollView style={{ backgroundColor: "white" }} contentContainerStyle={{ paddingTop: 1 }}>
          {lockPairingInstructions.map(instructionData => (
            <MenuRow
              key={instructionData.name}
              name={instructionData.name}
              onPress={() => this.openScreen("AloTSmartDoorLockInstructionsDetailPage", { instructionData })}
            />
          ))}
        </ScrollView>
      </>
    );
  }
}
