/*
 * Takes a home's name from a text field and hands it to the controller. The raw text is the state,
 * and the trimmed name derived from it on each render decides both the button's colour and what
 * `next` does. The button and the keyboard's submit key share `next`, so the same rules hold for
 * both.
 */
import { useState } from "react";
import { Image, ScrollView, Text, TextInput, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { SmartCommonStyle } from "../../../common/styles/SmartCommonStyle";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import { AIoTManager } from "../../../host/AIoTManager";
import { toast } from "../../base/toasts";
import createHomeBg from "../../images/createHomeBg.png";
import type { HomeController } from "../HomeController";
import { startViewSize } from "./startViewSize";

/**
 * Compared with the trimmed string's `length`, which counts UTF-16 units: ten common Chinese
 * characters pass, while many emoji count as two or more.
 */
const LONGEST_NAME = 10;

/** Asks a resident without a certified house for the name of their new home. */
export function AIoTCreateHomeView({ viewHomeCL }: { viewHomeCL: HomeController }) {
  const [typed, setTyped] = useState("");
  const name = typed.trim();
  useLife(() => AIoTManager.showTabbar());

  // A blank name does nothing and one of 11 units gets the toast; in both cases the text stays in
  // the field. Just a name of 1 to 10 units goes on, so " 半山小屋 " arrives as four characters.
  const next = () => {
    AIoTManager.setMobclickEvent("NextStepOfInputingNewFamilyGroupName", "");
    if (name.length > LONGEST_NAME) toast("家庭组名字长度不超过10个字符");
    else if (name) viewHomeCL.doNext(name);
  };

  const shared = SmartCommonStyle;
  return (
    <View style={styles.view}>
      <Image source={createHomeBg} style={styles.ground} resizeMode="cover" />
      <ScrollView bounces={false} automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={shared.commonHomeNoIdentifyRoot}>
          <Text style={shared.commonHomeNoIdentifyTextOne}>现在</Text>
          <Text style={shared.commonHomeNoIdentifyTextTwo}>先为您的智能新家取个优雅的名字吧</Text>
          <TextInput
            style={shared.commonHomeNoIdentifyInputText}
            value={typed}
            placeholder="请填写你喜欢的家名"
            placeholderTextColor={colours.grey}
            underlineColorAndroid="transparent"
            returnKeyType="next"
            onFocus={() => AIoTManager.setMobclickEvent("InputingNewFamilyGroupName", "")}
            onChangeText={setTyped}
            onSubmitEditing={next}
          />
          <Touch
            style={[
              shared.commonHomeNoIdentifyTouch,
              { backgroundColor: name ? colours.green : colours.line },
            ]}
            onPress={next}
          >
            <Text style={shared.commonHomeNoIdentifyTouchText}>下一步</Text>
          </Touch>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The picture is taken out of the layout and given the view's own size, so the scroll view that
 * follows it lies on top instead of below.
 */
const styles = makeStyles(() => ({
  view: startViewSize(),
  ground: { position: "absolute", ...startViewSize() },
}));
