/*
 * Shows one line of advice below the navigation bar and removes it when three seconds are over.
 * Being shown is the component's own state and never turns true again, so only a new mount brings
 * the line back.
 */
import { useState } from "react";
import { Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { useLife } from "../../../common/useLife";

/** Tells for a moment how keys are learned. */
export function StudyHint() {
  const [isShown, setShown] = useState(true);
  useLife(life => life.after(3000, () => setShown(false)));
  return isShown && <Text style={styles.hint}>请点击按键进入学码状态</Text>;
}

const styles = makeStyles(() => ({
  hint: {
    position: "absolute",
    top: THEME.space.navBarHeight,
    width: "100%",
    height: 30,
    lineHeight: 30,
    textAlign: "center",
    color: colours.grey,
    backgroundColor: "white",
  },
}));
