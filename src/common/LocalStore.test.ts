/*
 * Checks values on their way through the phone's store and back, first with a working store and
 * then with one that fails. The readings come through callbacks, which the tests wrap in promises.
 */
import { simulate } from "../../test/kit";
import { LocalStore, stored } from "./LocalStore";

/**
 * The promise of inquireData carries no value, so the callback has to settle this one.
 */
const read = (key: string) => new Promise(answer => LocalStore.inquireData(key, answer));

test("values come back as they were saved, until they are removed", async () => {
  simulate();
  await LocalStore.saveData("open", false);
  await LocalStore.saveData("home", { name: "我的家", rooms: [1, 2] });
  // A stored false must not be mistaken for nothing stored, which is null.
  expect(await read("open")).toBe(false);
  expect(await read("home")).toEqual({ name: "我的家", rooms: [1, 2] });
  expect(await read("never saved")).toBeNull();

  const pairs = await new Promise(answer => LocalStore.inquireMultiData(["open", "never saved"], answer));
  expect(pairs).toEqual([
    ["open", "false"],
    ["never saved", null],
  ]);

  expect(await new Promise(answer => LocalStore.multiRemove(["open"], answer))).toBeUndefined();
  expect(await read("open")).toBeNull();
});

test("a store that fails, or holds no JSON, answers with an error", async () => {
  const { storage } = simulate();
  // Written past LocalStore, whose own saving would have turned the text into valid JSON.
  await storage.setItem("broken", "{");
  expect(await read("broken")).toBeInstanceOf(Error);
  expect(stored(new Error("full"))).toBeNull();

  const fail = () => Promise.reject(new Error("full"));
  Object.assign(storage, { getItem: fail, getMany: fail, setItem: fail, removeMany: fail });
  const full = new Error("full");
  // Must not reject: saveData swallows the failure, or the test would end here.
  await LocalStore.saveData("home", 1);
  expect(await read("home")).toEqual(full);
  expect(await new Promise(answer => LocalStore.inquireMultiData(["home"], answer))).toEqual(full);
  expect(await new Promise(answer => LocalStore.multiRemove(["home"], answer))).toEqual(full);
});
