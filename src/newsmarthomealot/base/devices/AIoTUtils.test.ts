/*
 * Checks which pictures `AIoTUtils` and `DeviceTypeCatalog` choose, above all in the fallback
 * cases. Pictures are compared by the part of their path after "images/".
 */
import { AIoTDeviceType as Type } from "../deviceTypes/AIoTDeviceType";
import { DeviceTypeCatalog, WIFI_LOCK_KEY } from "../deviceTypes/DeviceTypeCatalog";
import { AIoTUtils } from "./AIoTUtils";

/** A picture's file, as tests see it. */
const file = (picture: unknown) => (picture as { testUri: string } | undefined)?.testUri.split("images/")[1];

test("a number that has no scene picture gets the first one, and each caller an entry of its own", () => {
  // The number is used as an index: "3" becomes 3, while 11, -1, 2.5 and `undefined` (NaN) find no
  // entry and fall back to index 0.
  const names = [10, "3", 11, -1, 2.5, undefined].map(number => AIoTUtils.getDefaultPic(number).desc);
  expect(names).toEqual(["早晨场景", "工作场景", "电影场景", "电影场景", "电影场景", "电影场景"]);
  // Marking one result must not show in the next, so the stock entry may not be handed out itself.
  AIoTUtils.getDefaultPic(1).isSelect = true;
  expect(AIoTUtils.getDefaultPic(1).isSelect).toBe(false);
});

test("locks and door bells are told apart on the home by their product keys", () => {
  const picture = (deviceType: string, productKey?: string) =>
    file(AIoTUtils.getAIoTHomeDeviceTypeImg({ deviceName: "", deviceType, productKey }));
  expect(picture(Type.ID_DOOR_LOCK, WIFI_LOCK_KEY)).toBe("device/ic_lock_wifi.png");
  expect(picture(Type.ID_DOOR_LOCK)).toBe("device/ic_lock.png");
  expect(picture(Type.ID_DOOR_BELL, "c6744830gpk03313wc56zr7fdo7u53ze")).toBe("device/ic_doorbell_xm.png");
  expect(picture(Type.ID_DOOR_BELL)).toBe("device/ic_doorbell_wired.png");
  expect(picture("Z999")).toBe("device/ic_gateway.png");
});

test("in lists locks have an icon of their own; three kinds of detectors have none, unknown kinds the gateway's", () => {
  const icons = [Type.ID_DOOR_LOCK, Type.SENSOR_VIBRATE, "Z999"].map(type =>
    file(AIoTUtils.getAIoTDeviceTypeImg(type)),
  );
  // `undefined` here comes from a kind listed without a picture, whereas "Z999" isn't listed at
  // all.
  expect(icons).toEqual(["ic_gate_lock.png", undefined, "ic_host.png"]);
});

test("in the catalogue's lists two remotes have an icon of their own, but locks don't; more than a tile have those with a page, and cameras", () => {
  // The camera has no control page and counts only through its "more" mark; the lock has a page,
  // yet falls back to the gateway's icon.
  const kinds = [Type.ID_CUSTOM_IR_TV, Type.ID_CUSTOM_IR_FAN, Type.ID_DOOR_LOCK, Type.ID_CAMERA, "Z999"];
  expect(
    kinds.map(deviceType => [
      file(DeviceTypeCatalog.getAloTDeviceTypeImg(deviceType)),
      DeviceTypeCatalog.getIsShowMoreBtn({ deviceName: "", deviceType }),
    ]),
  ).toEqual([
    ["ic_tv.png", true],
    ["ir/ir_fan_icon.png", true],
    ["ic_host.png", true],
    ["icon_camera.png", true],
    ["ic_host.png", false],
  ]);
});
