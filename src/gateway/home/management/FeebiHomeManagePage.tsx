import type { ReactNode } from "react";
import type { ImageSourcePropType } from "react-native";
import { ScrollView, View } from "react-native";
import type { RouteName } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { MenuRow } from "../../../common/rows/MenuRow";
import plus from "../../../newsmarthomealot/images/deviceAdd.png";
import devices from "../../../newsmarthomealot/images/ic_manage_device.png";
import gateway from "../../../newsmarthomealot/images/ic_manage_gateway.png";
import members from "../../../newsmarthomealot/images/ic_manage_member.png";
import add from "./images/manage_add.png";
import automations from "./images/manage_automation.png";
import defense from "./images/manage_defense.png";
import rooms from "./images/manage_room.png";
import scenes from "./images/manage_scene.png";
import timers from "./images/manage_timer.png";

const entries: [name: string, picture: ImageSourcePropType, route: RouteName][] = [
  ["设备管理", devices, "FeebiDeviceManagePage"],
  ["场景管理", scenes, "FeebiSceneManagePage"],
  ["房间管理", rooms, "FeebiRoomManagePage"],
  ["主机管理", gateway, "FeebiHostManagePage"],
  ["布防管理", defense, "FeebiDefenseManagePage"],
  ["成员管理", members, "FeebiMemberManagePage"],
  ["定时管理", timers, "FeebiTimingManagePage"],
  ["自动化管理", automations, "FeebiTaskManagePage"],
];

/** The menu of the gateway smart home's management screens. */
export class FeebiHomeManagePage extends CommunityBasePage {
  override titleLabel = { title: "我家管理" };

  override renderView(): ReactNode {
    return (
      <ScrollView>
        <View style={{ paddingVertical: 10 }}>
          <MenuRow
            isAlone
            name="添加设备"
            picture={add}
            mark={plus}
            onPress={() => this.openScreen("FeebiDevicesAddPage")}
          />
        </View>
        {entries.map(([name, picture, route]) => (
          <MenuRow key={route} name={name} picture={picture} onPress={() => this.openScreen(route)} />
        ))}
      </ScrollView>
    );
  }
}
