import { indicate, toast } from "../../../common/indicator";
import { NetworkManager } from "../../../host/NetworkManager";
import type { IrAnswer } from "./FeebiIrBaseModel";

/** Tells the resident something, from a store that several pages have. */
export const tell = (text?: string): void => toast(NetworkManager, text);

/** Blocks the screen until a change has been answered, then tells the resident how it ended. */
export async function tellOutcome<T>(request: Promise<IrAnswer<T>>, done?: string): Promise<IrAnswer<T>> {
  const end = indicate(NetworkManager, true);
  const answer = await request;
  end();
  tell(answer.ok ? done : answer.desc);
  return answer;
}
