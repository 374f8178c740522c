import { screen } from "@testing-library/react-native";
import { pass, tap, type } from "./kit";

/** Taps a row of a form, then what it offers in a sheet or on wheels. */
export async function choose(row: string, offered: string): Promise<void> {
  await tap(row);
  await pass(500);
  await tap(offered);
  await pass(500);
}

/** Pastes into an empty field. As on a phone, what is longer than the field takes is cut. */
export const paste = (field: string, text: string): Promise<void> =>
  type(field, text.slice(0, screen.getByLabelText(field).props.maxLength));

/** Lets a form ask for a photo; the host or the phone then gives one. `beside` tells which of several rows. */
export async function askForPhoto(source: "相机" | "相册", beside?: string): Promise<void> {
  await tap("选择图片", beside);
  await pass(500);
  await tap(source);
  await pass(600);
}
