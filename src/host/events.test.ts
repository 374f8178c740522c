/*
 * Checks that listening for an event from an iPhone module also registers with that module, and
 * that the returned function ends both, so the second emit goes unheard.
 */
import { NativeModules } from "react-native";
import { events } from "./events";

test("a module of an iPhone's host that sends an event knows while somebody listens", () => {
  const source = { addListener: jest.fn(), removeListeners: jest.fn() };
  NativeModules.AIoTWifIManager = source;
  const heard = jest.fn();
  const stop = events.listen("refreshPageState", heard);
  expect(source.addListener).toHaveBeenCalledWith("refreshPageState");
  events.emit("refreshPageState");
  stop();
  expect(source.removeListeners).toHaveBeenCalledWith(1);
  events.emit("refreshPageState");
  expect(heard).toHaveBeenCalledTimes(1);
});
