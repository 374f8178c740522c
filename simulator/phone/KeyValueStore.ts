import type { PhoneStorage } from "../../src/phone/storage";

/** A phone's key-value store. It outlives the script views, and ends with the page. */
export class KeyValueStore implements PhoneStorage {
  readonly values = new Map<string, string>();

  async getItem(key: string): Promise<string | null> {
    return this.values.get(key) ?? null;
  }

  async getMany(keys: string[]): Promise<Record<string, string | null>> {
    return Object.fromEntries(keys.map(key => [key, this.values.get(key) ?? null]));
  }

  async setItem(key: string, value: string): Promise<void> {
    this.values.set(key, value);
  }

  async removeMany(keys: string[]): Promise<void> {
    for (const key of keys) this.values.delete(key);
  }
}
