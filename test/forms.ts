import { pass, tap } from "./kit";

/** Taps a row of a form, then what it offers in a sheet or on wheels. */
export async function choose(row: string, offered: string): Promise<void> {
  await tap(row);
  await pass(500);
  await tap(offered);
  await pass(500);
}

/** Lets a form ask for a photo; the host or the phone then gives one. `beside` tells which of several rows. */
export async function askForPhoto(source: "相机" | "相册", beside?: string): Promise<void> {
  await tap("选择图片", beside);
  await pass(500);
  await tap(source);
  await pass(600);
}
