import { matchedKind } from "../../remote/IrRemoteKind";

/** What one of the two checks tells the resident. */
export interface TrialTexts {
  /** Stands before the emphasised words of the instruction, `tail` after them. */
  lead: string;
  tail: string;
  /** On the button, and on the same one while it is held. */
  button: string;
  heldButton: string;
  /** What to do while the blaster sends. */
  hint: string;
  question: string;
}

/** Of the first check, of the second one, and of the second one's button while it is held. */
type Labels = [first: string, second: string, secondHeld: string];
type Check = Omit<TrialTexts, "button" | "heldButton">;

const place = (word: string): string => `请将红外宝放在需要控制的${word}附近，`;
const again = "我们需要换一个发射指令，以确认匹配是准确无误的，请再次";

/** An appliance that answers with a sound. */
const sounding = (word: string): [Check, Check] => {
  const both = {
    tail: `界面按钮让红外宝发射红外信号，直至听到${word}有响应声音后松开。`,
    hint: `请持续按住按钮，直到听到${word}有响应声音时松开按钮`,
    question: `您松开了按钮，请问是${word}发出了响应声音了吗?`,
  };
  return [
    { lead: place(word), ...both },
    { lead: again, ...both },
  ];
};

const television = (word: string): [Check, Check] => [
  {
    lead: place(word),
    tail: `界面按钮让红外宝发射红外信号，直至看到${word}画面有开/关机响应后松开。`,
    hint: `请持续按住按钮，直到看到${word}有开/关机响应后松开按钮`,
    question: `您松开了按钮，请问${word}是否有开/关机响应?`,
  },
  {
    lead: again,
    tail: `界面按钮让红外宝发射红外信号，直至看到${word}画面有静音响应后松开。`,
    hint: `请持续按住按钮，直到看到${word}有静音响应后松开按钮`,
    question: `您松开了按钮，请问${word}是否有静音响应?`,
  },
];

/** A box whose pointer moves on the television. */
const box = (word: string): [Check, Check] => [
  {
    lead: `步骤一：请为${word}插上电源，${word}自动开启后，等待电视上的广告画面结束，进入主操作界面。\n\n步骤二：请将万能遥控器放在需要控制的${word}附近，`,
    tail: "界面按钮让万能遥控器发射红外信号，直至看见电视画面光标向右移动后松开。",
    hint: "请持续按住按钮，直到看到电视画面光标向右移动后松开",
    question: "您松开了按钮，请问电视画面中的光标是否向右移动了？",
  },
  {
    lead: "我们需要换一个发射指令以确认配对是准确无误的，\n请再次",
    tail: "界面按钮让万能遥控器发射红外信号，直到看到电视画面光标向左移动后松开，此时松开按钮。",
    hint: "请持续按住按钮，直到看到电视画面光标向左移动后松开",
    question: "您松开了按钮，请问电视画面中的光标是否向左移动了？",
  },
];

const televisionLabels: Labels = ["按住发射开关指令", "按住发射静音指令", "按住发射静音指令"];
const boxLabels: Labels = ["按住发射向右移动指令", "按住发射向左移动指令", "按住发射向左移动指令"];

/** In the order of the kinds of remotes. */
const kinds: [checks: (word: string) => [Check, Check], labels: Labels][] = [
  [sounding, ["按住发射开关指令", "按住发射模式切换指令", "按住发射模式切换指令"]],
  [sounding, ["按住发射开关指令", "按住发射风速切换指令", "按住发射关指令"]],
  [television, televisionLabels],
  [box, boxLabels],
  [box, boxLabels],
];

export function trialTexts(index: number, step: 0 | 1): TrialTexts {
  const [checks, [first, second, secondHeld]] = kinds[index] ?? [television, televisionLabels];
  const labels =
    step === 0 ? { button: first, heldButton: first } : { button: second, heldButton: secondHeld };
  return { ...checks(matchedKind(index).word)[step], ...labels };
}
