/*
 * Shows the family group's automations in a grid of two columns: a tap binds one to the panel or
 * releases it, a long press opens a menu to view or run it. The store does the requests and flips
 * `isBound`; the page checks permission first and tells the result. `state.layer` holds the one
 * thing lying over the screen, so opening another replaces it. Tiles register their views in
 * `tiles`, from which the place of the menu and the guide is measured. The guide starts by itself
 * once the list has an entry.
 */
import { when } from "mobx";
import { createRef, type ReactNode } from "react";
import { FlatList, Image, Text, View } from "react-native";
import type { NavBarRightButton } from "../../../common/bars/NavBarModel";
import { colours } from "../../../common/colours";
import { LocalStore, stored } from "../../../common/LocalStore";
import { placeInWindow } from "../../../common/layers/placeInWindow";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { NamedPanelPage } from "../../../smartHome/panel/NamedPanelPage";
import { isAllowed } from "../../base/isAllowed";
import more from "../../images/ic_more_gray.png";
import noScene from "../../images/no_scene.png";
import add from "../../images/ScenceAddDevice.png";
import { BindingCard } from "./BindingCard";
import { GUIDE_SHOWN, PanelGuide } from "./PanelGuide";
import { PanelSceneMenu, type Place } from "./PanelSceneMenu";
import { type PanelScene, PanelSceneStore } from "./PanelSceneStore";
import { PanelSceneTile, panelTileSize } from "./PanelSceneTile";

/** What lies over the screen. */
type Layer = { kind: "menu" | "guide"; scene: PanelScene; place: Place } | { kind: "bound" | "released" };

/** What the server answers when a disabled automation is to run. */
const DISABLED = { "04709": "该场景处于禁用状态，暂无法试运行，请先返回外部页面，启用此场景后再次尝试" };

/**
 * `panelTileSize` reckons with this gap and the paddings of 15 at the sides; a wider gap alone
 * would push the second tile out of the window.
 */
const GAP = 15;
/**
 * A tile of 108.6 makes a row of 123.6. It has to match the margin under the rows, since the list
 * takes its offsets from it.
 */
const rowHeight = (): number => panelTileSize.height + GAP;

/** Which automations the keys of a scene-switch panel run: a tap binds one, or releases it. */
export class SmartSceneSwitchPage extends NamedPanelPage<{ layer?: Layer }> {
  override state: { layer?: Layer } = {};
  override rightButton1: NavBarRightButton = {
    image: more,
    imageSize: { width: 26.15, height: 6.15, resizeMode: "contain" },
    label: "设备详情",
  };
  protected override pageStyle = styles.page;

  private readonly vm = new PanelSceneStore(this.device.deviceId, answer => this.tell(answer));
  private readonly list = createRef<FlatList>();
  /** The tiles on screen, by their automations' ids. */
  private readonly tiles = new Map<string, View | null>();

  /** While the screen slides in, its tiles are in no place to point at. */
  private hasSlidIn = Promise.resolve();

  protected override begin(): void {
    // Set before `when` below, which can call `guide` at once if the list is already there;
    // `guide` waits for this promise.
    this.hasSlidIn = this.slidIn();
    const { smartHomeSceneList } = this.vm;
    whenSeenAgain(this.life, this.props.navigation, smartHomeSceneList.lookAgain);
    // Fires once, at the first list that isn't empty, which may come only after the resident has
    // made an automation. Closing the screen disposes of it if that never happens.
    this.life.whenClosed(when(() => Boolean(smartHomeSceneList.data?.length), this.guide));
  }

  /** The editor has changed an automation. Until the list has followed, a tap could meet another one. */
  private readonly reload = (): Promise<void> => this.waitFor(this.vm.smartHomeSceneList.load());

  private readonly guide = async (): Promise<void> => {
    // Wraps the store's callback in a promise, so that the steps below can run in order.
    const shown = await new Promise<boolean | null>(answer =>
      LocalStore.inquireData<boolean>(GUIDE_SHOWN, value => answer(stored(value))),
    );
    if (shown) return;
    await this.hasSlidIn;
    // The guide points at the first tile, which must be scrolled into view before it is measured.
    this.list.current?.scrollToOffset({ offset: 0, animated: false });
    // Gives the list time to settle. The conditions are checked after the wait, not before,
    // because meanwhile the resident may have opened a layer or gone to another screen.
    this.life.after(300, () => {
      const [scene] = this.vm.smartHomeSceneList.data ?? [];
      if (scene && !this.state.layer && this.props.navigation.isFocused()) this.open("guide", scene);
    });
  };

