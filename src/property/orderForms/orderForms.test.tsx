/*
 * Runs the order forms on a simulated phone, from opening a route to the body that reaches the
 * service. Each test opens a form, sets the answers it needs before the tap that triggers the
 * request, and lets time go by with pass so that delayed answers arrive. What counts is the list
 * of sent bodies, the toasts and how often the calling list was told to reload. The repair tests
 * also fix the clock, because the times on offer depend on it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { staff } from "../../../simulator/areas/property/services/staff";
import { housings } from "../../../simulator/host/houses";
import { askForPhoto, choose } from "../../../test/forms";
import { open, pass, pressBackKey, sentTo, shows, tap, tapOnHost, toasts, type } from "../../../test/kit";

const household = { xid: "x-1", unitId: "unit-7", realName: "林晓", telephone: "13800138000" };

/**
 * Opens a form as its list would, with the household's details. The reload callback is a mock and
 * is handed back on the phone, so that a test can count its calls.
 */
function openForm(route: "ComplaintPage" | "CounselPage" | "AddRoomReportRepairsPage") {
  const onRefreshCallback = jest.fn();
  const phone = open({
    route,
    params: { ...household, onRefreshCallback },
    // Several houses are set before the screen opens, so that there is one to choose.
    prepare: ({ host }) => host.account.setHousing("several"),
  });
  return Object.assign(phone, { onRefreshCallback });
}

test("a complaint with a photo goes out once, however often it is sent, for the house that was chosen", async () => {
  const phone = openForm("ComplaintPage");
  await pass(100);
  await tap("我的房屋");
  await pass(1000);
  await tap("8栋302");
  await pass(1000);
  await tap("投诉类型");
  await pass(100);
  await tap("噪音扰民");
  await type(/请描述投诉内容/, "楼上深夜装修");
  await askForPhoto("相机");
  await tapOnHost(phone, "漏水的水管");

  // The answer takes 2000 ms, so the two taps at once and the one 500 ms later all come while the
  // first request is still under way.
  phone.answer("service/add", { delay: 2000 });
  await tap("提交");
  await tap("提交");
  await pass(500);
  await tap("提交");
  await pass(3000);
  // Skips the first house: the form has to send the second, which was tapped above.
  const [, { bid, building_name, rid, room_name }] = housings.several;
  expect(sentTo(phone, "service/add")).toEqual([
    {
      projectSecondType: "201",
      buildingCode: bid,
      buildingName: building_name,
      roomCode: rid,
      roomName: room_name,
      detail: "楼上深夜装修",
      image1: expect.stringContaining("photos/pipe.png"),
      xid: "x-1",
      projectType: 2,
      userName: "林晓",
      userTel: "13800138000",
      areaId: "unit-7",
      orderSource: 0,
      eventSourceChannel: 1,
      eventSourceType: 1,
    },
  ]);
  // One order means one reload, one toast and a closed form, in spite of three taps.
  expect(phone.onRefreshCallback).toHaveBeenCalledTimes(1);
  expect(toasts(phone)).toEqual(["提交成功"]);
  expect(screen.queryByText("提交")).toBeNull();
});

test("a report says what is missing, keeps what a refusal leaves, and reloads the list of who has left", async () => {
  const phone = openForm("CounselPage");
  await pass(100);
  expect(screen.getByText("报事")).toBeTruthy();
  // The list of types gets no answer the first time. The second tap on the field below has to ask
  // again, or no type could be chosen.
  phone.answer("itemList", { lost: true });
  await tap("报事类型");
  await pass(30_000);
  await tap("提交");
  await tap("报事类型");
  await pass(100);
  await tap("电梯故障");
  await tap("提交");
  // A single space passes as a description. This attempt therefore reaches the service and is the
  // first of the two requests counted at the end.
  await type(/请描述报事内容/, " ");
  phone.answer("service/add", { code: "403", msg: "无权限" });
  await tap("提交");
  await pass(100);
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！", "请选择报事类型", "请填写报事内容"]);
  expect(phone.onRefreshCallback).not.toHaveBeenCalled();

  // Sent again without entering anything anew, which works only if the refusal left the type and
  // the text in place. The back key then leaves the form before the answer, and the list must
  // still reload.
  phone.answer("service/add", { delay: 2000 });
  await tap("提交");
  await pressBackKey();
  await pass(3000);
  expect(sentTo(phone, "service/add")).toHaveLength(2);
  expect(phone.onRefreshCallback).toHaveBeenCalledTimes(1);
});

