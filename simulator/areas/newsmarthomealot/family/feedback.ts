import { answering, type Service } from "../../../estate/service";

/** Takes what residents think of the smart home. */
export const feedback: Service = app => {
  answering(app, "/tessel-permission-management/app").post("/addFeedBack", () => null);
};
