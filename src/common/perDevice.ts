import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { type Device, device } from "../phone/device";

/** A record of values that follow from the phone, such as sizes. It is made when first read, and kept for its window. */
export function perDevice<T extends object>(make: (phone: Device) => T): T {
  let madeFor: Device | undefined;
  let made: T;
  const current = (): T => {
    const phone = device();
    if (madeFor !== phone) {
      made = make(phone);
      madeFor = phone;
    }
    return made;
  };
  return new Proxy({} as T, {
    get: (_, name) => Reflect.get(current(), name),
    has: (_, name) => Reflect.has(current(), name),
    ownKeys: () => Reflect.ownKeys(current()),
    getOwnPropertyDescriptor: (_, name) => {
      const found = Reflect.getOwnPropertyDescriptor(current(), name);
      // A proxy may only report properties that its (empty) target lacks as configurable.
      return found && { ...found, configurable: true };
    },
  });
}

type Sheet<T> = { [name in keyof T]: ViewStyle | TextStyle | ImageStyle };

/** A style sheet whose sizes may follow from the phone. */
export function makeStyles<T extends Sheet<T>>(draw: (phone: Device) => T & Sheet<unknown>): T {
  return perDevice(phone => StyleSheet.create(draw(phone)) as T);
}
