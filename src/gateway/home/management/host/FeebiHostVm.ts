/*
 * Wraps one FeebiHostApi: `getGateway` only starts a load, whose outcome is then read from
 * `version`, while `deleteGateway` hands its answer straight back to the caller.
 */
import { Loaded } from "../../../../common/Loaded";
import type { Answer } from "../../../../common/Requests";
import { FeebiHostApi } from "./FeebiHostApi";

/** The gateway that is bound to the house. */
export class FeebiHostVm {
  private readonly model = new FeebiHostApi();
  readonly version = new Loaded(() => this.model.getHostList());

  getGateway(): Promise<void> {
    return this.version.load();
  }

  deleteGateway(): Promise<Answer<unknown>> {
    return this.model.deleteGateway();
  }

  releaseResource(): void {
    this.model.realeaseResource();
  }
}
