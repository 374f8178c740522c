/*
 * Draws the frame around the card, coupon and password sheets, with a header above whatever
 * children it gets. It keeps no state of its own: the holder sets `visible`, and every way out
 * just calls `close`.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { makeStyles } from "../../common/perDevice";
import { RowLine } from "../../common/rows/RowLine";
import { ScreenUtil } from "../../common/ScreenUtil";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import closeIcon from "../../images/ic_close.png";

interface Props {
  visible: boolean;
  title: string;
  /**
   * Called by a tap outside, the back key and the icon alike; the sheet stays until the holder
   * sets `visible` to false.
   */
  close(): void;
  children: ReactNode;
}

/** The frame of all sheets that a payment needs: at the bottom of the window, with a title and a way out. */
export function PaySheet({ visible, title, close, children }: Props) {
  return (
    <ModalFrame
      visible={visible}
      dim={colours.shade}
      animationType="fade"
      style={styles.layer}
      onOutsideTap={close}
      onBackKey={close}
    >
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>{title}</Text>
          <Touch accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={close}>
            <Image source={closeIcon} style={styles.closeIcon} />
          </Touch>
        </View>
        <RowLine />
        {children}
      </View>
    </ModalFrame>
  );
}

/**
 * The bottom padding depends on the device, so the styles come from a function. `close` is placed
 * absolutely and takes no room, which keeps the title centred.
 */
const styles = makeStyles(() => ({
  layer: { justifyContent: "flex-end" },
  sheet: { alignSelf: "stretch", paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
  header: { height: 50, justifyContent: "center", alignItems: "center" },
  title: { fontSize: 16, color: THEME.colorStyle.textColor },
  close: { position: "absolute", right: 15 },
  closeIcon: { width: 16, height: 16 },
}));
