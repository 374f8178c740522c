import type { Answer } from "../common/Requests";
import { askUnit } from "./askUnit";

/** How a community controls who comes and goes. */
export interface PassControlModel {
  /** 0: it issues passes for going out and in. 1: residents apply for travelling to work. */
  controlModel?: number | string;
  /** 0: a pass needs a photo of the face. 1: it doesn't. */
  needPic?: number | string;
  /** 0: people are known by the number of their identity card. 1: they aren't asked for it. */
  authRealname?: number | string;
}

/** `params` are those of the host. */
export const askPassControl = (params: object): Promise<Answer<PassControlModel | undefined>> =>
  askUnit("illnesses-control/detail", params);
