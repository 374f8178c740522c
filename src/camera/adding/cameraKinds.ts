import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import cameraPicture from "../images/smart_cameraIcon.png";
import cameraHelp from "../images/smart_cameraIconHint.png";
import catEyePicture from "../images/smart_catEyeIcon.png";
import catEyeHelp from "../images/smart_catEyeIconHint.png";
import doorBellPicture from "../images/smart_doorBellIcon.png";
import type { PairingGuide } from "../pairing/PairingSteps";

/** A kind of device that is brought onto the Wi-Fi through the camera SDK. */
interface CameraKind {
  title: string;
  guide: PairingGuide;
  /** Over the form that asks for the Wi-Fi's password. */
  heading: string;
  /** Why the cloud refused to register it. */
  alreadyBound: string;
  otherFailure: string;
  /** The category that the cloud registers it under. */
  registeredAs: number;
}

const catEye: CameraKind = {
  title: "添加WIFI智能猫眼",
  guide: {
    picture: catEyePicture,
    steps: ["请短按WIFI智能猫眼的门铃按钮，激活猫眼，在听到进入配网模式语音提示后，点击下一步"],
    help: "没有听到配网语音提示？",
    helpPicture: catEyeHelp,
  },
  heading: "即将为您的WiFi智能猫眼配置网络",
  alreadyBound: "猫眼已被绑定，请从设备列表删除猫眼后再重新添加",
  otherFailure: "建议猫眼重置初始化后重新添加",
  registeredAs: DeviceCategory.CAT_EYE,
};

const doorBell: CameraKind = {
  title: "添加雄迈WIFI可视门铃",
  guide: {
    picture: doorBellPicture,
    steps: [
      "步骤一：请将门铃连接至电源（若内置电池有电可不连接电源）",
      "步骤二：长按设备侧面重置按钮，直至听到语音提示【恢复出厂设置中，请勿断电】",
      "步骤三：等待过程不时按一下门铃按钮，确保设备不进入休眠状态，听到语音提示【开始快速配网】，点击下方“下一步”按钮开始为设备配网。",
    ],
    help: "没有听到配网语音提示？",
    helpPicture: catEyeHelp,
  },
  heading: "即将为您的雄迈WiFi可视门铃配置网络",
  alreadyBound: "门铃已被绑定，请从设备列表删除门铃后再重新添加",
  otherFailure: "建议门铃重置初始化后重新添加",
  registeredAs: DeviceCategory.DOOR_BELL,
};

const camera: CameraKind = {
  title: "添加WIFI智能摄像头",
  guide: {
    picture: cameraPicture,
    steps: ["1、请将摄像机连接至电源", "2、看到设备指示灯(红色)快闪，并听到设备提示“等待连接”，点击开始添加"],
    help: "上述现象没出现？",
    helpPicture: cameraHelp,
  },
  heading: "即将为您的WiFi智能摄像头配置网络",
  alreadyBound: "摄像头已被绑定，请从设备列表删除摄像头后再重新添加",
  otherFailure: "建议摄像头重置初始化后重新添加",
  registeredAs: DeviceCategory.XM_WIFI_CAMERA,
};

/** By the parameter `xmType`, which the screens of the adding hand on. */
export const cameraKinds: Record<number, CameraKind> = {
  [DeviceCategory.CAT_EYE]: catEye,
  [DeviceCategory.XM_WIFI_DOOR_BELL]: doorBell,
  [DeviceCategory.XM_WIFI_CAMERA]: camera,
};
