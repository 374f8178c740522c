/*
 * Shows a page that scrolls from a pager of pictures through price, features and product pictures
 * to the brand sections, above a buy bar that stays in place. Its content is constant: the lists
 * at the top and `brandSections` are mapped to views, and nothing is loaded here. A swipe reports
 * its page from `Pager` to `PageControl` through a ref. Taps are counted with `AIoTManager`, and a
 * section's link then also opens `HouseholdList` at the tab that the section names.
 */
import { createRef, type ReactNode } from "react";
import { Image, ImageBackground, ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import { Pager } from "../../../../common/tabs/Pager";
import { AIoTManager } from "../../../../host/AIoTManager";
import product1 from "../../../images/shop_iamge_1.png";
import product2 from "../../../images/shop_iamge_2.png";
import product3 from "../../../images/shop_iamge_3.png";
import product4 from "../../../images/shop_iamge_4.png";
import product5 from "../../../images/shop_iamge_5.png";
import slideA from "../../../images/shop_iamge_a.png";
import slideB from "../../../images/shop_iamge_b.png";
import slideC from "../../../images/shop_iamge_c.png";
import slideD from "../../../images/shop_iamge_d.png";
import learning from "../../../images/shop_iamge_dev6.png";
import viewers from "../../../images/shopViewers.png";
import { BrandSection, brandSections } from "./BrandSection";
import { PageControl } from "./PageControl";
import { WidePicture } from "./WidePicture";

/**
 * Gives the pager its pages and, by its length of 4, `PageControl` its dots, so a picture added
 * here needs no other change.
 */
const slides = [slideA, slideB, slideC, slideD];
/**
 * Drawn in this order under the description, each across the whole window because `WidePicture`
 * gets no width.
 */
const products = [product1, product2, product3, product4, product5];

/**
 * Each text is also the React key of its label, so no text may stand here twice.
 */
const features = [
  "Wi-Fi",
  "万能遥控器",
  "远程控制",
  "定时控制",
  "场景控制",
  "8000+码库",
  "自定义学习",
  "语音控制",
  "Tessel社区App控制",
];

/** The product page of the infrared blaster, which can't be bought yet. */
export class AIoTShopDetail extends AIoTBasePage {
  override titleLabel = { title: "Tessel社区万能红外遥控器" };
  /**
   * `PageControl` keeps the current page in its own state, so a swipe redraws the dots and not
   * this whole page.
   */
  private readonly dots = createRef<PageControl>();

  /**
   * The section carries all that differs between the links: the IPTV one counts "4" and opens tab
   * 3, the fourth label in `HouseholdList`. As an arrow function it keeps `this` when it is handed
   * on as `onOpen`.
   */
  private readonly openBrands = ({ event, tab }: (typeof brandSections)[number]): void => {
    AIoTManager.setMobclickEvent("CheckMyDeviceBrandSeeWeatherSupportOrNot", event);
    // `tab` has to be a place in the `tabs` of `HouseholdList`, which reads it as `index` when it
    // is created.
    this.openScreen("HouseholdList", { index: tab });
  };

  /**
   * Counts the tap and does nothing else: no screen opens and the bar stays as it is.
   */
  private readonly askToBuy = (): void =>
    AIoTManager.setMobclickEvent("ClickOnBuyBtInWiFiInfraredTreasureProductsDetailsPage", "");

  /**
   * The buy bar comes after the `ScrollView` and not inside it, so it stays in view while the
   * content scrolls in the height that is left.
   */
  override renderView(): ReactNode {
    return (
      <>
        <ScrollView style={styles.page}>
          <View>
            <Pager
              pages={slides.map((slide, place) => <Image key={place} source={slide} style={styles.slide} />)}
              onRest={page => this.dots.current?.setCurrentPage(page)}
            />
            <PageControl ref={this.dots} numberOfPages={slides.length} style={styles.dots} />
          </View>
          <View style={styles.about}>
            <Text style={styles.currency}>
              ¥<Text style={styles.price}>即将公布</Text>
            </Text>
            <Text style={styles.name}>Tessel社区万能遥控器（官方旗舰店）</Text>
            <View style={styles.features}>
              {features.map(feature => (
                <Text key={feature} style={styles.feature}>
                  {feature}
                </Text>
              ))}
            </View>
            <View style={styles.viewers}>
              <Image source={viewers} style={styles.heads} />
              <Text style={styles.seen}>3.4w人看过</Text>
            </View>
          </View>
          {products.map((product, place) => (
            <WidePicture key={place} source={product} />
          ))}
          <Text style={styles.heading}>Corvane万能遥控器支持控制的家电品牌</Text>
          {brandSections.map(section => (
            <BrandSection key={section.tab} section={section} onOpen={this.openBrands} />
          ))}
          <ImageBackground source={learning} style={styles.learning}>
            <Text style={styles.learningTitle}>自学习模式（功能已上线）</Text>
            <Text style={styles.learningText}>
              {
                "开启自学习模式后，可自动复制原遥控器的控制信号\n下次可直接控制相同的设备，此功能使得万能控制器可以控制任意产品"
              }
            </Text>
          </ImageBackground>
        </ScrollView>
        <Touch dim={1} style={styles.buy} onPress={this.askToBuy}>
          <Text style={styles.buyText}>即将上线</Text>
        </Touch>
      </>
    );
  }
}

/**
 * Heights follow the window's width so that pictures keep their proportions: at 375 a slide is 375
 * * 632 / 750 = 316 high, and the learning picture 240. The buy bar adds the safe height to both
 * its height and its bottom padding, so with 34 it is 83 high and its text still sits in the
 * middle of the upper 49.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  slide: { width, height: (width * 632) / 750 },
  dots: { position: "absolute", left: 0, right: 0, bottom: 10 },
  about: { padding: 15, gap: 10 },
  currency: { fontSize: 14, color: colours.red },
  price: { fontSize: 22 },
  name: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  features: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  feature: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: "hidden",
    fontSize: 11,
    color: colours.greenDeep,
    backgroundColor: colours.greenMist,
  },
  viewers: { flexDirection: "row", alignItems: "center", gap: 6 },
  heads: { width: 52, height: 20 },
  seen: { fontSize: 12, color: colours.grey },
  heading: { marginHorizontal: 15, marginVertical: 20, fontSize: 16, fontWeight: "bold", color: colours.ink },
  learning: { width, height: (width * 240) / 375, paddingHorizontal: 15, paddingTop: 20 },
  learningTitle: { fontSize: 16, fontWeight: "bold", color: colours.ink, textAlign: "center" },
  learningText: { marginTop: 8, fontSize: 12, lineHeight: 18, color: colours.greyDeep, textAlign: "center" },
  buy: {
    height: 49 + ScreenUtil.getTabbarSafeHeight(),
    paddingBottom: ScreenUtil.getTabbarSafeHeight(),
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: colours.greySoft,
  },
  buyText: { fontSize: 16, color: "white" },
}));
