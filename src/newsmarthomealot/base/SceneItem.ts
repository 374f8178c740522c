import { makeStore } from "../../common/makeStore";

/** A scene or automation of the current family group, as the home lists it. */
export class SceneItem {
  automaticName?: string = undefined;
  automaticId?: string = undefined;
  /** 1 run by hand, 2 automatic, 4 both. */
  automaticType?: number = undefined;
  /** 1 enabled, 0 disabled. */
  automaticState?: number = undefined;
  /** The number of its picture. */
  icon?: number | string = undefined;
  /** A command for it waits for its answer. */
  isControl = false;
  deviceId?: string = undefined;
  devCount = 0;

  constructor() {
    makeStore(this, { plain: ["deviceId"] });
  }
}
