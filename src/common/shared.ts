import { observable } from "mobx";

/**
 * A record that several lists and screens share and change in place: it is observable by itself, so one change redraws
 * one row. No observable may clone it.
 */
export const shared = <T extends object>(record: T): T => observable(record, undefined, { deep: false });