  /** Opens what stands beside the automation's tile. */
  private open(kind: "menu" | "guide", scene: PanelScene): void {
    // The layer is set only when the place has been measured, so the menu and the guide never
    // render without one.
    placeInWindow(this.tiles.get(scene.automaticId), place =>
      this.setState({ layer: { kind, scene, place } }),
    );
  }

  private readonly closeLayer = (): void => this.setState({ layer: undefined });

  readonly itemClick = async (scene: PanelScene): Promise<void> => {
    if (!this.mayUse(scene)) return;
    // `toggle` has already flipped `isBound` by now, so it tells the new state: a free automation
    // that was tapped reads true and gives "bound".
    if (await this.submit(this.vm.toggle(scene)))
      this.setState({ layer: { kind: scene.isBound ? "bound" : "released" } });
  };

  readonly controlScene = async (scene: PanelScene): Promise<void> => {
    // The menu goes first, so it disappears even if permission is missing or the run fails.
    this.closeLayer();
    if (!this.mayUse(scene)) return;
    // The disabled code gets its own text, other refusals the general one.
    if (await this.submit(this.vm.run(scene), { text: "执行失败", byCode: DISABLED }))
      this.showToast(`${scene.automaticName}执行完毕`);
  };

  private readonly view = (scene: PanelScene): void => {
    this.closeLayer();
    if (this.mayUse(scene)) this.edit(scene);
  };

  /**
   * Null opens the editor without an automation, to make a new one. Either way the editor gets
   * `reload` to call after a change.
   */
  private edit(scene: PanelScene | null): void {
    this.openScreen("AIoTSceneManagePage", { scene, addCallback: this.reload });
  }

  /**
   * Also shows the toast when it refuses, so call it once for each action of the resident, not
   * while rendering.
   */
  private mayUse(scene: PanelScene): boolean {
    if (!isAllowed(scene)) this.showToast("您没有使用该场景的权限");
    return isAllowed(scene);
  }

  override renderView(): ReactNode {
    return (
      <>
        <View style={styles.head}>
          <Text style={styles.title}>关联智能场景</Text>
          <Touch accessibilityLabel="添加场景" hitSlop={12} onPress={() => this.edit(null)}>
            <Image source={add} style={styles.add} />
          </Touch>
        </View>
        <LoadedView
          of={this.vm.smartHomeSceneList}
          empty={<EmptyRecordView isAbsolute={false} picture={noScene} text="您还没有智能场景 >" />}
        >
          {scenes => this.renderGrid(scenes)}
        </LoadedView>
        {this.renderLayer()}
      </>
    );
  }

  /**
   * With two columns the layout callback's index counts rows, not tiles, so row 2 is offset by two
   * row heights. The wrapper isn't collapsable because Android may otherwise drop a plain view
   * from the native tree, leaving nothing to measure.
   */
  private renderGrid(scenes: PanelScene[]): ReactNode {
    return (
      <FlatList
        ref={this.list}
        data={scenes}
        numColumns={2}
        keyExtractor={({ automaticId }) => String(automaticId)}
        getItemLayout={(_, index) => ({ length: rowHeight(), offset: index * rowHeight(), index })}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        renderItem={({ item }) => (
          <View
            collapsable={false}
            ref={tile => {
              // React passes null when the tile unmounts, for instance once scrolled far away, so
              // the map holds no stale view.
              this.tiles.set(item.automaticId, tile);
            }}
          >
            <Touch dim={0.8} onPress={() => this.itemClick(item)} onLongPress={() => this.open("menu", item)}>
              <PanelSceneTile scene={item} />
            </Touch>
          </View>
        )}
      />
    );
  }

  private renderLayer(): ReactNode {
    const { layer } = this.state;
    if (!layer) return null;
    // Only the menu and the guide carry a scene; what remains is the card after a tap.
    if (!("scene" in layer))
      return <BindingCard isBound={layer.kind === "bound"} onClose={this.closeLayer} />;
    const { kind, scene, place } = layer;
    if (kind === "guide") return <PanelGuide scene={scene} place={place} onClose={this.closeLayer} />;
    // `view` and `controlScene` close the layer themselves, so the menu needs `onClose` only for a
    // tap outside.
    return (
      <PanelSceneMenu
        scene={scene}
        place={place}
        onView={() => this.view(scene)}
        onRun={() => this.controlScene(scene)}
        onClose={this.closeLayer}
      />
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  head: {
    height: 50,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
  },
  title: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  add: { width: 20, height: 20 },
  grid: { paddingTop: 5, paddingBottom: 20 },
  row: { gap: GAP, marginBottom: GAP, paddingHorizontal: 15 },
}));
