/*
 * Fills a document screen with fixed help text and pictures, in the order they are read. Two
 * helpers turn strings and images into blocks, and the base class gets them through its overridden
 * fields. Nothing is loaded here.
 */
import type { ImageSourcePropType } from "react-native";
import { colours } from "../../../common/colours";
import type { Block } from "../../../common/views/DocumentView";
import guide1 from "../../images/park_guide_1.png";
import guide2 from "../../images/park_guide_2.png";
import guide3 from "../../images/park_guide_3.png";
import guide4 from "../../images/park_guide_4.png";
import guide5 from "../../images/park_guide_5.png";
import { DocumentPage } from "../documents/DocumentPage";

/**
 * Lines are joined with a line break, so an empty string between two paragraphs leaves a blank
 * line. `style` stands at the end of the module, which works because it is read only once a page
 * is built.
 */
const text = (...lines: string[]): Block => ({ text: lines.join("\n"), style });
const picture = (source: ImageSourcePropType): Block => ({ picture: source, aspect: 1 });

/** What an owner asks of the property office when the linkages of their car don't run. */
export class AIoTCarGuidePage extends DocumentPage {
  override titleLabel = { title: "车场联动使用帮助" };
  protected override readonly margin = 40;
  protected override readonly blocks: readonly Block[] = [
    text(
      "若您设置的联动场景没有被触发，可能是您小区的停车机器人没有在其设置页面勾选大数据上传功能。",
      "",
      "请将以下指引告知您小区的物业管理人员，让管理人员手动开启机器人的大数据上传功能，开启后即可正常使用车场联动智能家居场景功能。",
    ),
    picture(guide1),
    text("5分钟开启停车机器人大数据上传功能", "让小区业主享受车场联动家庭智能场景的便利"),
    text("步骤一：打开背板，轻按右上角设置按键，如下图"),
    picture(guide2),
    picture(guide3),
    text("步骤二：输入管理员密码，右滑机器人左边缘，在弹出菜单中选择【附加设置选项卡】，如下图"),
    picture(guide4),
    text("步骤三：滑动【附加设置】页面至中下位置，可找到【开启大数据上传】选项，勾选上即可，如下图"),
    picture(guide5),
  ];
}

const style = { marginTop: 9, fontSize: 16, color: colours.grey };
