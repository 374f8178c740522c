/*
 * Gets an upload token from the server, has the host upload a batch of photos with it, and reports
 * to a listener. The token comes first: without one the host isn't asked at all. A missing token
 * and an incomplete upload both end in the failure callback; success hands over full addresses,
 * each made of the access domain and a key.
 */
import { ImageUpload } from "../../host/ImageUpload";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { fromHost, post, UPLOAD_LIMIT, wordsOf } from "../Requests";

interface UploadTokenResult {
  code?: string | number;
  desc?: string;
  uploadToken?: string;
  uploadDomain?: string;
  /** What the addresses of uploaded photos begin with. */
  accessDomain?: string;
}

export interface UploadListener {
  onUploadSuccess?(accessDomain: string, paths: string[], urls: string[]): void;
  onUploadFailure?(code: string | number, desc: string): void;
}

/** Puts photos of the phone where the property office can see them: all of a batch, or none. */
export const ImageUtils = {
  async getQiNiuToken(): Promise<UploadTokenResult> {
    const { getQiniuTokenTwo, ClientId } = ServiceUrlTable.URL_WY2_QINIU;
    const answer = await post<UploadTokenResult>(getQiniuTokenTwo, {
      clientId: ClientId,
      businessSystem: "tesselshequ",
      biz: "persistent",
    });
    // Without any reply there is no code to pass on, so one is made up here; a refusal below keeps
    // the server's code.
    if (!answer.reply) return { code: "-1", desc: "请求七牛token失败" };
    const { code } = answer.reply;
    if (!answer.ok) return { code, desc: wordsOf(answer.reply, "desc") };
    const { uploadToken, uploadDomain, accessDomain } = answer.data ?? {};
    return { code, uploadToken, uploadDomain, accessDomain };
  },

  /** Tells the listener once. The addresses are in the order of the paths. */
  async upload(paths: string[], listener: UploadListener): Promise<void> {
    const granted = await ImageUtils.getQiNiuToken();
    const { uploadToken, uploadDomain = "", accessDomain = "" } = granted;
    // The token decides, not the code: an accepted reply without a token fails too, with "上传失败"
    // for its missing desc.
    if (!uploadToken) {
      ImageUtils.handleFailure(granted, listener);
      return;
    }
    const { result } = await fromHost(
      answer => ImageUpload.uploadImageWithToken(uploadToken, uploadDomain, accessDomain, paths, answer),
      { as: "text", limit: UPLOAD_LIMIT },
    );
    const keys = Array.isArray(result) ? (result as string[]) : [];
    // Keys belong to paths by their place alone, so two keys for three paths fail the whole batch.
    // An empty batch fails as well.
    if (keys.length === 0 || keys.length !== paths.length) ImageUtils.handleFailure(undefined, listener);
    else
      listener.onUploadSuccess?.(
        accessDomain,
        paths,
        keys.map(key => accessDomain + key),
      );
  },

  handleFailure(result: UploadTokenResult | undefined, listener: UploadListener): void {
    // With || an empty code or text is replaced too, not just a missing one.
    listener.onUploadFailure?.(result?.code || "0", result?.desc || "上传失败");
  },
};
