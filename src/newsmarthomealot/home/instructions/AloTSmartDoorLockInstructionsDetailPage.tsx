/*
 * Shows the pairing text of the one brand that the list page passes along as instructionData. The
 * brand is read once when the page is built, and both the title and the content come from it.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { BaseStyle } from "../../../common/Theme";
import type { LockPairingInstruction } from "./lockPairingInstructions";

interface InstructionParams extends Params {
  instructionData?: LockPairingInstruction;
}

/** The steps that make one brand's door lock ready to be found. */
export class AloTSmartDoorLockInstructionsDetailPage extends AIoTBasePage<InstructionParams> {
  /**
   * Must stay above titleLabel: fields are initialised in order, and the title reads the brand.
   */
  private readonly brand = this.params.instructionData;

  override titleLabel = { title: this.brand?.name ?? "门锁的组网方法" };
  override bottomLine = { hidden: true };

  override renderView(): ReactNode {
    // Opened without a brand, the page keeps its general title and stays empty.
    if (!this.brand) return null;
    // The heading gets 门锁 only where the name lacks it: 青松沃德 becomes 青松沃德门锁, while 樱花智能门锁 stays as
    // it is.
    const { name, instruction } = this.brand;
    return (
      <>
        <View style={BaseStyle.hFullScreenLine} />
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Text style={styles.text}>{name.endsWith("门锁") ? name : `${name}门锁`}</Text>
          <Text style={styles.text}>{instruction}</Text>
        </ScrollView>
      </>
    );
  }
}

const styles = makeStyles(() => ({
  page: { backgroundColor: "white" },
  content: { gap: 10, paddingTop: 20, paddingHorizontal: 10, paddingBottom: 30 },
  text: { fontSize: 16, lineHeight: 24, color: "black" },
}));
