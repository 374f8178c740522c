/*
 * Shows three fixed steps in a scrolling page, the first two each followed by a picture. It loads
 * nothing and reads no parameters; only the size of the pictures is worked out, from the width of
 * the device.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import download from "../../images/accountDownload.png";
import register from "../../images/accountRegister.png";

/** Tells how a person who is to be invited finds their account. */
export class CheckAccountHelpPage extends AIoTBasePage {
  override titleLabel = { title: "如何查看TA的帐号?" };

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.step}>1. 让您的家人/朋友到应用商店下载[Tessel社区App]</Text>
        <Image source={download} style={styles.download} />
        <Text style={styles.step}>2. 打开APP后,注册登录Tessel社区帐号</Text>
        <Image source={register} style={styles.register} />
        <Text style={styles.step}>3. 让TA把TA的Tessel社区帐号(手机号)告诉你,返回 上一层搜索此帐号即可</Text>
      </ScrollView>
    );
  }
}

/**
 * The 30 is the padding of 15 on both sides and has to change with it. On a width of 390,
 * `content` is 360 and the pictures are 388.8 and 460.8 high; a picture of another shape needs
 * another factor.
 */
const styles = makeStyles(({ width }) => {
  const content = width - 30;
  return {
    page: { flex: 1, backgroundColor: "white" },
    content: { padding: 15 },
    step: { marginVertical: 10, fontSize: 15, lineHeight: 22, color: colours.ink },
    download: { width: content, height: 1.08 * content },
    register: { width: content, height: 1.28 * content },
  };
});
