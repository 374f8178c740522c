/*
 * Draws a button and the menu that it opens, with one entry for adding devices and one for rooms.
 * Whether the menu is open is kept in the house's store, while its place on the screen is state of
 * this component. A tap checks the resident's right, places the menu and then sets the store's
 * flag; that flag shows the frame and turns the icon. Each entry clears the flag before it opens
 * its screen.
 */
import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, type GestureResponderEvent, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import type { RouteName } from "../../../../common/Navigation";
import { Touch } from "../../../../common/Touch";
import addDevice from "../../../../newsmarthomealot/images/ScenceAddDevice.png";
import { device } from "../../../../phone/device";
import { isManager, refusals } from "../../../base/rights";
import type { GatewayHome } from "../stores/GatewayHome";
import { feebiSmartHomeStyle } from "./feebiSmartHomeStyle";

/** Below the finger that has opened the menu, in points. */
const BELOW = 26;
/**
 * The style and the limit in `open` both use this, so that the menu is as high as the limit
 * assumes.
 */
const MENU_HEIGHT = 90;

/** The button over the rooms, and its two ways on. It is turned while the menu is open. */
export const AddDeviceMenu = observer(function AddDeviceMenu({ home }: { home: GatewayHome }) {
  const { houseVm } = home;
  const { house, isShowAddDeviceView: isOpen } = houseVm.houseBean;
  // The ref keeps one value over all renders. A new one at each render would start from 0 again
  // and lose the turn.
  const rotateValue = useRef(new Animated.Value(0)).current;
  const [top, setTop] = useState(0);
  useEffect(() => {
    const turning = { toValue: isOpen ? 1 : 0, duration: 100, easing: Easing.out(Easing.linear) };
    Animated.timing(rotateValue, { ...turning, useNativeDriver: true }).start();
  }, [isOpen, rotateValue]);

  const open = (event?: GestureResponderEvent) => {
    if (!isManager(house)) {
      home.refuse(refusals.memberOnly);
      return;
    }
    // Keeps the whole menu on the screen with 10 points to spare. On a height of 800 the limit is
    // 700: a tap at 300 puts the menu at 326, and one at 690 puts it at 700 instead of 716.
    const lowest = device().height - MENU_HEIGHT - 10;
    setTop(Math.min(lowest, (event?.nativeEvent?.pageY ?? 0) + BELOW));
    houseVm.setaddDeviceDialogState(true);
  };
  const close = () => houseVm.setaddDeviceDialogState(false);
  // Makes the handler for an entry. The flag is in the store and outlasts a change of screen, so
  // the menu would still be open on the way back if it weren't closed here.
  const goTo = (page: RouteName) => () => {
    close();
    home.openScreen(page);
  };
  const rotate = rotateValue.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "45deg"] });
  return (
    <>
      <Touch accessibilityLabel="添加设备或房间" hitSlop={10} style={styles.button} onPress={open}>
        <Animated.Image source={addDevice} style={[styles.icon, { transform: [{ rotate }] }]} />
      </Touch>
      <ModalFrame visible={isOpen} onOutsideTap={close} onBackKey={close}>
        <View style={[styles.menu, { top }]}>
          <Touch style={styles.entry} onPress={goTo("FeebiDevicesAddPage")}>
            <Text style={feebiSmartHomeStyle.menuText}>添加设备</Text>
          </Touch>
          <View style={styles.line} />
          <Touch style={styles.entry} onPress={goTo("FeebiRoomManagePage")}>
            <Text style={feebiSmartHomeStyle.menuText}>添加房间</Text>
          </Touch>
        </View>
      </ModalFrame>
    </>
  );
});

const styles = StyleSheet.create({
  button: { position: "absolute", right: 17.5, top: 12.5 },
  icon: { width: 25, height: 25 },
  menu: {
    position: "absolute",
    right: 10,
    width: 120,
    height: MENU_HEIGHT,
    borderRadius: 6,
    backgroundColor: "white",
    boxShadow: "0 2px 10px rgba(0,0,0,0.2)",
  },
  entry: { flex: 1, justifyContent: "center", alignItems: "center" },
  line: { height: 0.5, marginHorizontal: 10, backgroundColor: colours.line },
});
