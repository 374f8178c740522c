/** A key of a remote, as the older gateway SDK keeps it. */
export class VezavaIrKey {
  /** Six digits that tell the key, or "-1" for the one that adds a key. */
  order?: string;
  keyName?: string;
  /** The remote. */
  deviceId?: string;
  /** The learned code: its id, and the code itself. A key without one can't be sent. */
  deviceIrId?: string;
  ir?: string;
  deviceAddress?: string;
  length?: number;
  updateTime?: number | string;
  delFlag?: number;
  /** What turns the appliance on before this key is sent by a scene. */
  startIrKey?: VezavaIrKey;
}
