import { ID } from "../../../host/GatewayKitConstants";
import { grounds, type KeyLook } from "../remote/keys/keyPictures";
import { faceOf, keySets } from "./keyTable";
import { VezavaIrKey } from "./VezavaIrKey";

const none: KeyLook = [undefined, undefined];

/** What is known of a key by its order, and the keys that remotes start with: new ones each time. */
export class VezavaIrKeyUtils {
  static getKey(keys?: readonly VezavaIrKey[], order?: string): VezavaIrKey | undefined {
    return order === undefined ? undefined : keys?.find(key => key.order === order);
  }

  static getKeyName(order?: string): string | undefined {
    return VezavaIrKeyUtils.isAddBtn(order) ? "新建按键＋" : faceOf(order)?.name;
  }

  static getKeyImg(order?: string): KeyLook {
    return faceOf(order)?.icon ?? none;
  }

  static getKeyBgImg(order?: string): KeyLook {
    return VezavaIrKeyUtils.isCustomKey(order) ? grounds.own : (faceOf(order)?.ground ?? none);
  }

  static getKeyFontSize(order?: string): number {
    return VezavaIrKeyUtils.isCustomKey(order) ? 16 : (faceOf(order)?.fontSize ?? 14);
  }

  static hasIrCode(key?: VezavaIrKey): boolean {
    return Boolean(key?.ir);
  }

  /** A key that a resident has made, or the one for making it. Orders compare as texts. */
  static isCustomKey(order?: string): boolean {
    return VezavaIrKeyUtils.isAddBtn(order) || (!!order && order >= "370000" && order <= "379999");
  }

  static isAddBtn(order?: string): boolean {
    return order === ID.ADD;
  }

  static generateKey(this: void, order: string): VezavaIrKey {
    return Object.assign(new VezavaIrKey(), { order, keyName: VezavaIrKeyUtils.getKeyName(order) });
  }

  static getAddBtnKeys = (): VezavaIrKey => VezavaIrKeyUtils.generateKey(ID.ADD);
  static getCustomKeys = (): VezavaIrKey[] => [VezavaIrKeyUtils.getAddBtnKeys()];
  static getTvKeys = (): VezavaIrKey[] => keySets.tv.map(VezavaIrKeyUtils.generateKey);
  static getStbKeys = (): VezavaIrKey[] => keySets.stb.map(VezavaIrKeyUtils.generateKey);
  static getAirControllerKeys = (): VezavaIrKey[] => keySets.air.map(VezavaIrKeyUtils.generateKey);
}

/** The keys of a remote with the codes that were learned for them. Codes for other keys are left out. */
export function withCodes(keys: VezavaIrKey[], learned: readonly VezavaIrKey[]): VezavaIrKey[] {
  for (const { order, deviceIrId, deviceAddress, length, ir, updateTime, delFlag } of learned) {
    const key = VezavaIrKeyUtils.getKey(keys, order);
    if (key) Object.assign(key, { deviceIrId, deviceAddress, length, ir, updateTime, delFlag });
  }
  return keys;
}
