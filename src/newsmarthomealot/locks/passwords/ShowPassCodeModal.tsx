/*
 * Presents a temporary password together with how long and how often it works. The opener's
 * options are stored as observables, and the card is drawn from them with texts that depend on the
 * validity and on the lock's answer. Those texts are exported too, so that the password can be
 * announced in the same words without the modal.
 */
import { makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { CardModal, type CardModalProps } from "../../components/CardModal";
import { TempPasswordValidity } from "../lock/lockRecords";

interface Options {
  passCode: string;
  validTime: TempPasswordValidity;
  /** Whether the lock has said that it takes the password. */
  isConfirmed: boolean;
  /**
   * What a long press does is up to the opener; the modal doesn't copy by itself.
   */
  codeOnLongPress(): void;
}

/**
 * Looked up by validity, so a new kind of validity needs an entry here.
 */
const validities = {
  [TempPasswordValidity.onceInOneDay]: {
    title: "以下是单次有效的\n临时开锁密码",
    validity: "密码有效期为1天",
  },
  [TempPasswordValidity.threeDays]: {
    title: "以下是不限次数的\n临时开锁密码",
    validity: "密码有效期为3天",
  },
};

/**
 * The later spread wins: three days without confirmation keeps "密码有效期为3天" but takes the title that
 * speaks of doubt. When confirmed, spreading `false` adds nothing.
 */
export const passCodeTexts = (validTime: TempPasswordValidity, isConfirmed: boolean) => ({
  ...validities[validTime],
  ...(!isConfirmed && { title: "门锁暂未回应，\n以下临时密码可能已生效" }),
});

/** Shows a new temporary password, which a long press copies. */
export class ShowPassCodeModal extends CardModal<Options> {
  /**
   * The back key isn't listed here, unlike in the dialogs that ask for a password.
   */
  protected override readonly closedBy = { cross: true };
  protected override readonly cardStyle = styles.card;
  passCode = "";
  validTime: TempPasswordValidity = TempPasswordValidity.onceInOneDay;
  isConfirmed = true;
  /**
   * Looked up at the time of the press, so it needn't be observable.
   */
  private codeOnLongPress?: () => void;

  constructor(props: CardModalProps) {
    super(props);
    makeObservable(this, { passCode: observable, validTime: observable, isConfirmed: observable });
  }

  /**
   * Whatever is missing falls back to its default, so no password or callback is carried over from
   * an earlier showing.
   */
  protected override take({ passCode, validTime, isConfirmed, codeOnLongPress }: Partial<Options>): void {
    this.passCode = passCode ?? "";
    this.validTime = validTime ?? TempPasswordValidity.onceInOneDay;
    this.isConfirmed = isConfirmed ?? true;
    this.codeOnLongPress = codeOnLongPress;
  }

  protected override renderCard(): ReactNode {
    const { title, validity } = passCodeTexts(this.validTime, this.isConfirmed);
    return (
      <View style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        <Touch accessibilityHint="长按复制" onLongPress={() => this.codeOnLongPress?.()}>
          <Text style={styles.code}>{this.passCode}</Text>
        </Touch>
        <Text style={styles.text}>请通知访客输入此密码进行开锁</Text>
        <Text style={styles.text}>{validity}</Text>
      </View>
    );
  }
}

/**
 * At most 300 wide: a screen of 320 gives 280, one of 390 gives 300.
 */
const styles = makeStyles(({ width }) => ({
  card: { width: Math.min(width - 40, 300) },
  content: { alignItems: "center", gap: 12, paddingTop: 36, paddingBottom: 28, paddingHorizontal: 16 },
  title: { fontSize: 17, lineHeight: 26, fontWeight: "500", color: colours.ink, textAlign: "center" },
  code: { paddingVertical: 8, fontSize: 38, letterSpacing: 4, fontWeight: "500", color: colours.green },
  text: { fontSize: 14, color: colours.greyDeep, textAlign: "center" },
}));
