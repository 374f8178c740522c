/*
 * Contributes nothing yet satisfies `Area`, whose members are all optional.
 */
import type { Area } from "../Area";

export const property: Area = {};
