/*
 * Draws one scene as a tile whose face runs it and whose switch enables or disables it. Both go
 * through the shared scene commands with the home as their executor, and the text that comes back
 * is shown in the owner's alert. The item itself carries the state: automaticState decides about
 * the switch and whether a tap may run, isControl about the loading veil. The tile also keeps its
 * root view, to hand it over on a long press.
 */
import { observer } from "mobx-react";
import { type ReactNode, useRef } from "react";
import { ActivityIndicator, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import type { SceneItem } from "../../base/SceneItem";
import livingRoom from "../../images/main_top_bg.png";
import switchOff from "../../images/switch_off.png";
import switchOn from "../../images/switch_on.png";
import { AutomationType } from "../automation/AutomationRecord";
import type { SceneHome } from "./SceneHome";
import { runScene, switchScene } from "./sceneCommands";

/** The tiles' root views by "section:row". */
type TileRefs = Record<string, View | null>;

interface Props {
  rowData: SceneItem;
  viewHomeCL: SceneHome;
  sectionID?: number | string;
  rowID?: number | string;
  /**
   * Gets the section and row as they were given to the tile, and under the key made of both the
   * view in refs, for instance to place a menu beside it.
   */
  onSceneLongPress?(
    item: SceneItem,
    sectionID: Props["sectionID"],
    rowID: Props["rowID"],
    refs: TileRefs,
  ): void;
  /** The owner. Its alert shows the tile's messages. */
  context?: { _sceneSwitchAlert?: CustomAlertView | null };
}

/** A scene to run, or an automation to enable, in a grid of two columns. */
export const SceneTileRow = observer(function SceneTileRow(props: Props) {
  const { rowData, viewHomeCL, sectionID, rowID, onSceneLongPress, context } = props;
  // One object for the life of the tile, changed in place without a redraw. Each tile has its own,
  // so it holds this tile's view and not its neighbours'.
  const _myRefs = useRef<TileRefs>({}).current;

  const showAlert = (title?: string, message?: string): void => {
    const buttons = [{ txt: "我知道了", txtStyle: { color: colours.ink } }];
    // Without a context, or before the owner's alert is mounted, the message is dropped silently.
    context?._sceneSwitchAlert?.show({ title: title ?? "", messText: message ?? "", buttons });
  };

  const tell = (outcome?: string): void => {
    // A command that returns no text has nothing to report, and no empty alert opens.
    if (outcome) showAlert("", outcome);
  };

  const onSceneItemClick = async (item: SceneItem): Promise<void> => {
    // The disabled state is checked first, so it is explained for every type. An enabled AUTOMATIC
    // item does nothing on a tap, since it has no run by hand; the other types run.
    if (item.automaticState === 0)
      showAlert("", "\n此场景目前处于禁用状态\n\n请点击小开关启用此场景后再次尝试");
    else if (item.automaticType !== AutomationType.AUTOMATIC) tell(await runScene(viewHomeCL, item));
  };

  const setLinkAgeState = async (item: SceneItem): Promise<void> => tell(await switchScene(viewHomeCL, item));

  // Given to the face and to the switch alike, because the switch lies over the face as its
  // sibling and a long press on it would not reach the face.
  const onLongPress = () => onSceneLongPress?.(rowData, sectionID, rowID, _myRefs);

  return (
    <View
      ref={view => {
        // The callback is new on each render, so React clears the old entry with null and then
        // fills in the current one. After unmounting, the entry remains as null.
        _myRefs[`${sectionID}:${rowID}`] = view;
      }}
      style={styles.card}
    >
      <Touch
        dim={0.8}
        style={styles.face}
        onPress={() => onSceneItemClick(rowData)}
        onLongPress={onLongPress}
      >
        {rederSceneRow(rowData)}
      </Touch>
      {rowData.automaticType !== AutomationType.MANUAL && (
        <Touch
          accessibilityRole="switch"
          accessibilityState={{ checked: rowData.automaticState === 1 }}
          accessibilityLabel={`${rowData.automaticName}的开关`}
          hitSlop={12}
          style={styles.switch}
          onPress={() => setLinkAgeState(rowData)}
          onLongPress={onLongPress}
        >
          <Image source={rowData.automaticState === 1 ? switchOn : switchOff} style={styles.switchPicture} />
        </Touch>
      )}
      {showLoadingView(rowData)}
    </View>
  );
});

/**
 * An icon that reads as zero or not as a number gets the living room picture. The name is narrowed
 * for types other than MANUAL, which have the switch beside it.
 */
function rederSceneRow({ icon, automaticName, automaticType }: SceneItem): ReactNode {
  return (
    <>
      <Image
        source={Number(icon) ? AIoTUtils.getDefaultPic(icon).image : livingRoom}
        style={styles.picture}
      />
      <View style={styles.nameRow}>
        <Text
          numberOfLines={1}
          style={[styles.name, automaticType !== AutomationType.MANUAL && styles.nameBesideSwitch]}
        >
          {automaticName}
        </Text>
      </View>
    </>
  );
}

/**
 * The veil covers the tile but takes no touches, so presses still reach what lies beneath.
 */
const showLoadingView = ({ isControl }: SceneItem): ReactNode =>
  isControl ? <ActivityIndicator color={colours.green} style={styles.loading} /> : null;

const styles = makeStyles(({ width: window }) => {
  // Two cards with side margins of 7.5 take up 30 beyond their widths, which leaves 15 of the 45
  // over. A window of 375 gives a width of 165 and a height of 102.3.
  const width = (window - 45) / 2;
  const height = 0.62 * width;
  const switchWidth = 0.18 * width;
  const switchHeight = 0.09 * width;
  const nameRowHeight = 0.3 * height;
  /** The name, the switch and what is between them stand in the middle. */
  const margin = (width - width / 2 - 10 - switchWidth) / 2;
  // At a width of 165 the switch is 29.7 wide and the margin (165 - 82.5 - 10 - 29.7) / 2 = 21.4.
  // Picture and name row take 0.7 and 0.3 of the height, so a change to one share needs the other
  // changed too.
  return {
    card: {
      width,
      height,
      marginHorizontal: 7.5,
      marginVertical: 10,
      borderRadius: 5,
      backgroundColor: "white",
      boxShadow: "0 2px 6px rgba(0,0,0,0.12)",
    },
    face: { flex: 1 },
    picture: { width, height: 0.7 * height, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
    nameRow: { height: nameRowHeight, justifyContent: "center" },
    name: { paddingHorizontal: 8, fontSize: 15, color: colours.ink, textAlign: "center" },
    nameBesideSwitch: { width: width / 2, marginLeft: margin, paddingHorizontal: 0, textAlign: "left" },
    switch: { position: "absolute", right: margin, bottom: (nameRowHeight - switchHeight) / 2 },
    switchPicture: { width: switchWidth, height: switchHeight },
    loading: {
      position: "absolute",
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      borderRadius: 5,
      backgroundColor: "rgba(255,255,255,0.7)",
      pointerEvents: "none",
    },
  };
});
