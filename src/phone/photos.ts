import { PermissionsAndroid } from "react-native";
import {
  type ImagePickerResponse,
  launchCamera,
  launchImageLibrary,
  type OptionsCommon,
} from "react-native-image-picker";
import { requestCamera } from "./cameraRequest";
import { isAndroid } from "./device";

/** A photo on the phone, with its size in pixels. */
export interface PhonePhoto {
  path: string;
  width: number;
  height: number;
}

/** Small print stays readable, a slow connection takes it, and every browser at the office shows it. */
const options: OptionsCommon = {
  mediaType: "photo",
  assetRepresentationMode: "compatible",
  maxWidth: 1920,
  maxHeight: 1920,
  quality: 0.8,
};

/** Opens the camera; nothing when the resident leaves it without a photo. */
export async function takePhoto(): Promise<PhonePhoto | undefined> {
  // An app that also scans codes gets no photo before the resident has agreed.
  if (isAndroid()) await requestCamera();
  return photosIn(await launchCamera(options))[0];
}

/** Opens the album. Some phones let the resident choose more than `most`. */
export const choosePhotos = async (most: number): Promise<PhonePhoto[]> =>
  photosIn(await launchImageLibrary({ ...options, selectionLimit: most }));

/** Android's own question, asked where it may still be; the answer is in Android's words. */
export const requestStorage = (): Promise<"granted" | "denied" | "never_ask_again"> =>
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);

const photosIn = ({ assets = [] }: ImagePickerResponse): PhonePhoto[] =>
  assets.flatMap(({ uri, width = 0, height = 0 }) => (uri ? [{ path: uri, width, height }] : []));
