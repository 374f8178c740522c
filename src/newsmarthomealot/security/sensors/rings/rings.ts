interface RingChoice {
  title: string;
  /** A sound file of the host, or "default" for the phone's own sound. */
  sound: string;
}

/** Which of a device's two rings it is, and what can be chosen for it. */
export interface RingKind {
  field: "firstRing" | "secondRing";
  choices: RingChoice[];
}

const phoneSound: RingChoice = { title: "系统默认铃声(跟随系统)", sound: "default" };

/** Heard when the device has raised an alarm. */
export const alarmRing: RingKind = {
  field: "secondRing",
  choices: [
    phoneSound,
    { title: "轻度报警音", sound: "defenseAlarm.mp3" },
    { title: "强烈报警音", sound: "pressingAlarm.mp3" },
  ],
};

/** Heard when a door lock has been opened. */
export const unlockRing: RingKind = {
  field: "firstRing",
  choices: [phoneSound, { title: "开门提示音", sound: "doorOpenRemind.mp3" }],
};

/** A ring as rows name it. Servers may put a folder or another ending to the file. */
export function ringLabel({ choices }: RingKind, ring: string): string {
  if (!ring || ring === phoneSound.sound) return "系统默认";
  return choices.find(({ sound }) => ring.includes(sound.replace(".mp3", "")))?.title ?? "";
}
