/*
 * Lists the kinds of appliance that the product page presents, and draws one of them as a title, a
 * link and a picture. A tap on the link hands the whole section back through `onOpen`, so that the
 * parent can count `event` and open `tab` without looking anything up.
 */
import { type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { device } from "../../../../phone/device";
import airConditioners from "../../../images/shop_iamge_dev1.png";
import televisions from "../../../images/shop_iamge_dev2.png";
import iptv from "../../../images/shop_iamge_dev3.png";
import setTopBoxes from "../../../images/shop_iamge_dev4.png";
import fans from "../../../images/shop_iamge_dev5.png";
import { WidePicture } from "./WidePicture";

interface Section {
  title: string;
  link: string;
  /** The place of its tab in `HouseholdList`. */
  tab: number;
  /** What a tap on the link counts as. */
  event: string;
  picture: ImageSourcePropType;
}

/**
 * The order is that of the product page and not of the tabs: IPTV comes before the set-top boxes
 * here, yet has tab 3 while they have tab 2. A new order of tabs in `HouseholdList` needs new
 * `tab` numbers here.
 */
export const brandSections: readonly Section[] = [
  {
    title: "空调（功能已上线）",
    link: "点击查看支持的所有空调品牌>",
    tab: 0,
    event: "2",
    picture: airConditioners,
  },
  {
    title: "电视（功能已上线）",
    link: "点击查看支持的电视品牌>",
    tab: 1,
    event: "3",
    picture: televisions,
  },
  {
    title: "IPTV（功能已上线）",
    link: "点击查看支持的IPTV品牌>",
    tab: 3,
    event: "4",
    picture: iptv,
  },
  {
    title: "机顶盒（功能已上线）",
    link: "点击查看支持的机顶盒品牌>",
    tab: 2,
    event: "5",
    picture: setTopBoxes,
  },
  {
    title: "风扇（功能已上线）",
    link: "点击查看支持的风扇品牌>",
    tab: 4,
    event: "6",
    picture: fans,
  },
];

interface Props {
  section: Section;
  onOpen(section: Section): void;
}

/** Some brands of one kind of appliance, and the way to all of them. */
export const BrandSection = ({ section, onOpen }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text style={styles.title}>{section.title}</Text>
      <Touch hitSlop={10} accessibilityRole="link" onPress={() => onOpen(section)}>
        <Text style={styles.link}>{section.link}</Text>
      </Touch>
    </View>
    <WidePicture source={section.picture} width={device().width - 2 * MARGIN} />
  </View>
);

/**
 * Taken off the window's width twice for the picture, so at 375 it is 345 wide and ends flush with
 * the title and link above.
 */
const MARGIN = 15;

const styles = makeStyles(() => ({
  section: { marginHorizontal: MARGIN, marginBottom: 20 },
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignItems: "center",
    rowGap: 4,
    marginBottom: 10,
  },
  title: { fontSize: 14, color: colours.ink },
  link: { fontSize: 12, color: colours.green },
}));
