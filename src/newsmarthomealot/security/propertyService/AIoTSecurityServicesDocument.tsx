/*
 * Supplies the help text for the security service, with a picture after each of the first six
 * steps; `DocumentPage` is left to show it. The pictures take two thirds of the screen's width and
 * keep their proportions.
 */
import type { ImageSourcePropType } from "react-native";
import type { Block, PictureBlock } from "../../../common/views/DocumentView";
import { device } from "../../../phone/device";
import guide1 from "../../images/security_guide1.png";
import guide2 from "../../images/security_guide2.png";
import guide3 from "../../images/security_guide3.png";
import guide4 from "../../images/security_guide4.png";
import guide5 from "../../images/security_guide5.png";
import guide6 from "../../images/security_guide6.png";
import { DocumentPage } from "../documents/DocumentPage";
import { maker } from "../documents/maker";

/** `height` belongs to a width of 690. */
const picture = (source: ImageSourcePropType, height: number): PictureBlock => ({
  picture: source,
  aspect: height / 690,
  width: (2 / 3) * device().width,
  framed: true,
});

/** How the estate's security service is used. */
export class AIoTSecurityServicesDocument extends DocumentPage {
  override titleLabel = { title: "小区安全服务使用帮助" };
  /**
   * Built with the page, so the device's width is read at that moment. The first picture has an
   * aspect of 337 / 690, about 0.49: on a screen 360 wide it becomes 240 wide and about 117 high.
   * A replaced image needs its height given anew for a width of 690, or it is distorted.
   */
  protected override readonly blocks: readonly Block[] = [
    `小区安全服务是${maker.company}推出的家居与社区联合安全服务，旨在提升小区和家庭的安全水平。`,
    "建议您在离家时开启本服务，由小区物业人员协助照看您的房屋，减少或避免非法入侵、意外事故造成的损失；\n回家后请关闭本服务，收回物业的访问权限，此后您的家居数据不再发送给小区物业。",
    "1、点击具体服务的【允许运行】按钮",
    picture(guide1, 337),
    "2、仔细阅读弹窗的文字，如有需要，可以点击具体协议查看协议详情",
    picture(guide2, 1040),
    "3、勾选同意协议后，点击【同意授权】按钮即可完成授权开启小区安全服务。",
    picture(guide3, 502),
    "4、确认服务处于【运行中】状态",
    picture(guide4, 322),
    "5、返回首页-安全防护页面",
    picture(guide5, 602),
    "6、将相关传感器启用布防状态，完成设置",
    picture(guide6, 954),
    "7、当传感器发生报警，报警通知会同步推送到您的手机和小区物业管理处",
  ];
}
