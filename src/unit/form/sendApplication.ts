import type { Params } from "../../common/Navigation";
import type { BasePage } from "../../common/pages/BasePage";
import { sendForm } from "../../common/pages/sendForm";
import { UPLOAD_FAILED } from "../../common/photos/hostUpload";
import type { Answer } from "../../common/Requests";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";

/** What an application for a pass is opened with. */
export interface ApplicationParams extends Params {
  /** The host's. */
  params?: HostParams;
  /** Reloads the list. */
  callback?(): void;
}

export const addPass = (application: object): Promise<Answer<unknown>> =>
  askUnit("ncov/pass-voucher/add", application, { way: "1" });

/** Sends an application and closes its form. `missing` is what the resident still has to put right. */
export const sendApplication = (
  page: Pick<BasePage<ApplicationParams>, "showToast" | "submit" | "closeScreen" | "params">,
  missing: string | undefined,
  send: () => Promise<Answer<unknown>>,
): Promise<void> =>
  sendForm(page, {
    missing,
    send,
    reload: () => page.params.callback?.(),
    success: "添加成功",
    silent: [UPLOAD_FAILED],
  });
