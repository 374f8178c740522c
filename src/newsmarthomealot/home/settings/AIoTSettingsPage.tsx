/*
 * Shows a fixed list of entries as menu rows, each of which opens another screen. The list is
 * filtered once by `isOwner` when the page is created, and `renderView` draws what is left. A
 * press goes through `_onForward`, which reports the entry's event, if it has one, before it opens
 * the screen.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { Params, RouteName } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { MenuRow } from "../../../common/rows/MenuRow";
import { AIoTManager } from "../../../host/AIoTManager";
import icManageDevice from "../../images/ic_manage_device.png";
import icManageFeedback from "../../images/ic_manage_feedback.png";
import icManageGateway from "../../images/ic_manage_gateway.png";
import icManageHelp from "../../images/ic_manage_help.png";
import icManageLog from "../../images/ic_manage_log.png";
import icManageMember from "../../images/ic_manage_member.png";
import icManageMessage from "../../images/ic_manage_message.png";

interface MenuEntry {
  typeName: string;
  typeImage: typeof icManageLog;
  /**
   * Also the row's React key, so no two entries may lead to the same screen.
   */
  typePage: RouteName;
  /**
   * When absent, the entry is shown to everybody.
   */
  ownerOnly?: boolean;
  /**
   * The event reported on a press. Without it the press is not reported.
   */
  analytics?: string;
}

/**
 * The order here is the order on the screen.
 */
const entries: MenuEntry[] = [
  { typeName: "消息通知", typeImage: icManageMessage, typePage: "AIoTSafetyProtectionContainerPage" },
  {
    typeName: "设备管理",
    typeImage: icManageDevice,
    typePage: "AIoTDevicesManagePage",
    ownerOnly: true,
    analytics: "EnterDeviceManager",
  },
  { typeName: "网关管理", typeImage: icManageGateway, typePage: "AIoTHostManagePage", ownerOnly: true },
  {
    typeName: "家庭组管理",
    typeImage: icManageMember,
    typePage: "AIoTFamilyGroupManagePage",
    ownerOnly: true,
    analytics: "EnterFamilyManager",
  },
  { typeName: "帮助中心", typeImage: icManageHelp, typePage: "AIoTHelpCenterPage" },
  { typeName: "吐槽Corvane智能家居", typeImage: icManageFeedback, typePage: "AloTComplaintUploadFormPage" },
  { typeName: "智能场景执行日志(BETA)", typeImage: icManageLog, typePage: "AIotDailyRecordPage" },
];

interface SettingsParams extends Params {
  /** The home is the resident's own. */
  isOwner?: boolean;
}

/** The menu of the smart home's management screens. Members see less of it than owners. */
export class AIoTSettingsPage extends AIoTBasePage<SettingsParams> {
  override titleLabel = { title: "设置" };
  override bottomLine = { hidden: true };
  /**
   * A missing `isOwner` counts as a member: of the seven entries, the three marked `ownerOnly`
   * drop out and four remain. As this is a field, a later change of the params doesn't alter the
   * menu.
   */
  private readonly menu = entries.filter(({ ownerOnly }) => this.params.isOwner || !ownerOnly);

  /**
   * The second argument of the event is empty for every entry, as the event's name says it all.
   */
  private _onForward({ typePage, analytics }: MenuEntry): void {
    if (analytics) AIoTManager.setMobclickEvent(analytics, "");
    this.openScreen(typePage);
  }

  override renderView(): ReactNode {
    return (
      <ScrollView>
        {this.menu.map(entry => (
          <MenuRow
            key={entry.typePage}
            name={entry.typeName}
            picture={entry.typeImage}
            onPress={() => this._onForward(entry)}
          />
        ))}
      </ScrollView>
    );
  }
}
