/*
 * Builds the agreement and the risk notice for both linkages from one text each. What differs is
 * kept as phrases in two records, which the functions set into whole sentences, so a change to the
 * common wording reaches both linkages.
 */
import type { Block } from "../../../../common/views/DocumentView";
import { dates, indented, section } from "../../documents/agreement";
import { maker } from "../../documents/maker";

/** What the terms of the two linkages differ in. */
interface LinkageTerms {
  service: string;
  /** Whose records start the home's automations. */
  system: string;
  explained: string;
  /**
   * Stands in the middle of sentences, after the resident as subject, so it has to be a phrase of
   * action without a full stop.
   */
  passage: string;
  /** What a record may hold. */
  items: string[];
  /** What lets a stranger pass. */
  credentials: string;
}

export const entranceGuard: LinkageTerms = {
  service: "小区门禁联动服务",
  system: "小区物业门禁系统",
  explained: "您的认证房屋所在小区的出入口门禁设备及其管理系统",
  passage: "出入小区门禁",
  items: ["住户的手机号码", "通行的方向，即进入或者离开", "通行的时间", "小区的名称和编号"],
  credentials: "您的人脸信息、门禁卡或者蓝牙门钥匙",
};

export const carPark: LinkageTerms = {
  service: "小区车场联动服务",
  system: "小区车场系统",
  explained: "您的认证房屋所在小区的停车场道闸设备及其控制系统",
  passage: "驾车出入小区停车场",
  items: [
    "车主的手机号码",
    "已认证的月租车辆的车牌号码",
    "通行的方向，即驶入或者驶离",
    "通行的时间",
    "小区的名称和编号",
  ],
  credentials: "您的车牌、车型及相关个人信息",
};

const { company, shortName, product } = maker;

/**
 * The items are lettered from a string of five letters, which the parking list uses up, so a sixth
 * item needs a longer string. The last item ends with a full stop, the others with a semicolon.
 */
export const agreementOn = ({
  service,
  system,
  explained,
  passage,
  items,
}: LinkageTerms): readonly Block[] => [
  ...dates,
  indented(
    `${service}由${company}（以下简称“${shortName}”）提供。您${passage}时产生的通行记录，由${system}单向推送至${product}，用于触发您家中的智能场景。`,
    `本协议约定${service}运行期间您与${shortName}之间的权利和义务。您点击同意，即表示您接受本协议的全部条款。`,
    `${shortName}可能随时更新本协议，您可以在${product}中查看最新版本。更新后您继续使用本服务，即表示您接受更新后的协议。`,
  ),
  section(`一、什么是${system}`, `1. 本协议所称${system}，是指${explained}。`),
  section(
    "二、服务运行后涉及哪些数据",
    `1. 小区物业不会因本服务获得任何新的数据。${shortName}云平台将订阅您的通行记录，其中可能包括：`,
    ...items.map((item, place) => `（${"abcde"[place]}）${item}${place === items.length - 1 ? "。" : "；"}`),
  ),
  section("三、如何撤销本协议", "1. 您可以在服务页面停止本服务。停止服务即撤销授权，您的通行记录不再推送。"),
  section(
    "四、忘记停止服务的隐私风险",
    `1. ${shortName}无法得知您何时不再希望推送通行记录。因您忘记停止服务而继续推送的数据，${shortName}不承担责任。`,
  ),
];

/**
 * The only text that uses the credentials; the agreement leaves them out.
 */
export const risksOf = ({ service, passage, credentials }: LinkageTerms): readonly Block[] => [
  ...dates,
  section(
    `${service}风险及免责声明`,
    `您点击同意，即表示您已了解下列风险。${shortName}仅提供联动功能，不对由此造成的损失承担责任。`,
    "1. 受环境、网络或者服务器影响，联动可能失败。请您在应用中留意大功率电器的状态。",
    `2. 第三方如获得${credentials}，可能冒用您的身份${passage}，并触发您设置的联动场景。`,
  ),
];
