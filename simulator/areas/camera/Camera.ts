import { makeAutoObservable } from "mobx";

/** How a camera answers its SDK. */
export const reaches = { prompt: "at once", late: "after 8 s", none: "it is out of reach" };

/** What its settings screen sets: all texts. */
interface Recording {
  resolution: string;
  quality: string;
  fps: string;
  /** "1" only when something moves. */
  record: string;
  recordTime: string;
  preRecord: string;
  audioEnable: string;
}

/** A camera, a cat-eye or a Wi-Fi door bell. */
export class Camera {
  /** The room code of its house; only those of the gateway's home have one. */
  readonly houseId?: string;
  password = "";
  /** Whether the phone's SDK holds the password. */
  loggedIn = true;
  reach: keyof typeof reaches = "prompt";
  /** "1" while the light at its memory card is on. */
  light = "1";
  /** "1": it stops when the card is full; "0": it records over the oldest. */
  recordStyle = "0";
  /** The parts of its card and what is left in both, in GB; null without a card. */
  card: { video: number; images: number; free: number } | null = { video: 26.75, images: 2.97, free: 11.32 };
  recording: Recording = {
    resolution: "1080P",
    quality: "4",
    fps: "12",
    record: "0",
    recordTime: "60",
    preRecord: "5",
    audioEnable: "1",
  };

  constructor(
    readonly sn: string,
    public name: string,
    fields: Partial<Pick<Camera, "houseId" | "password" | "loggedIn" | "reach" | "card">> = {},
  ) {
    Object.assign(this, fields);
    makeAutoObservable(this, { sn: false });
  }

  /** As after its Reset key. */
  reset(): void {
    this.password = "";
    this.loggedIn = true;
  }

  format(): void {
    if (this.card) this.card.free = this.card.video + this.card.images;
  }

  get storage() {
    const { video, images, free } = this.card ?? { video: 0, images: 0, free: 0 };
    const text = (amount: number) => amount.toFixed(2) + (this.card ? "G" : "M");
    return {
      totalStorage: text(video + images),
      videoStorage: text(video),
      imageStorage: text(images),
      freeStorage: text(free),
      videoValue: video.toFixed(2),
      imageValue: images.toFixed(2),
      freeValue: free.toFixed(2),
      recordStyle: this.recordStyle,
    };
  }
}
