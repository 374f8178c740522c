/*
 * Supplies the four rows that the inherited queries update by tag, with the titles they show until
 * an answer arrives.
 */
import car from "../../../images/lab_car.png";
import double from "../../../images/lab_double.png";
import switches from "../../../images/lab_switches.png";
import user from "../../../images/lab_user.png";
import { COMING, carPark, entranceGuard, rows, ServiceTag, TO_TRY } from "../LabFuncItem";
import { LinkageStore } from "../LinkageStore";

/** The lab's functions. */
export class LabStore extends LinkageStore {
  /**
   * The screen puts the first two under one header and the rest under another, so the order
   * matters. Tags must differ, as a lookup stops at the first match.
   */
  override readonly labFuncData = rows(
    {
      title: "双控",
      subTitle: "同步两个开关面板",
      stateTitle: TO_TRY,
      tag: ServiceTag.doubleControl,
      imageSource: double,
    },
    {
      title: "多级控制",
      subTitle: "单个开关，多级控制",
      stateTitle: COMING,
      tag: ServiceTag.alarmPush,
      imageSource: switches,
    },
    { ...carPark, imageSource: car },
    { ...entranceGuard, imageSource: user },
  );
}
