/*
 * Keeps the estate's staff and answers who works for a unit.
 */
import { COMMUNITY } from "../../../estate/home/people";
import { answering, type Service } from "../../../estate/service";

const people: [userName: string, positionName: string][] = [
  ["张建军", "水电维修工"],
  ["李文博", "综合维修工"],
  ["王海涛", "空调维修工"],
  ["刘志强", "保安队长"],
  ["赵国庆", "门岗保安"],
  ["孙丽华", "客服管家"],
  ["周婷婷", "客服前台"],
  ["吴秀兰", "保洁员"],
  ["郑德明", "绿化养护员"],
  ["欧阳晓燕", "物业服务中心经理"],
];

/**
 * Ids follow the place in the list, `staff-1` to `staff-10`. The past orders pick people by index,
 * so a new order of names changes who appears there.
 */
export const staff = people.map(([userName, positionName], index) => ({
  userId: `staff-${index + 1}`,
  userName,
  positionName,
}));

/** Who works for a community; the next one has a smaller office. */
export const staffService: Service = app => {
  // Any other unit gets the last three, `staff-8` to `staff-10`.
  answering(app, "/velt-server-api/outapi/veltapi/custapp/common").get("/userListByUnit", ({ unitId }) =>
    unitId === COMMUNITY ? staff : staff.slice(7),
  );
};
