/*
 * Shows a card once a panel has been bound to an automation or released from it. `isBound` chooses
 * the title and adds the explanation of the physical key, which has no meaning after a release;
 * the hint and the button appear either way. The card keeps no state of its own.
 */
import { Image, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import success from "../../images/add_device_success.png";
import pressedKey from "../../images/scene_guide_modal.png";

interface Props {
  /** Whether the panel runs the automation from now on, or no longer. */
  isBound: boolean;
  /**
   * The owner has to unmount the card here: the frame is fixed to `visible` and doesn't close by
   * itself.
   */
  onClose(): void;
}

/** Tells that the panel has taken on an automation, or let go of one. */
export const BindingCard = ({ isBound, onClose }: Props) => (
  <ModalFrame visible dim={colours.shade}>
    <View style={styles.card}>
      <Image source={success} resizeMode="contain" style={styles.success} />
      <Text style={styles.title}>{isBound ? "关联成功" : "取消关联成功"}</Text>
      {isBound && (
        <>
          <Text style={styles.text}>按下对应实体按键即可触发该场景</Text>
          <Image source={pressedKey} />
        </>
      )}
      <Text style={styles.hint}>温馨提示：若同时关联了多个场景，需注意场景间是否有相反的设备动作</Text>
      <ActionButton text="我知道了" style={styles.button} onPress={onClose} />
    </View>
  </ModalFrame>
);

/**
 * The card leaves 60 of the window's width free and stops growing at 300: a window of 320 gives
 * 260, one of 390 gives 300.
 */
const styles = makeStyles(({ width }) => ({
  card: {
    width: Math.min(width - 60, 300),
    alignItems: "center",
    gap: 12,
    padding: 20,
    borderRadius: 8,
    backgroundColor: "white",
  },
  success: { width: 64, height: 64 },
  title: { fontSize: 17, fontWeight: "bold", color: colours.green },
  text: { fontSize: 14, color: colours.ink },
  hint: { fontSize: 12, lineHeight: 18, color: colours.grey },
  button: { alignSelf: "stretch", marginTop: 4 },
}));
