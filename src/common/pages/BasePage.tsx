import { Observer } from "mobx-react";
import { Component, type ReactNode, useLayoutEffect } from "react";
import { BackHandler, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { NetworkManager, type NetworkManagerModule } from "../../host/NetworkManager";
import { device } from "../../phone/device";
import { NavBar } from "../bars/NavBar";
import { emptyNavBar, type NavBarModel } from "../bars/NavBarModel";
import { colours } from "../colours";
import { layeredCopy, type Params, type RouteName, type ScreenProps } from "../Navigation";
import { ScreenLife } from "../ScreenLife";
import { ScreenUtil } from "../ScreenUtil";

/** The longest that an opening transition takes. */
const TRANSITION = 800;

/**
 * What the two base pages share. A screen fills its title bar in the constructor and draws its body in
 * `renderView`; both follow the stores that they read. It may replace any operation here and call the base one.
 */
export abstract class BasePage<
    P extends Params = Params,
    S = unknown,
    Props extends ScreenProps<P> = ScreenProps<P>,
  >
  extends Component<Props, S>
  implements NavBarModel
{
  leftButton = emptyNavBar().leftButton;
  titleLabel = emptyNavBar().titleLabel;
  rightButton1 = emptyNavBar().rightButton1;
  rightButton2 = emptyNavBar().rightButton2;
  bottomLine = emptyNavBar().bottomLine;
  navBackgroundColor = emptyNavBar().navBackgroundColor;

  /** Timers and listeners that end with the screen, also where it replaces `componentWillUnmount`. */
  readonly life = new ScreenLife();

  protected pageStyle: StyleProp<ViewStyle> = styles.page;
  /** The host's module that shows the loading indicator. */
  protected abstract readonly host: Pick<
    NetworkManagerModule,
    "showLoading" | "startLoading" | "closeLoading"
  >;
  private loading = false;

  constructor(props: Props) {
    super(props);
    // Screens hand these on to buttons of their own.
    this._handleBackPress = this._handleBackPress.bind(this);
    this._rightBtnPress1 = this._rightBtnPress1.bind(this);
    this._rightBtnPress2 = this._rightBtnPress2.bind(this);
    this.life.whenClosed(() => this.loading && this.host.closeLoading());
  }

  override componentDidMount(): void {
    this._hideTabbar();
  }

  override componentWillUnmount(): void {}

  /** The title bar's left button and the Android back key. */
  abstract _handleBackPress(): void;
  abstract _hideTabbar(): void;
  abstract _showTabbar(): void;

  /**
   * With `true` the host's indicator blocks the screen, otherwise it lets taps through. It ends with the screen; a
   * closed one no longer touches it, for it may be another screen's by then.
   */
  _showLoading(blocking?: boolean): void {
    if (this.life.closed) return;
    this.loading = true;
    if (blocking) this.host.showLoading();
    else this.host.startLoading();
  }

  _hideLoading(): void {
    if (this.life.closed) return;
    this.loading = false;
    this.host.closeLoading();
  }

  readonly showLoading = (blocking?: boolean): void => this._showLoading(blocking);
  readonly hideLoading = (): void => this._hideLoading();

  showTabbar(): void {
    this._showTabbar();
  }

  hideTabbar(): void {
    this._hideTabbar();
  }

  _mutableParams<Q extends Params>(params: Q | undefined): Q {
    return layeredCopy(params);
  }

  /** Whether a screen stands under this route name. Menus leave out what can't be opened. */
  canOpen(route: RouteName): boolean {
    return this.props.navigation.getState().routeNames.includes(route);
  }

  /**
   * Opens a screen with a copy of this one's parameters, from which back leads here and not to the host. What is
   * `added` is for that opening alone. A double tap opens it once.
   */
  openScreen(route: RouteName, added?: Params): void {
    const { navigation } = this.props;
    if (this.canOpen(route))
      navigation.navigate(route, {
        ...this._mutableParams(this.props.route?.params),
        keyPage: null,
        ...added,
      });
    else NetworkManager.logErrorMsg({ desc: "该功能即将上线" });
  }

  /** Runs a step when the screen has slid in, unless it has closed by then. */
  afterOpening(step: () => void): void {
    const { navigation } = this.props;
    const slidesIn = navigation?.canGoBack();
    let forget = () => {};
    const stop = this.life.after(slidesIn ? TRANSITION : 0, () => run());
    const run = () => {
      stop();
      forget();
      step();
    };
    if (slidesIn) forget = navigation.addListener("transitionEnd", event => !event.data?.closing && run());
    this.life.whenClosed(forget);
  }

  _rightBtnPress1(): void {}
  _rightBtnPress2(): void {}

  navTitleView(): ReactNode {
    return null;
  }
  navLeftView(): ReactNode {
    return null;
  }
  navRightView1(): ReactNode {
    return null;
  }
  navRightView2(): ReactNode {
    return null;
  }

  navigationView(): ReactNode {
    return (
      <NavBar
        title={this.titleLabel.title}
        subTitle={this.titleLabel.subTitle}
        leftIconName={this.leftButton.image}
        leftTitle={this.leftButton.title}
        navLeftViewHide={this.leftButton.hidden}
        rightIconName1={this.rightButton1.image}
        rightIconSize1={this.rightButton1.imageSize}
        rightTitle1={this.rightButton1.title}
        rightLabel1={this.rightButton1.label}
        rightIconName2={this.rightButton2.image}
        rightTitle2={this.rightButton2.title}
        rightLabel2={this.rightButton2.label}
        callBackLeftClick={this._handleBackPress}
        callBackRightClick1={this._rightBtnPress1}
        callBackRightClick2={this._rightBtnPress2}
        navTitleView={() => this.navTitleView()}
        navLeftView={() => this.navLeftView()}
        navRightView1={() => this.navRightView1()}
        navRightView2={() => this.navRightView2()}
        btmBool={this.bottomLine.hidden}
        rightTitleColor={colours.green}
        backgroundColor={this.navBackgroundColor}
      />
    );
  }

  renderView(): ReactNode {
    const height = device().height - ScreenUtil.getNavHeight();
    return <View style={{ height, backgroundColor: colours.ground }} />;
  }

  /** What fills the page: the body, and on smart-home screens the title bar above it. */
  protected abstract renderPage(): ReactNode;

  override render(): ReactNode {
    return (
      <View style={this.pageStyle}>
        <PageLife page={this} />
        <Observer>{() => <>{this.renderPage()}</>}</Observer>
      </View>
    );
  }

  /** Runs before the screen is first seen. */
  showHeader(): void {}

  /** The Android back key; answers whether this screen took it. Only the screen on top does. */
  onBackAndroid(): boolean {
    if (this.props.navigation?.isFocused() === false) return false;
    this._handleBackPress();
    return true;
  }
}

/** Begins and ends what belongs to a page, whatever the page makes of its own lifecycle steps. */
function PageLife({ page }: { page: Pick<BasePage, "life" | "onBackAndroid" | "showHeader"> }): null {
  useLayoutEffect(() => {
    page.showHeader();
    if (device().os === "android") {
      const backKey = BackHandler.addEventListener("hardwareBackPress", () => page.onBackAndroid());
      page.life.whenClosed(() => backKey.remove());
    }
    return () => page.life.end();
  }, [page]);
  return null;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "#f5f5f5" } });
