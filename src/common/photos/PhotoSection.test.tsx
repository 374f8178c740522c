/*
 * Runs the photo section of a form against a simulated phone and host: choosing, removing and
 * uploading photos, and the ways a permission can be refused. Each test builds its form with the
 * same helper, changes how the phone or the server answers, and then taps as a resident would. The
 * upload tests go through uploadThen and check both its answer and whether the form's own request
 * was made.
 */
import { screen } from "@testing-library/react-native";
import { useState } from "react";
import { View } from "react-native";
import { alertText, callsOf, pass, show, tap, tapOnHost } from "../../../test/kit";
import type { Answer } from "../Requests";
import { ScreenLife } from "../ScreenLife";
import { AlertSelected } from "../sheets/AlertSelected";
import { FormPhotos } from "./FormPhotos";
import type { GridPicture } from "./GridPicture";
import { PhotoSection } from "./PhotoSection";

type Surroundings = Parameters<typeof show>[1];

/**
 * Renders the section with its sheet last in the view, as the section requires. Photos passed as
 * held are in the form from the start, so upload tests needn't choose any.
 */
async function form(surroundings?: Surroundings, held?: GridPicture[]) {
  const photos = new FormPhotos(new ScreenLife(), { held });
  function Form() {
    // Kept in state so that each render passes the same navigation object.
    const [navigation] = useState(() => ({ navigate: jest.fn() }));
    return (
      <View>
        <PhotoSection photos={photos} navigation={navigation} />
        <AlertSelected ref={photos.sheet} />
      </View>
    );
  }
  const phone = show(<Form />, surroundings);
  // The whole way to one source: open the sheet, let it settle, pick the source, and let the
  // answer arrive.
  const add = async (source: "相机" | "相册") => {
    await tap("选择图片");
    await pass(500);
    await tap(source);
    await pass(600);
  };
  return { phone, photos, add };
}

const photo = (place: number) => ({ path: `file:///${place}.jpg`, width: 480, height: 360 });
/**
 * Stands for the form's own request and answers the addresses it was given, so a test can read
 * what was uploaded.
 */
const sent = async (urls: string[]): Promise<Answer<string[]>> => ({ ok: true, data: urls, reply: {} });

test("photos come from the camera and the album, as many as there is room for, and go up in their order", async () => {
  const { phone, photos, add } = await form();
  await add("相机");
  await tapOnHost(phone, "漏水的水管");
  // The album gives as many photos as it is asked for. After one from the camera that is five,
  // places 0 to 4, which makes the six expected below and hides the add button.
  phone.phone.choosePhotos = async most => Array.from({ length: most }, (_, place) => photo(place));
  await add("相册");
  expect(screen.getAllByLabelText(/^照片/)).toHaveLength(6);
  expect(screen.queryByText("选择图片")).toBeNull();
  const spot = { pageX: 230, pageY: 40 };
  // Two quick taps on the same spot must remove one photo only. Photo 2 is place 0 of the album,
  // so 1 to 4 stay behind the pipe; a second removal would have taken place 1 too.
  for (const _ of "双击") await tap("删除照片2", undefined, spot);
  expect(photos.paths).toEqual(["photos/pipe.png", ...[1, 2, 3, 4].map(place => photo(place).path)]);

  const answer = photos.uploadThen(sent);
  await pass(1000);
  const { data } = (await answer) as { data: string[] };
  // Takes the bare file name out of each address, which ends in a query of digits, to compare the
  // order with that of the paths.
  expect(data.map(address => /\/(\w+)\.\w+\?\d+$/.exec(address)?.[1])).toEqual(["pipe", "1", "2", "3", "4"]);
});

// The text expected last shows where a failure came from: a lost token has a message of its own, a
// refused one keeps the server's. The reply with the number 200 says "操作成功", which must not appear
// as the reason for a failure.
test.each([
  ["a lost token", { lost: true }, "work", "请求七牛token失败"],
  ["a refused token", { code: "500", msg: "存储已满" }, "work", "存储已满"],
  ["a token with a number for its code", { code: 200, msg: "操作成功" }, "work", "上传失败"],
  ["a failed upload", undefined, "fail", "上传失败"],
  ["a photo that went missing", undefined, "short", "上传失败"],
] as const)("after %s nothing of the form is sent", async (_, token, uploads, desc) => {
  const { phone, photos } = await form({}, [photo(1), photo(2)]);
  phone.host.handset.setUploads(uploads);
  // The last two cases leave the token's answer alone, so that only the upload itself goes wrong.
  if (token) phone.answer("getTokenAndDomain", token);
  const send = jest.fn(sent);
  const answer = photos.uploadThen(send);
  await pass(30_000);
  expect(await answer).toMatchObject({ ok: false, desc });
  expect(send).not.toHaveBeenCalled();
});

test("a form whose photos get no answer can be used again after two minutes", async () => {
  const { phone, photos } = await form({}, [photo(1)]);
  phone.answer("ImageUpload.uploadImageWithToken", { lost: true });
  const ended = jest.fn();
  photos.uploadThen(sent).then(ended);
  // One second more than two minutes, so that a wait of two minutes has surely run out.
  await pass(2 * 60_000 + 1000);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ ok: false, desc: "上传失败" }));
});

// Each system is tried with one source, and the alert must name the permission that is missing
// there.
test.each([
  ["android", "相机", "相机权限"],
  ["ios", "相册", "照片权限"],
] as const)("on %s, %s leads to the settings after a refusal for good", async (os, source, missing) => {
  const { phone, add } = await form({
    phone: { os },
    prepare({ host: { handset } }) {
      handset.setCamera("never_ask_again");
      handset.setPhotos("never_ask_again");
    },
  });
  await add(source);
  expect(alertText()).toContain(missing);
  await tap("确认");
  expect(callsOf(phone, "NetworkManager.gotoSysSettingActivity")).toHaveLength(1);
});

test("a resident who keeps Android's storage closed is led to the settings; who opens it taps once more", async () => {
  const { phone, add } = await form({
    phone: { os: "android", apiLevel: 32 },
    prepare: ({ host }) => host.handset.setPhotos("denied"),
  });
  // The host goes on refusing the album throughout this test; only the answer to Android's own
  // question changes, first to a lasting refusal and later to a yes.
  phone.phone.storagePermission = async () => "never_ask_again";
  await add("相册");
  expect(alertText()).toContain("请授予存储权限，否则无法添加相片。现在授权？");
  await tap("确认");
  expect(callsOf(phone, "NetworkManager.gotoSysSettingActivity")).toHaveLength(1);

  phone.phone.storagePermission = async () => "granted";
  // Agreeing to the question doesn't open the album by itself: mayOpen answers false then unless
  // it is told atOnce. So neither an alert nor the album may appear.
  phone.phone.choosePhotos = jest.fn();
  await add("相册");
  expect(alertText()).toBeUndefined();
  expect(phone.phone.choosePhotos).not.toHaveBeenCalled();
});
