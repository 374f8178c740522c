/*
 * Puts the async storage library behind a small interface of texts. One store is made as the
 * module loads, and every call of the function returns that same one.
 */
import { createAsyncStorage } from "@react-native-async-storage/async-storage";

/** The phone's key-value store of texts. */
export interface PhoneStorage {
  getItem(key: string): Promise<string | null>;
  getMany(keys: string[]): Promise<Record<string, string | null>>;
  setItem(key: string, value: string): Promise<void>;
  removeMany(keys: string[]): Promise<void>;
}

const library = createAsyncStorage("community");

export const storage = (): PhoneStorage => library;
