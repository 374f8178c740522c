/*
 * Shows in a card how the taking of a fingerprint goes. The opener calls showWithState for each
 * stage, which passes that stage's text and picture to show. They arrive in take, which puts them
 * into observable fields, and renderCard reads those. An open card therefore changes in place from
 * waiting to success or failure.
 */
import { makeObservable, observable, observableRef } from "mobx";
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { CardModal, type CardModalProps } from "../../components/CardModal";
import fingerprint from "../../images/lockFingerprint.png";
import failure from "../../images/lockFingerprintFailed.png";
import success from "../../images/successIcon.png";

/**
 * The object gives the values, the type of the same name their union: 0, 1 or -1. Because of that
 * union, the record below doesn't compile if a state lacks its text and picture.
 */
export const FingerprintInputStateEnum = { preparing: 0, success: 1, failed: -1 } as const;
export type FingerprintInputStateEnum =
  (typeof FingerprintInputStateEnum)[keyof typeof FingerprintInputStateEnum];

interface Content {
  title: string;
  tips: string;
  icon: ImageSourcePropType;
}

const states: Record<FingerprintInputStateEnum, Pick<Content, "tips" | "icon">> = {
  [FingerprintInputStateEnum.preparing]: { tips: "录入中...", icon: fingerprint },
  [FingerprintInputStateEnum.success]: { tips: "录入成功", icon: success },
  [FingerprintInputStateEnum.failed]: { tips: "录入失败", icon: failure },
};

/** Asks a new user to put a finger on the lock, and shows how that went. */
export class WaitingFingerprintModal extends CardModal<Content, CardModalProps & Partial<Content>> {
  /**
   * The wait for a finger can be long, so the card can be left by its cross and by the back key.
   */
  protected override readonly closedBy = { cross: true, backKey: true };
  protected override readonly cardStyle = styles.card;
  private title = "";
  private tips = "";
  private icon: ImageSourcePropType = fingerprint;

  constructor(props: CardModalProps & Partial<Content>) {
    super(props);
    // Runs after super, when the three fields have their first values. The picture is observed by
    // reference, as an image source may be an object whose insides needn't be watched. The second
    // type argument lets private fields be named here.
    makeObservable<this, keyof Content>(this, { title: observable, tips: observable, icon: observableRef });
  }

  /**
   * The title stays the same in all three states; just the tip and the picture follow the state.
   */
  showWithState(state: FingerprintInputStateEnum = FingerprintInputStateEnum.preparing): void {
    this.show({ title: "请新用户将手指\n置于门锁指纹采集器上", ...states[state] });
  }

  /**
   * Each field is looked for in the options, then in the props, then in the default. What an
   * earlier call set isn't kept: options without a title bring back the default, not the last
   * title shown.
   */
  protected override take(options: Partial<Content>): void {
    const { props } = this;
    this.title = options.title ?? props.title ?? "新用户指纹录入中..";
    this.tips = options.tips ?? props.tips ?? "请新用户将手指置于门锁的指纹采集器上";
    this.icon = options.icon ?? props.icon ?? fingerprint;
  }

  protected override renderCard(): ReactNode {
    return (
      <>
        <Text style={styles.title}>{this.title}</Text>
        <Image source={this.icon} style={styles.icon} />
        <Text numberOfLines={1} accessibilityLiveRegion="polite" style={styles.tips}>
          {this.tips}
        </Text>
      </>
    );
  }
}

/**
 * A window 360 wide gives a card of 280; from 380 on it stays at 300.
 */
const styles = makeStyles(({ width }) => ({
  card: {
    width: Math.min(width - 80, 300),
    alignItems: "center",
    paddingHorizontal: 20,
    paddingTop: 36,
    paddingBottom: 26,
  },
  title: { fontSize: 17, lineHeight: 25, fontWeight: "500", color: colours.ink, textAlign: "center" },
  icon: { width: 63, height: 63, marginTop: 24, marginBottom: 16 },
  tips: { fontSize: 15, color: colours.greyDeep },
}));
