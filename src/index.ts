import "react-native-gesture-handler";
import { AppRegistry, LogBox } from "react-native";
import { AppRoot } from "./shell/AppRoot";
import { EpidemicRegisterRoot } from "./shell/EpidemicRegisterRoot";

// Parameters carry stores and callbacks on purpose; the navigation's state is never stored.
LogBox.ignoreLogs(["Non-serializable values were found in the navigation state"]);

AppRegistry.registerComponent("releaseStrip", () => AppRoot);
AppRegistry.registerComponent("EpidemicRegister", () => EpidemicRegisterRoot);
