import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import { CameraXMManager } from "../../host/CameraXMManager";
import addedPicture from "../../newsmarthomealot/images/add_device_success.png";
import cameraIcon from "../../newsmarthomealot/images/icon_camera.png";
import type { AddedCamera } from "./XMSetPasswordPage";

/** The end of the adding: the new camera, and the way to its settings. */
export class XMAddCameraResultPage extends CommunityBasePage<AddedCamera, { deviceName?: string }> {
  override titleLabel = { title: "添加摄像机" };
  override rightButton1 = { title: "完成" };
  override state = { deviceName: this.params.name };

  // The host's tab bar stays as the screen before has left it.
  override componentDidMount(): void {}

  private readonly _modifyName = (deviceName: string): void => this.setState({ deviceName });

  private readonly _rightImageCilck = (): void => {
    const { sn, name, deviceNo } = this.params;
    const { _modifyName } = this;
    this.openFresh("XMModifyCameraInfo", { sn, deviceName: name, deviceNo, modifyName: _modifyName });
  };

  override _rightBtnPress1(): void {
    CameraXMManager.refreshCameraList();
    this.closeScreen(Number.POSITIVE_INFINITY);
    this._showTabbar();
  }

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page}>
        <View style={styles.result}>
          <Image source={addedPicture} />
          <Text style={styles.resultText}>成功添加1个设备</Text>
        </View>
        <View style={styles.row}>
          <Image source={cameraIcon} style={styles.icon} />
          <Text numberOfLines={1} style={styles.name}>
            {this.state.deviceName || "摄像机"}
          </Text>
          <Touch style={styles.button} onPress={this._rightImageCilck}>
            <Text style={styles.buttonText}>前往修改设备信息</Text>
          </Touch>
        </View>
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ width }) => {
  const fontSize = width < 321 ? 13 : 16;
  return {
    page: { flex: 1 },
    result: {
      alignItems: "center",
      gap: 15,
      marginBottom: 10,
      paddingVertical: 35,
      backgroundColor: "white",
    },
    resultText: { fontSize: 18, color: colours.ink },
    row: {
      height: 64,
      flexDirection: "row",
      alignItems: "center",
      gap: 10,
      paddingLeft: 15,
      backgroundColor: "white",
    },
    icon: { width: 40, height: 40 },
    name: { flex: 1, fontSize, color: colours.ink },
    button: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
    buttonText: { fontSize, color: colours.green },
  };
});
