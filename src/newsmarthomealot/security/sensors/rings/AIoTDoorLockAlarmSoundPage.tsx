import { AIoTAlarmSoundPage } from "./AIoTAlarmSoundPage";
import { type RingKind, unlockRing } from "./rings";

/** Chooses the ring that tells of an opened door lock. */
export class AIoTDoorLockAlarmSoundPage extends AIoTAlarmSoundPage {
  protected override get kind(): RingKind {
    return unlockRing;
  }
}
