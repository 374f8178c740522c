import { createRef } from "react";
import { Keyboard } from "react-native";
import { makeStore } from "../makeStore";
import type { Answer } from "../Requests";
import type { ScreenLife } from "../ScreenLife";
import type { AlertSelected } from "../sheets/AlertSelected";
import type { GridPicture } from "./GridPicture";
import { ImagePickHelper, type PhotoSource, type PickConfig } from "./ImagePickHelper";
import { ImageUtils } from "./ImageUtils";

const SHEET_LEAVES = 500;

interface Options extends Pick<PickConfig, "camera" | "albumAtOnce"> {
  most?: number;
  /** New photos take the place of those held; otherwise they join them. */
  replaces?: boolean;
  /** Photos that are there from the start. */
  held?: readonly GridPicture[];
}

/** The photos attached to a form. `PhotoSection` shows them; `sheet` lies over the whole form. */
export class FormPhotos {
  list: readonly GridPicture[];
  readonly most: number;
  readonly sheet = createRef<AlertSelected>();
  private readonly picker = new ImagePickHelper();

  /** `life` is the form's. */
  constructor(
    life: ScreenLife,
    private readonly options: Options = {},
  ) {
    this.most = options.most ?? 6;
    this.list = options.held ?? [];
    makeStore(this, { plain: ["most", "sheet", "picker", "options"], ref: ["list"] });
    life.whenClosed(() => this.picker.release());
  }

  get paths(): string[] {
    return this.list.map(({ path }) => path);
  }

  get canAdd(): boolean {
    return this.options.replaces || this.list.length < this.most;
  }

  /** Asks where the next photo comes from, and gets it there. */
  ask(): void {
    Keyboard.dismiss();
    this.sheet.current?.show("请选择上传方式", ["相机", "相册"], source =>
      this.picker.pickImage({
        pickType: source as PhotoSource,
        timeout: SHEET_LEAVES,
        pickConfig: { maxFiles: this.most },
        callback: this,
        camera: this.options.camera,
        albumAtOnce: this.options.albumAtOnce,
      }),
    );
  }

  onPickImageSuccess(images: readonly GridPicture[]): void {
    const held = this.options.replaces ? [] : this.list;
    this.list = [...held, ...images].slice(0, this.most);
  }

  remove(index: number): void {
    this.list = this.list.filter((_, place) => place !== index);
  }

  /** Uploads the photos, then sends the form with their addresses. Nothing is sent when one of them fails. */
  async uploadThen<T>(send: (urls: string[]) => Promise<Answer<T>>): Promise<Answer<T>> {
    const { paths } = this;
    if (paths.length === 0) return send([]);
    const uploaded = await new Promise<Answer<string[]>>(resolve => {
      ImageUtils.upload(paths, {
        onUploadSuccess: (_, __, urls) => resolve({ ok: true, data: urls, reply: {} }),
        // Without its code: what a form keeps silent about is said of its own request.
        onUploadFailure: (_, desc) => resolve({ ok: false, reply: { desc }, desc }),
      });
    });
    return uploaded.ok ? send(uploaded.data) : uploaded;
  }
}
