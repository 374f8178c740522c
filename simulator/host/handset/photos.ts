import type { PhonePhoto } from "../../../src/phone/photos";
import type { Host } from "../Host";

/**
 * The address of a file in the phone page's folder `photos`, under which a browser shows it. Outside of one nobody
 * looks at it.
 */
export const photoAddress = (file: string): string =>
  new URL(`photos/${file}`, globalThis.location?.href ?? "https://photos.estate.invalid").href;

const photo = (file: string, width = 480, height = 360): PhonePhoto => ({
  path: `photos/${file}`,
  width,
  height,
});

/** The phone's album: files of the phone page, by what they show. */
const album: Record<string, PhonePhoto> = {
  漏水的水管: photo("pipe.png"),
  搬家的纸箱: photo("boxes.png"),
  楼道的自行车: photo("hallway.png"),
  坏了的路灯: photo("street-lamp.png"),
  停运的电梯: photo("lift.png"),
  满了的垃圾桶: photo("bins.png"),
  旧沙发: photo("sofa.png"),
  自拍: photo("lin-xiao.png", 300, 300),
};

const DONE = "完成";

/** The resident points the camera at something. */
export async function takePhoto(host: Host): Promise<PhonePhoto | undefined> {
  const seen = await host.offer("相机", Object.keys(album), "对准什么拍照？");
  return seen === undefined ? undefined : album[seen];
}

/** The resident looks through their album. Nothing comes when they leave it. */
export async function choosePhotos(host: Host, most: number): Promise<PhonePhoto[]> {
  const chosen: string[] = [];
  while (chosen.length < most) {
    const left = Object.keys(album).filter(title => !chosen.includes(title));
    const answers = chosen.length > 0 ? [...left, DONE] : left;
    const answer = await host.offer("相册", answers, `已选${chosen.length}张，最多${most}张`);
    if (!answer) return [];
    if (answer === DONE) break;
    chosen.push(answer);
  }
  return chosen.map(title => album[title]);
}
