import type { StatusCode } from "../AutomationRecord";
import type { CatalogueFunction } from "./CatalogueFunction";
import { SceneActionCatalogue } from "./SceneActionCatalogue";
import { SceneTriggerCatalogue } from "./SceneTriggerCatalogue";

/** What a device is chosen for. */
export const ChoiceType = { CONDITION: 1, ACTION: 2 } as const;

/** What a product can be watched for, or told to do. */
export const functionsOf = (type: number, productKey = ""): CatalogueFunction[] | undefined =>
  (type === ChoiceType.CONDITION ? SceneTriggerCatalogue : SceneActionCatalogue)[productKey];

/** The first function of a product that has the code. */
export const findFunction = (
  type: number,
  productKey?: string,
  statusCode?: StatusCode,
): CatalogueFunction | undefined => functionsOf(type, productKey)?.find(one => one.statusCode === statusCode);
