import { carPark, entranceGuard, rows, ServiceTag } from "./LabFuncItem";
import { LinkageStore } from "./LinkageStore";

/** The estate's services, as the home's security tab offers them. */
export class CommunityLinkageStore extends LinkageStore {
  override readonly labFuncData = rows(
    {
      title: "小区安全推送",
      subTitle: "布防的传感器发生报警，通知物业",
      stateTitle: "绑定房屋",
      tag: ServiceTag.alarmPush,
    },
    carPark,
    entranceGuard,
  );
}
