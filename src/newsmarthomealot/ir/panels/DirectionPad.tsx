import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { AIoTIRControlStyle as ir } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";
import pad from "../../images/irDirectionPad.png";
import downIcon from "../../images/robotDown.png";
import leftIcon from "../../images/robotLeft.png";
import rightIcon from "../../images/robotRight.png";
import upIcon from "../../images/robotUp.png";

interface Props {
  onPress(label: string): void;
}

/** Moves about in an appliance's menus. */
export function DirectionPad({ onPress }: Props) {
  const arrow = (label: string, icon: ImageSourcePropType) => (
    <Touch accessibilityLabel={label} style={ir.tvDirection} onPress={() => onPress(label)}>
      <Image source={icon} style={ir.tvDirectionImage} />
    </Touch>
  );
  return (
    <View style={ir.tvDirectionBg}>
      <Image source={pad} style={styles.ground} />
      {arrow("上", upIcon)}
      <View style={ir.tvLandscapeDirection}>
        {arrow("左", leftIcon)}
        <Touch style={ir.tvDirection} onPress={() => onPress("确定")}>
          <Text style={ir.tvDirectionText}>确定</Text>
        </Touch>
        {arrow("右", rightIcon)}
      </View>
      {arrow("下", downIcon)}
    </View>
  );
}

const styles = makeStyles(() => ({ ground: { position: "absolute", width: 160, height: 160 } }));
