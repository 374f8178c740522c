/*
 * Shows a curtain's position by laying the picture of the closed window over that of the open one
 * and changing its opacity. Presses go out through `onPress` as commands, and the view sends
 * nothing itself. What comes back arrives by two ways: `isControl` is observable and renders the
 * buttons anew, while `transparency` is an animated value that moves the picture without a render.
 */
import { observer } from "mobx-react";
import { Animated, Image, View } from "react-native";
import { makeStyles } from "../../common/perDevice";
import closeIcon from "../../newsmarthomealot/images/curtainClose.png";
import openIcon from "../../newsmarthomealot/images/curtainOpen.png";
import stopIcon from "../../newsmarthomealot/images/curtainStop.png";
import windowClosed from "../../newsmarthomealot/images/curtainWindowClosed.png";
import windowOpen from "../../newsmarthomealot/images/curtainWindowOpen.png";
import { CurtainButton } from "./CurtainButton";
import { Curtain, type CurtainCommand, type CurtainControls } from "./CurtainControls";

/**
 * In the order on the screen, not that of the commands' numbers. Each command occurs once, so it
 * can serve as the key.
 */
const buttons = [
  { label: "打开", icon: openIcon, command: Curtain.OPEN },
  { label: "停止", icon: stopIcon, command: Curtain.STOP },
  { label: "关闭", icon: closeIcon, command: Curtain.CLOSE },
];

interface Props {
  /**
   * Just the two members that are read here, so the view can't send a command past `onPress`.
   */
  curtain: Pick<CurtainControls, "transparency" | "isControl">;
  onPress(command: CurtainCommand): void;
}

/** A window with its curtain, and what moves it. */
export const CurtainView = observer(function CurtainView({ curtain, onPress }: Props) {
  // `isControl` has to be read while this renders, or the observer wouldn't notice its changes.
  // All three buttons wait together, "停止" included, as one command is out at a time.
  return (
    <View style={styles.view}>
      <View style={styles.window}>
        <Image source={windowOpen} style={styles.picture} />
        <Animated.Image source={windowClosed} style={[styles.picture, { opacity: curtain.transparency }]} />
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ label, icon, command }) => (
          <CurtainButton
            key={command}
            label={label}
            icon={icon}
            waiting={curtain.isControl}
            onPress={() => onPress(command)}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * Both pictures are absolute and equally large, so they cover each other exactly. With a width of
 * 360 the row is 280.8 wide; three buttons of 70 leave two gaps of 35.4.
 */
const styles = makeStyles(({ width }) => ({
  view: { flex: 1, alignItems: "center" },
  window: { width: 210, height: 210, marginTop: 34 },
  picture: { position: "absolute", width: 210, height: 210 },
  buttons: { width: 0.78 * width, marginTop: 70, flexDirection: "row", justifyContent: "space-between" },
}));
