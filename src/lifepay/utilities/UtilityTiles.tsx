/*
 * Draws a tile for each kind of utility bill and, on a tap, hands the payment over to the host.
 * The tile's `subBizType` is all that the host is told, and it is told only after the try has been
 * begun as an Alipay payment.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { beginTry } from "../../common/payment/paymentTries";
import { PayConstants } from "../../common/payment/payTypes";
import { Touch } from "../../common/Touch";
import { NetworkManager } from "../../host/NetworkManager";
import electricity from "../images/electricity.png";
import gas from "../images/gas.png";
import internet from "../images/internet.png";
import telephone from "../images/telephone.png";
import television from "../images/television.png";
import water from "../images/water.png";

/**
 * The title is also the React key, so it has to be unique. `subBizType` need not be: two tiles
 * send "COMMUN".
 */
const utilities = [
  { title: "水费", icon: water, subBizType: "WATER" },
  { title: "电费", icon: electricity, subBizType: "ELECTRIC" },
  { title: "燃气费", icon: gas, subBizType: "GAS" },
  { title: "有线电视", icon: television, subBizType: "CATV" },
  { title: "固话", icon: telephone, subBizType: "COMMUN" },
  { title: "宽带", icon: internet, subBizType: "COMMUN" },
];

/** Utility bills are Alipay's: a tile has the host open its payment of that kind, and hears nothing back. */
const open = async (subBizType: string): Promise<void> => {
  // Awaited first, so if it fails, the host is not asked to open anything.
  await beginTry([], { payType: PayConstants.PayTypeAliPay });
  NetworkManager.lifePayForAlpay(subBizType);
};

export const UtilityTiles = () => (
  <View style={styles.tiles}>
    {utilities.map(({ title, icon, subBizType }) => (
      <Touch key={title} style={styles.tile} onPress={() => open(subBizType)}>
        <Image source={icon} />
        <Text style={styles.title}>{title}</Text>
      </Touch>
    ))}
  </View>
);

/**
 * At a basis of 30% three tiles fit in a row and a fourth would need 120%, so six make two rows;
 * `flexGrow` shares out the remaining width.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", paddingVertical: 10, backgroundColor: "white" },
  tile: { flexGrow: 1, flexBasis: "30%", alignItems: "center", paddingVertical: 14 },
  title: { marginTop: 8, fontSize: 13, color: colours.ink },
});
