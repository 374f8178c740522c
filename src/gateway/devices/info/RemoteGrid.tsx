/*
 * Lays out a repeater's remotes as buttons that wrap over several lines, with a button for a new
 * one at the end. What shows follows two values of the view model: a waiting sign while there is
 * neither a list nor a failure, a retry line after a failure, and the buttons once a list exists.
 * Presses pass through one check of the repeater's reach before they get to the page's callbacks.
 */
import { observer } from "mobx-react";
import { ImageBackground, type ImageSourcePropType, Text, View } from "react-native";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import { toast } from "../../../common/indicator";
import { makeStyles } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { RetryLine } from "../../../common/views/RetryLine";
import { WaitingView } from "../../../common/views/WaitingView";
import { NetworkManager } from "../../../host/NetworkManager";
import { device as phone } from "../../../phone/device";
import { isOffline } from "../../base/devices/deviceState";
import { toNumber } from "../../base/devices/kinds";
import { DeviceType } from "../../base/FeebiConstants";
import type { FeebiDevice } from "../../base/records";
import type { FeebiIrRemote } from "../../ir/remotes/FeebiIrRemote";
import type { FeebiDeviceManageVm } from "../FeebiDeviceManageVm";
import caption from "../images/bg_remote_controller.png";
import airConditioner from "../images/list_aricondition_selected.png";
import ownKeys from "../images/list_selfedit_selected.png";
import settopBox from "../images/list_topbox_selected.png";
import television from "../images/list_tv_selected.png";

/**
 * Keyed by number, so a type has to pass through toNumber first. A type that isn't listed gives
 * undefined, and its button gets no picture.
 */
const icons: Record<number, ImageSourcePropType> = {
  [DeviceType.IR_TV]: television,
  [DeviceType.IR_STB]: settopBox,
  [DeviceType.IR_AIR]: airConditioner,
  [DeviceType.IR_CUSTOM]: ownKeys,
};

interface Props {
  repeater: FeebiDevice;
  vm: FeebiDeviceManageVm;
  onAdd(): void;
  onOpen(remote: FeebiIrRemote): void;
  onRetry(): unknown;
}

/** The remotes that an infrared repeater sends for, and the way to add one. */
export const RemoteGrid = observer(function RemoteGrid({ repeater, vm, onAdd, onOpen, onRetry }: Props) {
  // An undefined list means not loaded yet, an empty one that the repeater has no remotes; the
  // latter still brings the button for a new one.
  const { remoteControllersData: remotes, haveRemotesFailed } = vm;
  // Reach is looked up at the press, not while drawing, so a repeater that has dropped out since
  // then is noticed.
  const ifThere = (step: () => void) => () => {
    if (isOffline(repeater)) toast(NetworkManager, "设备已离线");
    else step();
  };
  return (
    <>
      <ImageBackground source={caption} style={styles.caption}>
        <Text style={styles.title}>遥控器</Text>
      </ImageBackground>
      {haveRemotesFailed && <RetryLine text="遥控器加载失败" onRetry={onRetry} />}
      {!remotes && !haveRemotesFailed && <WaitingView />}
      <View style={styles.grid}>
        {remotes?.map(remote => (
          <Remote
            key={`${remote.deviceType} ${remote.id}`}
            remote={remote}
            onPress={ifThere(() => onOpen(remote))}
          />
        ))}
        {remotes && (
          <GeneralButton
            text="新增＋"
            textColor="rgb(204,204,204)"
            bgColor="rgb(240,240,240)"
            btnStyle={[styles.button, styles.add, { width: widthFor("") }]}
            onClick={ifThere(onAdd)}
          />
        )}
      </View>
    </>
  );
});

/**
 * An observer of its own reads the name, so a renamed remote gets its new text and width without
 * the grid having to read either.
 */
const Remote = observer(function Remote({ remote, onPress }: { remote: FeebiIrRemote; onPress(): void }) {
  const { deviceName, deviceType } = remote;
  return (
    <GeneralButton
      text={deviceName}
      textColor="white"
      highlightTextColor="white"
      bgColor={THEME.colorStyle.focusTextColor}
      leftImg={icons[toNumber(deviceType)]}
      imgStyle={styles.icon}
      textMarginLeft={-5}
      btnStyle={[styles.button, { width: widthFor(deviceName) }]}
      onClick={onPress}
    />
  );
});

/** Three short names share a line. Each further character needs more room, and the longer the name the less. */
function widthFor(name: string): number {
  const { width } = phone();
  const third = (width - 2 * THEME.space.pagePadding) / 3;
  // Counted beyond three characters: four give 1 × (28 - 1.5) = 26.5 more, five give 2 × (28 - 3)
  // = 50. The empty name of the add button gives -3 and so the plain width.
  const more = name.length - 3;
  if (more < 0) return third - 20;
  // On a screen narrower than 360, names of three or more characters get another 30, as a third of
  // the line is small there.
  return third - 20 + more * (28 - 1.5 * more) + (width < 360 ? 30 : 0);
}

/** Between the buttons of a line. */
const GAP = 10;

/**
 * Each button has half a gap on either side, so the grid's padding is half a gap less and the
 * outer buttons line up with the page's padding.
 */
const styles = makeStyles(() => ({
  caption: {
    width: 200,
    height: 30,
    marginTop: 25,
    marginBottom: 10,
    alignSelf: "center",
    justifyContent: "center",
    alignItems: "center",
  },
  title: { fontSize: THEME.fontSizeStyle.large, color: THEME.colorStyle.focusTextColor },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: THEME.space.pagePadding - GAP / 2,
    paddingBottom: 20,
  },
  button: { height: 30, marginHorizontal: GAP / 2, marginVertical: 8, borderRadius: 3 },
  add: { borderWidth: 0.5, borderColor: colours.greySoft },
  icon: { width: 35, height: 35, marginLeft: -5 },
}));
