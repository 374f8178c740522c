import { indicate } from "../../../common/indicator";
import { NetworkManager } from "../../../host/NetworkManager";
import { FAILED_HERE } from "../../base/requests/sdkRequest";
import type { IrAnswer } from "./FeebiIrBaseModel";

/** Tells the resident of something that went no further than their phone. */
export const tellHere = (desc: string): void => NetworkManager.logErrorMsg({ code: FAILED_HERE, desc });

/** Blocks the screen until a change has been answered, then tells the resident how it ended. */
export async function tellOutcome<T>(request: Promise<IrAnswer<T>>, done?: string): Promise<IrAnswer<T>> {
  const end = indicate(NetworkManager, true);
  const answer = await request;
  end();
  if (!answer.ok) NetworkManager.logErrorMsg({ code: answer.code, desc: answer.desc });
  else if (done) NetworkManager.logErrorMsg({ code: "200", desc: done });
  return answer;
}
