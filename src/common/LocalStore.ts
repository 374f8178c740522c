import { storage } from "../phone/storage";

type Reading<T> = (value: T | null | Error) => void;

/** JSON values in the phone's key-value store. A failure reaches a callback as an `Error` in the value's place. */
export class LocalStore {
  static async saveData(key: string, value: unknown): Promise<void> {
    try {
      await storage().setItem(key, JSON.stringify(value));
    } catch {
      // What is kept here can be done without; its owner asks or loads again.
    }
  }

  static inquireData<T>(key: string, callback?: Reading<T>): Promise<void> {
    return answer(async () => {
      const text = await storage().getItem(key);
      return text === null ? null : (JSON.parse(text) as T);
    }, callback);
  }

  /** Reads several keys: pairs of a key and its JSON text, unparsed, or null where nothing is stored. */
  static inquireMultiData(keys: string[], callback?: Reading<[string, string | null][]>): Promise<void> {
    return answer(async () => {
      const found = await storage().getMany(keys);
      return keys.map((key): [string, string | null] => [key, found[key] ?? null]);
    }, callback);
  }

  static multiRemove(keys: string[], callback?: (error?: Error) => void): Promise<void> {
    return answer(async () => {
      await storage().removeMany(keys);
      return undefined;
    }, callback);
  }
}

/** The callback runs outside the `try`: what it throws is its own fault, not the store's. */
async function answer<T>(read: () => Promise<T>, callback?: (value: T | Error) => void): Promise<void> {
  let value: T | Error;
  try {
    value = await read();
  } catch (error) {
    value = error instanceof Error ? error : new Error(String(error));
  }
  callback?.(value);
}

/** A reading that failed counts as nothing stored. */
export function stored<T>(value: T | null | Error): T | null {
  return value instanceof Error ? null : value;
}
