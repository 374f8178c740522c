import car from "../../../images/lab_car.png";
import greyArrow from "../../../images/lab_click_gray.png";
import yellowArrow from "../../../images/lab_click_yellow.png";
import double from "../../../images/lab_double.png";
import switches from "../../../images/lab_switches.png";
import user from "../../../images/lab_user.png";
import { COMING, carPark, entranceGuard, rows, ServiceTag, TO_TRY } from "../LabFuncItem";
import { LinkageStore } from "../LinkageStore";

/** The lab's functions. A yellow arrow marks those that can be tried or run already. */
export class LabStore extends LinkageStore {
  override readonly labFuncData = rows(
    {
      title: "双控",
      subTitle: "同步两个开关面板",
      stateTitle: TO_TRY,
      tag: ServiceTag.doubleControl,
      imageSource: double,
      arrowImageSource: yellowArrow,
    },
    {
      title: "多级控制",
      subTitle: "单个开关，多级控制",
      stateTitle: COMING,
      tag: ServiceTag.alarmPush,
      imageSource: switches,
      arrowImageSource: greyArrow,
    },
    { ...carPark, imageSource: car, arrowImageSource: greyArrow },
    { ...entranceGuard, imageSource: user, arrowImageSource: greyArrow },
  );

  protected override tellState(tag: ServiceTag, stateTitle?: string): void {
    super.tellState(tag, stateTitle);
    const arrow = stateTitle === COMING ? greyArrow : yellowArrow;
    if (stateTitle) this.refreshFuncDataStatus(tag, "arrowImageSource", arrow);
  }
}
