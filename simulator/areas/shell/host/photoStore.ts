/*
 * Plays the photo storage: two routes hand out the same token and addresses, and the upload route
 * accepts only that token and answers with a key.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import { photoAddress } from "../../../host/handset/photos";

const TOKEN = "photo-token";

const access = {
  uploadToken: TOKEN,
  uploadDomain: "https://upload.estate.invalid/photos/upload",
  accessDomain: photoAddress(""),
};

/** Where photos are brought: who has asked for a token gets a key for each file. */
export const photoStore: Service = app => {
  // Shared by all uploads of this service, so two files of the same name get different keys.
  let stored = 0;
  answering(app, "/tessel-app-api/app/qiniu").post("/getImgUploadTokenAndDomainNoXid", () => access);
  answering(app, "/tessel-img-center/outapi/oss").post("/getTokenAndDomain", ({ clientId, biz }) => {
    if (!clientId || !biz) throw new Refusal("400", "缺少上传参数");
    return access;
  });
  answering(app, "/photos").post("/upload", ({ token, path }) => {
    if (token !== TOKEN) throw new Refusal("401", "上传凭证无效");
    stored += 1;
    // As the second upload, "album/cat.jpg" gets the key "cat.jpg?2".
    return { key: `${path.split("/").at(-1)}?${stored}` };
  });
};
