/*
 * Builds the help page from two documents: the steps, which depend on the brand, and a closing
 * note that is the same for all. The brand's `type` is turned into a whole number and picks both
 * the text and the keypad picture of the first step.
 */
import { ScrollView, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { type Block, type Coloured, DocumentView } from "../../common/views/DocumentView";
import opening from "../../newsmarthomealot/images/doorLockOpening.png";
import wake1 from "../../newsmarthomealot/images/doorLockWake1.png";
import wake2 from "../../newsmarthomealot/images/doorLockWake2.png";
import wake3 from "../../newsmarthomealot/images/doorLockWake3.png";
import wake4 from "../../newsmarthomealot/images/doorLockWake4.png";
import type { LockBrand } from "./typeList";
import { wakingSteps } from "./wakingSteps";

/** The last two brands share a keypad. */
const keypads = [wake1, wake2, wake3, wake4, wake4];
const PICTURE = 200 / 345;

const label = (text: string): Coloured => ({ text, colour: colours.grey });

interface Props {
  /** Stands above the steps. */
  heading: string;
  /**
   * Without a brand the type becomes NaN, which finds neither text nor picture, so the page starts
   * at step 2.
   */
  brand?: LockBrand;
}

/** How the lock of one brand is woken, so that it can be opened from the phone. */
export const LockHelpView = ({ heading, brand }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Text style={styles.heading}>{heading}</Text>
    <DocumentView
      blocks={steps(Math.trunc(Number(brand?.type)))}
      textStyle={styles.step}
      style={styles.steps}
    />
    <DocumentView blocks={closing} textStyle={styles.note} style={styles.closing} />
  </ScrollView>
);

/**
 * Types count from 1: `wakingSteps` is read at the type itself, `keypads` one place before it.
 * Type 4 takes `keypads[3]` and type 5 takes `keypads[4]`, which are the same picture. Text and
 * picture are looked up separately, and whichever is missing is left out.
 */
function steps(type: number): Block[] {
  const first = wakingSteps[type];
  const keypad = keypads[type - 1];
  return [
    ...(first ? [{ text: [label("步骤1："), ...first] }] : []),
    ...(keypad ? [{ picture: keypad, aspect: PICTURE }] : []),
    {
      text: [
        label("步骤2："),
        "待门锁状态变成已激活，点击“",
        { text: "开锁", colour: colours.green },
        "”按钮，输入门锁密码完成远程开锁。",
      ],
    },
  ];
}

/**
 * Kept apart from the steps because it has a smaller text style and no white ground.
 */
const closing: Block[] = [
  {
    text: [
      "(注意: 激活状态时间约为1分钟，超过后门锁状态重新变成“",
      { text: "未激活", colour: colours.orange },
      "”)",
    ],
  },
  { picture: opening, aspect: PICTURE },
];

const styles = makeStyles(() => ({
  page: { backgroundColor: colours.pressed },
  content: { paddingBottom: 30 },
  heading: { padding: 12, paddingHorizontal: 15, fontSize: 14, lineHeight: 20, color: colours.greyDeep },
  steps: { padding: 15, backgroundColor: "white" },
  step: { fontSize: 16, lineHeight: 24, color: colours.ink },
  closing: { padding: 15 },
  note: { fontSize: 13, lineHeight: 20, color: colours.grey },
}));
