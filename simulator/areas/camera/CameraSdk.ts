/*
 * Keeps the cameras that the SDK knows and plays the pairing of a further one. `startQuickSetting`
 * sets a single timer, and when it ends a camera is added or reset and the callback gets its
 * serial and name. The chosen `pairing` decides how long that takes and how it ends, and
 * `stopQuickSetting` clears the timer before then.
 */
import { makeAutoObservable, observableShallow } from "mobx";
import type { HostCallback } from "../../../src/host/hostModule";
import { ROOM } from "../../estate/home/people";
import { opensWifi } from "../../host/handset/Handset";
import { gatewayHouses } from "../../host/houses";
import { Camera } from "./Camera";

/** What the camera in pairing mode does. */
export const pairings = {
  joins: "a new one joins",
  known: "the balcony's joins anew",
  stubborn: "joins late, even if stopped",
  failing: "fails",
  never: "never joins",
};

/**
 * Milliseconds until the answer. `never` has no entry, which is how `startQuickSetting` knows to
 * stay silent.
 */
const takes: Partial<Record<keyof typeof pairings, number>> = {
  joins: 5000,
  known: 5000,
  stubborn: 15_000,
  failing: 3000,
};

const BALCONY = "31be8804";

/** The resident's account with the camera SDK, and the cameras around the phone. */
export class CameraSdk {
  pairing: keyof typeof pairings = "joins";
  cameras = [
    new Camera(BALCONY, "阳台摄像头"),
    new Camera("7a21f0c9", "智能猫眼"),
    new Camera("c5d20a17", "客厅摄像机", { houseId: ROOM }),
    new Camera("c5d20a18", "门口摄像机", { houseId: ROOM, password: "camera88", loggedIn: false }),
    new Camera("c5d20a19", "车库摄像机", { houseId: ROOM, reach: "none" }),
    new Camera("c5d20a20", "婴儿房摄像机", { houseId: ROOM, card: null }),
    new Camera("c5d20a21", "车位摄像机", { houseId: gatewayHouses.garage.rid }),
  ];
  private attempt?: ReturnType<typeof setTimeout>;
  private joined = 0;

  constructor() {
    // Each `Camera` makes itself observable, so the list tracks only what is added or removed. The
    // timer's handle is no state to react to.
    makeAutoObservable<this, "attempt">(this, { cameras: observableShallow, attempt: false });
  }

  /** Serials come with and without the prefix that they have in the cloud smart home. */
  find(serial = ""): Camera | undefined {
    const sn = serial.replace(/^XM-ID/, "");
    return this.cameras.find(camera => camera.sn === sn);
  }

  remove(camera: Camera): void {
    this.cameras = this.cameras.filter(other => other !== camera);
  }

  /** Brings the camera in pairing mode onto the phone's Wi-Fi. With a wrong password none ever joins. */
  startQuickSetting(wifi: string, password: string, houseId: string | undefined, answer: HostCallback): void {
    clearTimeout(this.attempt);
    // Read once, so that another choice in the panel can't change how an attempt under way ends.
    const { pairing } = this;
    const time = takes[pairing];
    // The callback is not called at all here: the caller hears neither success nor failure.
    if (!time || !opensWifi(wifi, password)) return;
    this.attempt = setTimeout(() => {
      if (pairing === "failing") return answer(JSON.stringify({ desc: "设备配网失败" }));
      const { sn, name } = pairing === "known" ? this.rejoin() : this.join(houseId);
      return answer(null, JSON.stringify({ sn, name }));
    }, time);
  }

  stopQuickSetting(): void {
    if (this.pairing !== "stubborn") clearTimeout(this.attempt);
  }

  private join(houseId?: string): Camera {
    this.joined += 1;
    // The count never goes down, so a removed camera's serial isn't given out again. The first is
    // d8f34401, named 摄像机1.
    const camera = new Camera(`d8f3440${this.joined}`, `摄像机${this.joined}`, { houseId });
    this.cameras.push(camera);
    return camera;
  }

  private rejoin(): Camera {
    // The balcony's camera may have been removed meanwhile; then a fresh one takes its place in
    // the list.
    const camera = this.find(BALCONY) ?? new Camera(BALCONY, "阳台摄像头");
    if (!this.cameras.includes(camera)) this.cameras.push(camera);
    camera.reset();
    return camera;
  }
}
