import { answering, Refusal, type Service } from "../../../estate/service";
import { photoAddress } from "../../../host/photos";

const TOKEN = "photo-token";

/** Where the host brings photos: it asks for a token, and gets an address for each file. */
export const photoStore: Service = app => {
  let stored = 0;
  answering(app, "/tessel-app-api/app/qiniu").post("/getImgUploadTokenAndDomainNoXid", () => ({
    uploadToken: TOKEN,
  }));
  answering(app, "/photos").post("/upload", ({ token, path }) => {
    if (token !== TOKEN) throw new Refusal("401", "上传凭证无效");
    stored += 1;
    return { url: photoAddress(`${path.split("/").at(-1)}?${stored}`) };
  });
};
