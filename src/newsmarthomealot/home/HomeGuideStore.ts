import { LocalStore, stored } from "../../common/LocalStore";
import { makeStore } from "../../common/makeStore";

/** Where a control stands on the screen; empty until it has been measured. */
export interface ControlFrame {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/** The steps of the guide, in order; the last stands apart, for a home that got its first sensor. */
export const GuideType = {
  CHOOSE_HOUSE: 1,
  DEVICE_ADD: 2,
  DEVICE_SCENE_SUCCESS: 3,
  INIT_FAST: 5,
  DEVICE_ADD_SUCCESS: 4,
} as const;

/** The first-use guide: whether it shows, its kind, and the controls that it points at. */
export class HomeGuideStore {
  isShowGuide = false;
  guideType: number = GuideType.CHOOSE_HOUSE;
  houseLayout: ControlFrame = {};
  addLayout: ControlFrame = {};
  troopsLayout: ControlFrame = {};

  constructor() {
    makeStore(this, { ref: ["houseLayout", "addLayout", "troopsLayout"] });
  }

  /** Shows the guide unless the user has closed it before. */
  getGuideState(): void {
    LocalStore.inquireData<boolean>("isShowGuide", value => this.setShown(stored(value) ?? true));
  }

  setShown(shown: boolean): void {
    this.isShowGuide = shown;
  }

  setAddLayout(frame: ControlFrame): void {
    this.addLayout = frame;
  }

  setStep(step: number): void {
    this.guideType = step;
  }

  /** The bell tells where it stands once it is drawn. */
  setTroopsLayout(frame: ControlFrame): void {
    this.troopsLayout = frame;
  }

  /** Points at the home's bell, if there is one. */
  showAlarmStep(): void {
    if (this.troopsLayout.x === undefined) return;
    this.guideType = GuideType.DEVICE_ADD_SUCCESS;
    this.isShowGuide = true;
  }

  /** The four steps have been seen and never come back by themselves. */
  finish(): void {
    this.isShowGuide = false;
    LocalStore.saveData("isShowGuide", false);
  }
}