test("a repair can have any time where the office's first one can't be read", async () => {
  jest.setSystemTime(new Date(2024, 4, 6, 10, 0));
  open({
    route: "AddRoomReportRepairsPage",
    // Number("明天") is NaN, so RepairPlan.first answers 0 and no time is too early. The picker's
    // own time, which is now, is accepted.
    prepare: phone => phone.answer("exceptTime", { data: "明天" }),
  });
  await pass(100);
  await tap("预约时间");
  await tap("确定");
  expect(shows("2024-05-06 10:00")).toBe(true);
});

test("a repair is offered for when the office can first come, and for no time before", async () => {
  // The neighbouring community's.
  const worker = staff[7];
  // The 20 seconds matter: first() rounds up to a whole minute, so an earliest time of 10:30:20,
  // say, is offered as 10:31 and not as 10:30, which would be too soon.
  jest.setSystemTime(new Date(2024, 4, 6, 10, 0, 20));
  const phone = openForm("AddRoomReportRepairsPage");
  await pass(100);
  await tap("预约时间");
  await tap("确定");
  expect(screen.getByText("2024-05-06 10:31")).toBeTruthy();
  await tap("预约时间");
  // Minute 30 is one short of the earliest 10:31. The refusal must leave the appointment made
  // before as it was, since 10:31 is what gets sent below.
  fireEvent(screen.UNSAFE_getByProps({ unitName: "分" }), "select", 30);
  await tap("确定");
  expect(toasts(phone)).toEqual(["预约时间不能小于2024-05-06 10:31"]);
  await pass(2000);
  await tap("取消");

  await tap("报修类型");
  await tap("水管漏水");
  await type(/请描述内容/, "厨房漏水");
  await tap("预约维修人员");
  // With a worker wanted but none chosen, nothing may go out. The single body expected at the end
  // proves that this tap sent none.
  await tap("提交");
  expect(toasts(phone).at(-1)).toBe("请选择维修人员");
  await tap("维修人员");
  await pass(1000);
  await tap(worker.userName);
  await pass(1000);
  await tap("提交");
  await pass(1000);
  expect(sentTo(phone, "service/add")).toEqual([
    expect.objectContaining({
      projectType: 5,
      projectSecondType: "501",
      startExpectDate: "2024-05-06 10:31:00",
      expectPersonName: worker.userName,
      expectPersonAccount: worker.userId,
    }),
  ]);
  expect(phone.onRefreshCallback).toHaveBeenCalledTimes(1);
});

test("a repair that has been begun yesterday is offered and sent for what is still to come", async () => {
  jest.setSystemTime(new Date(2024, 4, 6, 10, 0, 20));
  const phone = openForm("AddRoomReportRepairsPage");
  await pass(100);
  const appoint = async () => {
    await tap("预约时间");
    await tap("确定");
  };
  // The office can't say anew when it can come.
  phone.answer("exceptTime", { code: "500", msg: "服务繁忙", times: 2 });
  // At about 10:20 the old answer still holds, so 10:31 is on offer. The next absence leads to
  // about 11:00, when 10:31 has passed and first() goes by the clock instead: 11:00:20 rounds up
  // to 11:01.
  phone.away(20);
  await pass(100);
  await appoint();
  expect(shows("2024-05-06 10:31")).toBe(true);
  phone.away(40);
  await pass(100);
  await choose("报修类型", "水管漏水");
  await type(/请描述内容/, "厨房漏水");
  await tap("提交");
  // A day later the office answers again, as the two refusals are used up. The minimum moves to
  // 10:31 of the new day, and yesterday's appointment is refused until another is made.
  phone.away(23 * 60);
  await pass(100);
  await tap("提交");
  const refusals = ["预约时间不能小于2024-05-06 11:01", "预约时间不能小于2024-05-07 10:31"];
  expect([toasts(phone), sentTo(phone, "service/add")]).toEqual([refusals, []]);
  await appoint();
  await tap("提交");
  await pass(1000);
  expect(sentTo(phone, "service/add")).toMatchObject([{ startExpectDate: "2024-05-07 10:31:00" }]);
});
