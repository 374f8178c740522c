import { makeStore } from "../../../../common/makeStore";

/** A key of a remote. Whatever shows it follows its fields. */
export class FeebiIrKey {
  /** 0 until the server has a record of it. */
  id: number | string = 0;
  keyName = "";
  keyCode?: number = undefined;
  /** What the repeater sends for it; empty until that is known. */
  codeValue = "";
  /** The remote, on keys that the server listed. */
  deviceId: number | string = 0;
  deviceNo?: string = undefined;

  constructor(fields: Partial<FeebiIrKey> = {}) {
    Object.assign(this, fields);
    makeStore(this);
  }
}
