import { Image, type ImageSourcePropType, View } from "react-native";
import { colours } from "../common/colours";
import { makeStyles } from "../common/perDevice";
import gateway from "../newsmarthomealot/images/ic_manage_gateway.png";

/** The picture at the head of the management screens. Most kinds of devices share one. */
export const RoundPicture = ({ picture = gateway }: { picture?: ImageSourcePropType }) => (
  <View style={styles.frame}>
    <Image source={picture} style={styles.picture} />
  </View>
);

const styles = makeStyles(() => ({
  frame: {
    width: 75,
    height: 75,
    marginVertical: 30,
    alignSelf: "center",
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderRadius: 37.5,
    borderColor: colours.greySoft,
  },
  picture: { width: 48, height: 48 },
}));
