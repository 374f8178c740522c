/*
 * Lists the kinds of appliance that a new remote can serve and leads on to the next step. A choice
 * is known by its position alone: the same index picks the label and picture here and the kind in
 * irRemoteKinds, and it is handed to the brand page as a parameter. A kind added to or moved in
 * either list must therefore be changed in the other as well.
 */
import type { ReactNode } from "react";
import { type ImageSourcePropType, ScrollView, Text } from "react-native";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import fan from "../../images/ir/ir_fan_icon.png";
import airConditioner from "../../images/list_aricondition_nomal.png";
import learned from "../../images/list_selfedit_nomal.png";
import setTopBox from "../../images/list_stb_selected.png";
import television from "../../images/list_tv_nomal.png";
import type { NewRemoteParams } from "../matching/MatchingParams";
import { irRemoteKinds, learnedKind } from "../remote/IrRemoteKind";

/** In the order of the kinds. */
const choices: readonly { label: string; picture: ImageSourcePropType }[] = [
  { label: "空调", picture: airConditioner },
  { label: "风扇", picture: fan },
  { label: "电视", picture: television },
  { label: "机顶盒", picture: setTopBox },
  { label: "IPTV", picture: television },
  { label: "手动学习", picture: learned },
];

/** What a new remote of a blaster is to be for. */
export class AddControllerPage extends AIoTBasePage<NewRemoteParams> {
  override titleLabel = { title: "万能遥控器" };
  override bottomLine = { hidden: true };

  /**
   * The learned kind skips the choice of a brand and goes straight to its edit page. For the
   * others the index travels on: "电视" stands third, so the brand page gets 2.
   */
  private choose(index: number): void {
    if (irRemoteKinds[index] === learnedKind) this.openScreen("DiyControllerEditPage");
    else this.openScreen("ChooseControllerBrandPage", { index });
  }

  override renderView(): ReactNode {
    // The labels serve as keys and must stay distinct; television and IPTV share a picture, so
    // that could not tell them apart.
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.choices}>
        <Text style={styles.hint}>创建一个新的虚拟遥控器</Text>
        {choices.map(({ label, picture }, index) => (
          <GeneralButton
            key={label}
            text={label}
            leftImg={picture}
            imgStyle={styles.picture}
            btnStyle={styles.choice}
            highlightBgColor={colours.green}
            highlightTextColor="white"
            activeOpacity={1}
            onClick={() => this.choose(index)}
          />
        ))}
      </ScrollView>
    );
  }
}

/**
 * Used for the padding of the page and again when the start of the choices is worked out, so both
 * follow a change here.
 */
const MARGIN = 40;
/** The width of the longest choice: a picture and four characters. */
const LONGEST = 104;

/**
 * In a window 375 wide a choice starts its picture at (375 - 80 - 104) / 2 = 95.5 from its left
 * edge. Every choice uses this same padding, so the pictures line up although the labels differ in
 * length.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  choices: { gap: 30, paddingHorizontal: MARGIN, paddingVertical: 30 },
  hint: { fontSize: 16, color: colours.ink, textAlign: "center" },
  choice: {
    height: 50,
    // All begin in one line; the longest stands in the middle.
    justifyContent: "flex-start",
    paddingLeft: (width - 2 * MARGIN - LONGEST) / 2,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.line,
  },
  picture: { width: 30, height: 30 },
}));
