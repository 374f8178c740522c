/*
 * Shows the banner and the buttons with which a resident applies for a pass. A `controlModel` of 0
 * gives the two buttons for oneself and for family, 1 gives the one for going to work, and any
 * other value, such as the initial -1, gives neither. The return pass can be applied for in each
 * case.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { RetryLine } from "../../common/views/RetryLine";
import banner from "./images/passBanner.png";
import type { PassOffers } from "./PassOffers";

interface Props {
  offers: PassOffers;
  /**
   * True applies for the resident themselves, false for somebody in the family.
   */
  onApply(isOwner: boolean): void;
  onApplyForWork(): void;
  onApplyForReturn(): void;
  /** Asks the community again what it offers. */
  onRetry(): unknown;
}

/** What a resident can apply for. */
export const PassOffersView = observer(function PassOffersView(props: Props) {
  const { offers, onApply, onApplyForWork, onApplyForReturn, onRetry } = props;
  // Both are read during the render, so the observer tracks them. They are independent: with a
  // recalled model of 1 and a failed request, the work button and the retry line stand together.
  const { controlModel, hasFailed } = offers;
  return (
    <>
      <Image source={banner} style={styles.banner} resizeMode="cover" />
      <View style={styles.offers}>
        <Text style={styles.label}>出入凭证</Text>
        {controlModel === 0 && (
          <View style={styles.buttons}>
            <ActionButton outlined text="个人申请" style={styles.button} onPress={() => onApply(true)} />
            <ActionButton outlined text="代家属申请" style={styles.button} onPress={() => onApply(false)} />
          </View>
        )}
        {controlModel === 1 && <ActionButton outlined text="复工出行" onPress={onApplyForWork} />}
        {hasFailed && <RetryLine text="加载失败" onRetry={onRetry} />}
        <Text style={styles.label}>返程凭证</Text>
        <ActionButton outlined text="个人申请" onPress={onApplyForReturn} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  banner: { width: "100%", height: 150 },
  offers: { gap: 12, padding: 15, backgroundColor: "white" },
  label: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
