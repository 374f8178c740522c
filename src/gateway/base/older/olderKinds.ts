import type { ImageSourcePropType } from "react-native";
import { DeviceType } from "../../../host/GatewayKitConstants";
import airConditioner from "../../../newsmarthomealot/images/air_conditioner.png";
import co from "../../../newsmarthomealot/images/ic_co_alarmer.png";
import gas from "../../../newsmarthomealot/images/ic_combustible_gass_sensor.png";
import curtain from "../../../newsmarthomealot/images/ic_curtain.png";
import emergencyButton from "../../../newsmarthomealot/images/ic_emergency_button.png";
import doorLock from "../../../newsmarthomealot/images/ic_gate_lock.png";
import gateway from "../../../newsmarthomealot/images/ic_host.png";
import human from "../../../newsmarthomealot/images/ic_ir_human_sensor.png";
import magnet from "../../../newsmarthomealot/images/ic_magnetometer.png";
import remote from "../../../newsmarthomealot/images/ic_remote_control.png";
import smoke from "../../../newsmarthomealot/images/ic_smoke_sensor.png";
import socket from "../../../newsmarthomealot/images/ic_socket.png";
import setTopBox from "../../../newsmarthomealot/images/ic_stb.png";
import wallSwitch from "../../../newsmarthomealot/images/ic_switch.png";
import television from "../../../newsmarthomealot/images/ic_tv.png";
import water from "../../../newsmarthomealot/images/ic_water_immersion_sensor.png";
import climate from "../../../newsmarthomealot/images/switch_humiture.png";

/** The older gateway SDK's kinds of devices. Those without a picture show a lamp. */
export const olderKinds: Record<number, { name: string; picture?: ImageSourcePropType }> = {
  [DeviceType.DIMIING_LAMP]: { name: "调光灯" },
  [DeviceType.LAMP]: { name: "智能开关", picture: wallSwitch },
  [DeviceType.SOCKET]: { name: "智能插座", picture: socket },
  [DeviceType.SCREEN]: { name: "智能幕布" },
  [DeviceType.BLINDS]: { name: "百叶窗", picture: curtain },
  [DeviceType.AIR_CONTROLLER]: { name: "空调", picture: airConditioner },
  [DeviceType.TV]: { name: "电视", picture: television },
  [DeviceType.SOUND_BOX]: { name: "音箱" },
  [DeviceType.OPEN_CURTAIN]: { name: "窗帘", picture: curtain },
  [DeviceType.POINT_TOUCH_RELAY]: { name: "点触型继电器" },
  [DeviceType.SWITCH_RELAY]: { name: "开关型继电器" },
  [DeviceType.IR_REPERTER]: { name: "红外转发器", picture: remote },
  [DeviceType.WIFI]: { name: "无线" },
  [DeviceType.SCENE_MODEL]: { name: "情景模式" },
  [DeviceType.CAMERA]: { name: "摄像头" },
  [DeviceType.SCENE_PANEL]: { name: "情景面板", picture: wallSwitch },
  [DeviceType.REMOTE_CONTROL]: { name: "遥控器", picture: remote },
  [DeviceType.RELAY]: { name: "中继器" },
  [DeviceType.BRIGHTNESS_SENSOR]: { name: "亮度传感器" },
  [DeviceType.RGB_LAMP]: { name: "RGB灯" },
  [DeviceType.VIDEO_INTERCOM_MODULE]: { name: "可视对讲" },
  [DeviceType.GATE_LOCK]: { name: "门锁", picture: doorLock },
  [DeviceType.TEMPERATURE_SENSOR]: { name: "温度传感器", picture: climate },
  [DeviceType.DAMPNESS_SENSOR]: { name: "湿度传感器", picture: climate },
  [DeviceType.AIR_QUALITY_SENSOR]: { name: "空气质量传感器" },
  [DeviceType.COMBUSTIBLE_GASS_SENSOR]: { name: "可燃气体传感器", picture: gas },
  [DeviceType.IR_HUMAN_SENSOR]: { name: "红外人体传感器", picture: human },
  [DeviceType.SMOKE_SENSOR]: { name: "烟雾传感器", picture: smoke },
  [DeviceType.ALARM_EQUIPMENT]: { name: "报警设备" },
  [DeviceType.S20]: { name: "S20" },
  [DeviceType.ALLONE]: { name: "Allone" },
  [DeviceType.KEPLER]: { name: "kepler" },
  [DeviceType.STB]: { name: "机顶盒", picture: setTopBox },
  [DeviceType.CUSTOM_IR_CONTROL]: { name: "自定义", picture: remote },
  [DeviceType.OPEN_CURTAIN_PERCENT]: { name: "窗帘", picture: curtain },
  [DeviceType.ROLLER_BLIND_PERCENT]: { name: "卷帘", picture: curtain },
  [DeviceType.AIR_CONTROLLER_PANEL]: { name: "空调面板", picture: airConditioner },
  [DeviceType.WINDOW_SASH]: { name: "推窗器" },
  [DeviceType.COLOR_TEMPERATURE_LAMP]: { name: "色温灯" },
  [DeviceType.ROLLING_GATE]: { name: "卷闸门" },
  [DeviceType.SHOWER]: { name: "花洒" },
  [DeviceType.WINDOW_SASH_41]: { name: "推窗器" },
  [DeviceType.ROLLER_BIND]: { name: "卷帘", picture: curtain },
  [DeviceType.SINGLE_CONTROL_PLATOON]: { name: "单控排插", picture: socket },
  [DeviceType.VICENTER_300_HOST]: { name: "主机", picture: gateway },
  [DeviceType.MINI_HUB]: { name: "miniHub" },
  [DeviceType.MAGNETOMETER]: { name: "门磁", picture: magnet },
  [DeviceType.WINDOW_MAGNET]: { name: "窗磁", picture: magnet },
  [DeviceType.DRAWER_MAGNET]: { name: "抽屉磁", picture: magnet },
  [DeviceType.OTHER_MAGNET]: { name: "其他门窗磁", picture: magnet },
  [DeviceType.SCENE_PANEL_5]: { name: "情景面板", picture: wallSwitch },
  [DeviceType.SCENE_PANEL_7]: { name: "情景面板", picture: wallSwitch },
  [DeviceType.CLOTHES_HANGER]: { name: "晾衣架" },
  [DeviceType.KACHO_NIGHT_LAMP_SOCKET]: { name: "华顶夜灯插座" },
  [DeviceType.WATER_IMMERSION_SENSOR]: { name: "水浸探测器", picture: water },
  [DeviceType.CO_ALARMER]: { name: "一氧化碳报警器", picture: co },
  [DeviceType.EMERGENCY_BUTTON]: { name: "紧急按钮", picture: emergencyButton },
  [DeviceType.BACKGROUND_MUSIC]: { name: "背景音乐" },
  [DeviceType.FANNER]: { name: "电风扇" },
};
