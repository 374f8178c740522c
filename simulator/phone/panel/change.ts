import { runInAction } from "mobx";

/** Changes fields of something that the panel shows. */
export const change = <T extends object>(target: T, fields: Partial<T>): void =>
  runInAction(() => void Object.assign(target, fields));
