import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, BackHandler, Easing, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Shield } from "../../../common/layers/Shield";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { device } from "../../../phone/device";
import down from "../../images/sheetDown.png";

interface Props {
  visible: boolean;
  title: string;
  hint: string;
  /** The arrow at the top right, and the Android back key. */
  onClose(): void;
  /** A column that scrolls on its own where it needs to. */
  children: ReactNode;
}

const SLIDE = 300;

/**
 * A white sheet as large as the window that slides over its screen and away again. Screens that are opened from it
 * cover it, and it still stands when they close. It lies beside the screen's title bar, not below it.
 */
export function SlideUpSheet({ visible, title, hint, onClose, children }: Props) {
  const [place] = useState(() => new Animated.Value(1));
  const [isDrawn, setDrawn] = useState(visible);
  const wasVisible = useRef(false);
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (visible === wasVisible.current) return;
    wasVisible.current = visible;
    const toValue = visible ? 0 : 1;
    Animated.timing(place, {
      toValue,
      duration: SLIDE,
      easing: Easing.in(Easing.ease),
      useNativeDriver: true,
    }).start();
    if (visible) return;
    const timer = setTimeout(() => setDrawn(false), SLIDE);
    return () => clearTimeout(timer);
  }, [visible, place]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!visible || device().os !== "android") return;
    const backKey = BackHandler.addEventListener("hardwareBackPress", () => {
      close();
      return true;
    });
    return () => backKey.remove();
  }, [visible]);

  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!visible) return;
    // An iPhone's swipe back would take the screen beneath along, with all that isn't saved.
    navigation?.setOptions({ gestureEnabled: false });
    return () => navigation?.setOptions({ gestureEnabled: undefined });
  }, [visible, navigation]);

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [0, device().height] });
  return (
    <>
      {isDrawn && (
        <Animated.View
          // On its way out it is gone already for those who can't see it.
          accessibilityViewIsModal={visible}
          aria-hidden={!visible}
          style={[styles.sheet, { transform: [{ translateY }] }]}
        >
          <Touch accessibilityLabel="完成" hitSlop={8} style={styles.close} onPress={onClose}>
            <Image source={down} style={styles.arrow} />
          </Touch>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.hint}>{hint}</Text>
          <View style={styles.content}>{children}</View>
        </Animated.View>
      )}
      {/* The screen's own buttons lie where the sheet's were a moment ago. */}
      <Shield key={String(visible)} />
    </>
  );
}

const styles = makeStyles(() => ({
  sheet: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    paddingTop: ScreenUtil.getAiotStatusBarOffset(),
    backgroundColor: "white",
  },
  close: { alignSelf: "flex-end", padding: 15 },
  arrow: { width: 30, height: 30 },
  title: { fontSize: 22, fontWeight: "bold", color: colours.ink, textAlign: "center" },
  hint: { marginTop: 10, marginHorizontal: 20, fontSize: 14, color: colours.grey, textAlign: "center" },
  content: { flex: 1, marginTop: 25 },
}));
