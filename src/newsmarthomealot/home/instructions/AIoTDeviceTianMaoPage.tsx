/*
 * Shows a fixed, scrollable guide of four steps and a closing tip, with pictures between them. The
 * base page gets its title from titleLabel and its content from renderView; nothing here reads
 * parameters or keeps state. The pictures are sized from the device's width, so they fill the
 * column between the side paddings.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import bindPicture from "../../images/speakerBind.png";
import headerPicture from "../../images/speakerHeader.png";
import refreshPicture from "../../images/speakerRefresh.png";
import skillPicture from "../../images/speakerSkill.png";

/** How the smart speaker, which its own app sets up, comes to know the home's devices. */
export class AIoTDeviceTianMaoPage extends AIoTBasePage {
  override titleLabel = { title: "添加天猫精灵智能音响" };

  override renderView(): ReactNode {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={headerPicture} style={styles.header} />
        <Text style={[styles.step, { marginTop: 22 }]}>
          步骤一：
          先到AppStore或应用宝下载最新版本的天猫精灵App，注册并登录。按界面提示添加上您的天猫精灵智能音箱
        </Text>
        <Text style={styles.step}>步骤二： 在天猫精灵App的技能板块中搜索「Corvane智能家居」技能，如下图</Text>
        <Image source={skillPicture} style={styles.picture} />
        <Text style={styles.step}>
          步骤三：
          点开「Corvane智能家居」技能，点击绑定账号，在里面输入您的「Tessel社区」账号，即可完成绑定，如下图
        </Text>
        <Image source={bindPicture} style={styles.picture} />
        <Text style={styles.step}>
          步骤四：账号绑定成功后，「Tessel社区」中添加的设备将会出现于「Tessel社区」技能设备列表中，点击进入每个设备的详情页面，了解语音控制方法。
        </Text>
        <Text style={styles.tip}>
          温馨提示：若账号关联后，在Tessel社区App添加了新的设备，需要在天猫精灵App中进行如下刷新操作：
        </Text>
        <Image source={refreshPicture} style={styles.refreshPicture} />
        <Text style={styles.tip}>选择任意房间后，点击左上角返回，即可刷新设备列表</Text>
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ width }) => {
  // The 30 is the page's side padding of 15, taken twice; change both together or the pictures no
  // longer fit the column. Each height is a fixed share of this width: on a screen 375 wide, inner
  // is 345, so the step pictures are 345 by 290 and the refresh picture is 345 by 190.
  const inner = width - 30;
  return {
    page: { paddingHorizontal: 15, paddingBottom: 15 },
    header: { width: inner, height: inner / 2 },
    step: { marginTop: 25, fontSize: 16, lineHeight: 23, color: "black" },
    picture: { width: inner, height: (290 / 345) * inner, marginTop: 10 },
    refreshPicture: { width: inner, height: (190 / 345) * inner, marginTop: 10 },
    tip: { marginTop: 15, fontSize: 14, lineHeight: 20, color: colours.greyDeep },
  };
});
