/*
 * Plays the pass form through from the list of passes, against a simulated phone, host and estate.
 * Each test opens the form by a tap on an offer, acts by the visible labels, and then looks at the
 * toasts and at the requests that went out. Answers, permissions and failing uploads are set
 * before the step that meets them, so the order of the lines matters.
 */
import { screen } from "@testing-library/react-native";
import { askForPhoto, choose, paste } from "../../../test/forms";
import {
  alertText,
  compose,
  open,
  pass,
  pressBackKey,
  sentTo,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../test/kit";

type Phone = ReturnType<typeof open>;

async function openForm(who: "个人申请" | "代家属申请", surroundings = {}): Promise<Phone> {
  const phone = open({ keyPage: "certificate", ...surroundings });
  await pass(500);
  await tap(who, "代家属申请");
  await pass(1000);
  return phone;
}

/**
 * The paths carry label and place, so that a test can recognise the photo in what is sent. The
 * chooser has to be replaced before the sheet is asked for.
 */
async function addPhotos({ phone }: Phone, label: string, count = 1): Promise<void> {
  phone.choosePhotos = async () =>
    Array.from({ length: count }, (_, place) => ({
      path: `file:///${label}${place}.jpg`,
      width: 4,
      height: 3,
    }));
  await askForPhoto("相册", label);
}

test("a resident applies for themself: the house tells who, and every gap is named before anything is sent", async () => {
  const phone = await openForm("个人申请");
  await tap("家庭成员");
  // All toasts so far are compared, not just the last, so each tap must add exactly one. The first
  // comes from the family row, which needs a house.
  const expected = ["请先选择房屋"];
  const missing = async (text: string) => {
    await tap("确定");
    expected.push(text);
    expect(toasts(phone)).toEqual(expected);
  };
  await missing("请选择房屋");
  await choose("房屋", "锦绣花园3栋1201");
  // Choosing the house has also chosen the resident and filled in these fields.
  for (const name of ["姓名", "身份证", "手机号"])
    expect(screen.getByLabelText(name).props.value).not.toBe("");
  await missing("请填写出入事由");
  // Neither the emoji nor the accented letter is among the characters that the form keeps.
  await type("出入事由", "买菜🥬é");
  expect(screen.getByLabelText("出入事由").props.value).toBe("买菜");
  await missing("请填写常去目的地");
  await type("常去目的地", "菜市场");
  await missing("请添加人脸照片");
  await addPhotos(phone, "人脸照片");
  // 16 digits; a number needs 15 or 18 places, and only the last may be an x.
  await type("身份证", "4401011990010112");
  await missing("请输入真实的身份证信息");
  await type("身份证", "44010119900101123x");
  await type("手机号", "2380000100");
  await missing("请填写手机号码");
  // Wide digits and spaces are turned into "13800001001", which is 11 digits with a 1 in front.
  await paste("手机号", "１３８ 0000 1001");
  await missing("请选择是否驾驶车辆");
  await choose("是否驾驶车辆", "是");
  await missing("请填写车牌号");
  // The plate stays in the draft after "否", but must not be sent.
  await type("车牌号", "粤B12345");
  await choose("是否驾驶车辆", "否");
  expect(sentTo(phone, "pass-voucher/add")).toEqual([]);

  // The second tap comes after 1000 of the 3000 milliseconds, while the first application is still
  // under way, and must not send another.
  phone.answer("pass-voucher/add", { delay: 3000 });
  await tap("确定");
  await pass(1000);
  await tap("确定");
  await pass(5000);
  const [application, second] = sentTo(phone, "pass-voucher/add");
  expect(second).toBeUndefined();
  expect(application).toMatchObject({
    unitId: "unit-7",
    roomNo: "1201",
    passType: 1,
    applyType: 1,
    reason: "买菜",
    name: "林晓",
    telephone: "13800001001",
    idcardNo: "44010119900101123x",
    sex: 1,
    createBy: "user-1001",
    proveImg: "",
    imgUrl: expect.stringContaining("人脸照片0.jpg"),
  });
  expect(application).not.toHaveProperty("driveCarPlate");
  expect(application).not.toHaveProperty("remark");
  expect(toasts(phone).at(-1)).toBe("添加成功");
  screen.getByText("出入登记");
  expect(screen.getAllByText("审核中")).toHaveLength(2);
});

test("a family member belongs to the chosen house, and a community may do without face and identity card", async () => {
  const phone = await openForm("代家属申请", {
    // The answers are used up in turn. The first goes to a request made before the form's own,
    // which then meets the error; the retry gets the controls set above, where 1 means not needed.
    prepare: (phone: Phone) => {
      phone.host.account.setHousing("several");
      Object.assign(phone.estate.passes.controls["unit-7"], { needPic: 1, authRealname: 1 });
      phone.answer("illnesses-control/detail", { data: { controlModel: 0 } });
      phone.answer("illnesses-control/detail", { code: "500", msg: "系统繁忙" });
    },
  });
  // As long as the rules are unknown, the form asks for everything.
  screen.getByText("人脸照片");
  await tap(/^申请要求加载失败/);
  await pass(500);
  expect(screen.queryByText("人脸照片")).toBeNull();
  expect(screen.queryByText("身份证")).toBeNull();
  await choose("房屋", "锦绣花园3栋1201");
  await type("出入事由", "上学");
  await type("常去目的地", "学校");
  await tap("家庭成员");
  await pass(500);
  await tap("取消");
  await tap("确定");
  // Cancelling the sheet chooses nobody. The missing face photo isn't named, since the rules no
  // longer ask for it.
  expect(toasts(phone)).toEqual(["系统繁忙", "请选择家庭成员"]);
  await choose("家庭成员", "陈小满");

  await choose("房屋", "锦绣花园8栋302");
  expect(screen.queryByText("陈小满")).toBeNull();
  // Another house drops the chosen person, but the text already in the fields stays.
  expect(screen.getByLabelText("姓名").props.value).toBe("陈小满");
  await tap("确定");
  await tap("家庭成员");
  await pass(500);
  const nobody = "每人只能有一张凭证！如果想要申请新的凭证，请先在居家成员中添加新成员";
  await tap("确定");
  // Once the search has found nobody in this house, sending gives that reason too instead of
  // asking for a choice.
  expect(toasts(phone).slice(2)).toEqual(["请选择家庭成员", nobody, nobody]);

  // The members of the first house arrive when the second one is chosen again.
  await choose("房屋", "锦绣花园3栋1201");
  phone.answer("member-list", { delay: 3000 });
  await tap("家庭成员");
  await choose("房屋", "锦绣花园8栋302");
  await pass(3000);
  expect(screen.queryByText("陈小满")).toBeNull();

  await choose("房屋", "锦绣花园3栋1201");
  await choose("家庭成员", "陈小满");
  await choose("是否驾驶车辆", "否");
  // 4 and 6 make 10 photos, of which the form keeps 6.
  await addPhotos(phone, "上传证明", 4);
  await addPhotos(phone, "上传证明", 6);
  await tap("确定");
  await pass(3000);
  const [application] = sentTo(phone, "pass-voucher/add");
  expect(application).toMatchObject({ applyType: 2, name: "陈小满", sex: 0, imgUrl: "" });
  expect(String(application.proveImg).split(",")).toHaveLength(6);
  expect(application).not.toHaveProperty("idcardNo");
});

test("what fails leaves the form as it was, and leaving it is asked about", async () => {
  const phone = await openForm("个人申请");
  phone.answer("member-list", { lost: true });
  await choose("房屋", "锦绣花园3栋1201");
  await pass(60_000);
  await type("出入事由", "买菜");
  await type("常去目的地", "菜市场");
  await tap("确定");
  expect(toasts(phone).at(-1)).toBe("请选择家庭成员");
  // The tap repeats the lost search, and the resident is filled in without a sheet.
  await tap("家庭成员");
  await pass(500);
  await addPhotos(phone, "人脸照片");
  await choose("是否驾驶车辆", "否");

  // A failed upload must add no toast of the form's, whereas the refusal of the service below adds
  // exactly one.
  const told = toasts(phone).length;
  phone.host.handset.setUploads("fail");
  await tap("确定");
  await pass(60_000);
  expect(sentTo(phone, "pass-voucher/add")).toEqual([]);
  expect(toasts(phone)).toHaveLength(told);
  phone.host.handset.setUploads("work");
  phone.answer("pass-voucher/add", { code: "500", msg: "系统繁忙" });
  await tap("确定");
  await pass(3000);
  expect(toasts(phone).slice(told)).toEqual(["系统繁忙"]);

  await tap("返回");
  await tap("取消");
  expect(screen.getByLabelText("出入事由").props.value).toBe("买菜");
  // Unlike the button in the header, the key leaves at once.
  await pressBackKey();
  expect(screen.queryByText("出入小区凭证")).toBeNull();
  expect(screen.queryByText("您尚未完成申请，确定要退出吗?")).toBeNull();
});

test("on an iPhone a reason can be typed with nine keys, whose marks are no characters of the form", async () => {
  await openForm("个人申请", { phone: { os: "ios" } });
  // The marks stand in the field only while the word is being composed; dropping them must not
  // lose the word that follows.
  await compose("出入事由", ["➌➋", "买菜"]);
  expect(screen.getByLabelText("出入事由").props.value).toBe("买菜");
});

test("an iPhone that has refused its camera once leads to the settings, and takes the photo after them", async () => {
  const phone = await openForm("个人申请", {
    phone: { os: "ios" },
    prepare: (simulator: Phone) => simulator.host.handset.setCamera("ask"),
  });
  const { host } = phone;
  await askForPhoto("相机", "人脸照片");
  expect(host.question?.text).toContain("使用相机");
  host.question?.choose("拒绝");
  await pass(100);
  await tap("取消");

  await askForPhoto("相机", "人脸照片");
  // iOS puts its question only once, so the app has to ask for itself and lead to the settings.
  expect(host.question).toBeNull();
  expect(alertText()).toContain("请授予相机权限，否则无法添加图片和拍照功能。现在授权？");
  await tap("确认");
  expect(host.page).toEqual({ kind: "settings" });

  // Stands for the resident granting the camera in the settings and coming back.
  host.handset.setCamera("granted");
  host.showPage(null);
  await askForPhoto("相机", "人脸照片");
  await tapOnHost(phone, "自拍");
  expect(screen.getByLabelText("照片1")).toBeTruthy();
});
