import { Animated as BrowserAnimated } from "react-native-web";

const inScript = <Config extends object>(config: Config) => ({ ...config, useNativeDriver: false });

/** A browser has no native animations; asked for one, its build of React Native complains each time it starts. */
export const Animated: typeof BrowserAnimated = {
  ...BrowserAnimated,
  timing: (value, config) => BrowserAnimated.timing(value, inScript(config)),
  spring: (value, config) => BrowserAnimated.spring(value, inScript(config)),
  decay: (value, config) => BrowserAnimated.decay(value, inScript(config)),
};
