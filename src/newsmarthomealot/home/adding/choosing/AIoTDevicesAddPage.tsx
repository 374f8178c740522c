/*
 * Shows the catalogue as a column of categories beside a grid of kinds, or a search view in place
 * of both. `CatalogueStore` decides which of the two is drawn, and both hand the chosen kind to
 * the same `choose`. From there `screenFor` picks the next screen by device type and protocol. The
 * scan button skips the choice and goes to pairing directly.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { RouteName } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { mayUse, scanner } from "../../../../common/permissions";
import { Touch } from "../../../../common/Touch";
import { AIoTManager } from "../../../../host/AIoTManager";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import scanIcon from "../../../images/ic_scan.png";
import magnifier from "../../../images/ic_search_gray.png";
import type { DeviceCatalogueEntry } from "../deviceCatalogue";
import { CatalogueStore, categories } from "./CatalogueStore";
import { CELL, DeviceKindCell } from "./DeviceKindCell";
import { DeviceSearchView } from "./DeviceSearchView";
import { PromotionHeader } from "./PromotionHeader";

/** The catalogue of devices that can be added, by category or by name. */
export class AIoTDevicesAddPage extends AIoTBasePage {
  /**
   * Belongs to this screen instance, so a newly opened catalogue starts at the first category with
   * the search closed.
   */
  readonly vm = new CatalogueStore();

  override rightButton1 = { image: scanIcon, label: "扫一扫" };
  override bottomLine = { hidden: true };

  override componentDidMount(): void {
    super.componentDidMount();
    // The answer arrives through a callback and decides which of two usage events is reported.
    AIoTManager.isInstallTB("", installed =>
      AIoTManager.setMobclickEvent(installed ? "UsersWithTAOBAOApp" : "UsersWithoutTAOBAOApp", ""),
    );
  }

  /** The back key leaves the search first. */
  override _handleBackPress(): void {
    if (this.vm.isSearching) this.vm.closeSearch();
    else super._handleBackPress();
  }

  /** Scans a gateway's code without choosing a kind first. */
  override async _rightBtnPress1(): Promise<void> {
    // Waits for the permission answer and opens the scanner only when it is granted; otherwise
    // nothing more happens here.
    if (await this.life.until(mayUse(scanner(AIoTManager))))
      this.openScreen("AIoTDevicesAddDetailPage", { pageState: "3", pageType: 0 });
  }

  private readonly openProduct = (): void => {
    AIoTManager.setMobclickEvent("ClickOnVideoWhickIsIntroducingTheSmartHomeScene", "");
    this.openScreen("AIoTShopDetail");
  };

  /**
   * An arrow field keeps `this` when handed to the cells and the search view, and stays the same
   * function between renders.
   */
  private readonly choose = (kind: DeviceCatalogueEntry): void => {
    // Kinds not yet on the market stop here, so `screenFor` only sees those that can be added.
    if (!kind.market) {
      this.showToast("即将推出");
      return;
    }
    const { route, ...added } = screenFor(kind);
    // `added` is spread last so that it can replace the defaults. For the wired door bell the
    // title becomes 可视门铃 in place of the kind's full name.
    this.openScreen(route, {
      pageType: kind.deviceType,
      pageDevice: kind,
      pageTitle: kind.deviceName,
      ...added,
    });
  };

  /**
   * `openSearch` is passed without its object, which works only as long as the store binds its
   * methods.
   */
  override navTitleView(): ReactNode {
    return (
      <Touch style={styles.search} onPress={this.vm.openSearch}>
        <Image source={magnifier} />
        <Text style={styles.searchText}>搜索电器 品牌</Text>
      </Touch>
    );
  }

  /**
   * The search view draws its own bar, including the room for the status bar, so the usual one has
   * to go.
   */
  override navigationView(): ReactNode {
    return this.vm.isSearching ? null : super.navigationView();
  }

  override renderView(): ReactNode {
    if (this.vm.isSearching) return <DeviceSearchView vm={this.vm} onChoose={this.choose} />;
    return (
      <>
        <PromotionHeader onPress={this.openProduct} />
        <View style={styles.columns}>
          <ScrollView
            accessibilityRole="tablist"
            style={styles.categories}
            showsVerticalScrollIndicator={false}
          >
            {categories.map((name, place) => {
              // A category's number is its position in `categories`, so reordering that list
              // changes which kinds each tab shows.
              const selected = place === this.vm.category;
              return (
                <Touch
                  key={name}
                  accessibilityRole="tab"
                  accessibilityState={{ selected }}
                  style={[styles.category, selected && styles.selected]}
                  onPress={() => this.vm.choose(place)}
                >
                  <Text style={styles.categoryName}>{name}</Text>
                </Touch>
              );
            })}
          </ScrollView>
          <ScrollView contentContainerStyle={styles.grid}>
            {this.vm.shownKinds.map((kind, place) => (
              <DeviceKindCell key={place} kind={kind} onPress={this.choose} />
            ))}
          </ScrollView>
        </View>
      </>
    );
  }
}

/** The screen that adds a kind of device, and what it needs besides the kind. */
function screenFor({ deviceType, protocol }: DeviceCatalogueEntry): {
  route: RouteName;
  [added: string]: unknown;
} {
  // Types with a screen of their own are tested before the protocol. A camera on Wi-Fi therefore
  // opens the camera screen and not the general Wi-Fi one.
  if (deviceType === AIoTDeviceType.ID_CAT_EYE) return { route: "AIoTCatEyePage" };
  if (deviceType === AIoTDeviceType.ID_DOOR_BELL)
    return protocol === "有线"
      ? { route: "AIoTDevicesAddDetailPage", pageTitle: "可视门铃" }
      : { route: "AIotXMDoorBellPage" };
  if (deviceType === AIoTDeviceType.ID_CAMERA) return { route: "AIotXMCameraPage" };
  if (deviceType === AIoTDeviceType.ID_SMART_AUDIO) return { route: "AIoTDeviceTianMaoPage" };
  if (protocol === "Wi-Fi") return { route: "AIoTDeviceAddWiFiPage", addState: 0 };
  return { route: "AIoTDevicesAddDetailPage" };
}

/** As many cells as fit a row share what is left of it. */
function gapBetweenCells(width: number): number {
  // A window 375 wide leaves 275 for the grid: two cells of 100 fit and 75 remains. Shared over
  // three gaps, left, middle and right, that makes 25.
  const cells = Math.floor(width / CELL);
  // Rounding down keeps cells and gaps together within the width; rounding up could push the last
  // cell of a row onto the next.
  return Math.floor((width - cells * CELL) / (cells + 1));
}

/**
 * The 100 taken off for the grid is the category column of 90 plus the grid's left margin of 10.
 * Changing one means changing the others.
 */
const styles = makeStyles(({ width }) => ({
  search: {
    width: width - 100,
    height: 30,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 6,
    borderRadius: 15,
    backgroundColor: colours.groundSoft,
  },
  searchText: { fontSize: 14, color: colours.grey },
  columns: { flex: 1, flexDirection: "row", backgroundColor: "white" },
  categories: { flexGrow: 0, width: 90, backgroundColor: colours.ground },
  category: { height: 50, justifyContent: "center", alignItems: "center" },
  selected: { backgroundColor: "white" },
  categoryName: { fontSize: 14, color: colours.ink },
  grid: {
    width: width - 100,
    marginLeft: 10,
    paddingLeft: gapBetweenCells(width - 100),
    paddingBottom: 30,
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: gapBetweenCells(width - 100),
  },
}));
