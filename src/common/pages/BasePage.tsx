import { StackActions } from "@react-navigation/native";
import { Observer } from "mobx-react";
import { Component, createRef, type ReactNode, useLayoutEffect } from "react";
import { BackHandler, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { device } from "../../phone/device";
import { NavBar } from "../bars/NavBar";
import { emptyNavBar, type NavBarModel } from "../bars/NavBarModel";
import { colours } from "../colours";
import { type Question, Questions } from "../dialogs/Questions";
import { aside, indicate, type LoadingHost } from "../indicator";
import { layeredCopy, type Params, type ParamsOf, type RouteName, type ScreenProps } from "../Navigation";
import { type Accepted, type Answer, isUnanswered, type Refused } from "../Requests";
import { type RefusalWording, refusalText } from "../refusals";
import { listFrom } from "../replies";
import { ScreenLife } from "../ScreenLife";
import { ScreenUtil } from "../ScreenUtil";

/** The longest that an opening transition takes. */
const TRANSITION = 800;

interface Submission<T> extends RefusalWording {
  done?(data: T): void;
  reload?(): void;
  lookAgain?(): void;
}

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
  protected abstract readonly host: LoadingHost;
  private endIndicator = () => {};
  private readonly questionLayer = createRef<Questions>();

  constructor(props: Props) {
    super(props);
    // Screens hand these on to buttons of their own.
    this._handleBackPress = this._handleBackPress.bind(this);
    this._rightBtnPress1 = this._rightBtnPress1.bind(this);
    this._rightBtnPress2 = this._rightBtnPress2.bind(this);
    this.life.whenClosed(() => this.endIndicator());
  }

  /** What of the title bar follows the stores that it reads. It wins over the fields above. */
  protected bar(): Partial<NavBarModel> {
    return {};
  }

  protected get barModel(): NavBarModel {
    const { leftButton, titleLabel, rightButton1, rightButton2, bottomLine, navBackgroundColor } = this;
    const fields = { leftButton, titleLabel, rightButton1, rightButton2, bottomLine, navBackgroundColor };
    return { ...fields, ...this.bar() };
  }

  /** What the screen was opened with. `keyPage` marks a function's first screen, from which back leads to the host. */
  get params(): P {
    return this.props.route?.params ?? ({} as P);
  }

  override componentDidMount(): void {
    this._hideTabbar();
  }

  override componentWillUnmount(): void {}

  /** The title bar's left button and the Android back key. A screen that asks first, or reports back, replaces it. */
  _handleBackPress(): void {
    this.stepBack();
  }

  /** To the screen before, or from a function's first screen to the host. */
  protected abstract stepBack(): void;
  abstract _hideTabbar(): void;
  abstract _showTabbar(): void;
  abstract showToast(text?: string): void;

  /**
   * With `true` the host's indicator blocks the screen, otherwise it lets taps through. It ends with the screen. Around
   * a request `waitFor` does the same by itself.
   */
  _showLoading(blocking?: boolean): void {
    if (this.life.closed) return;
    const end = indicate(this.host, blocking);
    this.endIndicator();
    this.endIndicator = end;
  }

  _hideLoading(): void {
    this.endIndicator();
  }

  readonly showLoading = (blocking?: boolean): void => this._showLoading(blocking);
  readonly hideLoading = (): void => this._hideLoading();

  showTabbar(): void {
    this._showTabbar();
  }

  hideTabbar(): void {
    this._hideTabbar();
  }

  _mutableParams<Q extends object>(params: Q | undefined): Q {
    return layeredCopy(params);
  }

  /**
   * Shows the indicator until the promise has settled, and gives its value. What follows the `await` runs on an open
   * screen only. Unless told otherwise no touch reaches the screen meanwhile.
   */
  waitFor<T>(promise: Promise<T>, blocking = true): Promise<T> {
    const end = indicate(this.host, blocking);
    const forget = this.life.whenClosed(end);
    const ended = promise.finally(() => {
      forget();
      end();
    });
    return this.life.until(ended);
  }

  /** Settles when the screen has slid in, and never once it has closed. */
  slidIn(): Promise<void> {
    return new Promise(done => this.afterOpening(done));
  }

  /** Loads what a screen opens with, but not while it slides in. The indicator shows from the start. */
  loadAfter<T>(milliseconds: number, load: () => T | Promise<T>): Promise<T> {
    return this.waitFor(this.life.pause(milliseconds).then(load));
  }

  /** Puts a short question; answers whether the resident agreed. */
  asks(question: Question): Promise<boolean> {
    return this.life.until(this.questionLayer.current?.ask(question) ?? Promise.resolve(false));
  }

  /** Tells the resident of a refusal, unless they have left. */
  tell(refused: Refused, how?: RefusalWording): void {
    if (!this.life.closed) this.showToast(refusalText(refused, how));
  }

  /**
   * Sends what the resident wants changed: under the indicator, and with a refusal told. Gives nothing then. `done` runs
   * after each success; `reload` also when no answer came, since the change has perhaps been made: it loads anew what
   * shows it. `lookAgain` runs after each failure: somebody else may have been faster. All of them run, and a refusal is
   * told, also when the screen has been left meanwhile: the resident counts on what they have sent.
   */
  async submit<T>(request: Promise<Answer<T>>, how: Submission<T> = {}): Promise<Accepted<T> | undefined> {
    const waited = this.waitFor(request);
    request.then(reply => {
      if (reply.ok) {
        how.done?.(reply.data);
        how.reload?.();
        return;
      }
      this.showToast(refusalText(reply, how));
      // Over the same connection this may take as long once more, and nobody should be held up by it.
      aside(() => {
        if (isUnanswered(reply)) how.reload?.();
        how.lookAgain?.();
      });
    });
    const answer = await waited;
    return answer.ok ? answer : undefined;
  }

  /** The rows in an answer, as a `PagedList` loads them, or what tells of a refusal. */
  async rowsOf<D, T>(
    request: Promise<Answer<D>>,
    rows: (data: D) => T[] | null | undefined,
    how?: RefusalWording,
  ): Promise<T[] | (() => void)> {
    const answer = await request;
    return answer.ok ? listFrom(answer.data && rows(answer.data)) : () => this.tell(answer, how);
  }

  /**
   * Opens a screen with a copy of this one's parameters, from which back leads here and not to the host. What is
   * `added` is for that opening alone. A double tap opens it once.
   */
  openScreen<Name extends RouteName>(route: Name, added: ParamsOf<Name> = {}): void {
    this.openFresh(route, { ...this._mutableParams(this.params), keyPage: null, ...added });
  }

  /** Opens a screen with the given parameters alone. */
  openFresh<Name extends RouteName>(route: Name, params: ParamsOf<Name> = {}): void {
    const { navigation, route: own } = this.props;
    if (route !== own.name) navigation.navigate(route, params);
    // That would only give new parameters to this screen. The second of two taps finds it covered.
    else if (navigation.isFocused()) navigation.push(route, params);
  }

  /**
   * Takes this screen away, with those right beneath it where more are counted, and none that has come on top of it: for
   * whatever closes a screen by itself, such as a late answer.
   */
  closeScreen(screens = 1): void {
    const { navigation, route } = this.props;
    const { key, routes } = navigation.getState();
    const place = routes.findIndex(one => one.key === route.key);
    if (place > 0) navigation.dispatch({ ...StackActions.pop(screens), target: key });
    // On its way out it is in no place any more.
    else if (place === 0 && navigation.isFocused()) this.stepBack();
  }

  /** How many screens lie over this one; -1 when it isn't there any more. */
  get screensAbove(): number {
    const { routes } = this.props.navigation.getState();
    const place = routes.findIndex(({ key }) => key === this.props.route.key);
    return place < 0 ? -1 : routes.length - 1 - place;
  }

  /**
   * Settles when no other screen lies over this one, at the latest when the resident has come back to it, and never once
   * it has closed. What opens a screen by itself, long after a press, waits for it: an alarm may have come up meanwhile.
   */
  inFront(): Promise<void> {
    const { navigation } = this.props;
    if (navigation.isFocused()) return this.life.until(Promise.resolve());
    return new Promise(done => {
      const stop = navigation.addListener("focus", () => {
        stop();
        done();
      });
      this.life.whenClosed(stop);
    });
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

  /** While the promise that one of these returns is open, its button takes no second press. */
  _rightBtnPress1(): unknown {
    return undefined;
  }
  _rightBtnPress2(): unknown {
    return undefined;
  }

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
    const { leftButton, titleLabel, rightButton1, rightButton2, ...bar } = this.barModel;
    return (
      <NavBar
        title={titleLabel.title}
        subTitle={titleLabel.subTitle}
        leftIconName={leftButton.image}
        leftTitle={leftButton.title}
        navLeftViewHide={leftButton.hidden}
        rightIconName1={rightButton1.image}
        rightIconSize1={rightButton1.imageSize}
        rightTitle1={rightButton1.title}
        rightLabel1={rightButton1.label}
        rightIconName2={rightButton2.image}
        rightTitle2={rightButton2.title}
        rightLabel2={rightButton2.label}
        callBackLeftClick={this._handleBackPress}
        callBackRightClick1={this._rightBtnPress1}
        callBackRightClick2={this._rightBtnPress2}
        navTitleView={() => this.navTitleView()}
        navLeftView={() => this.navLeftView()}
        navRightView1={() => this.navRightView1()}
        navRightView2={() => this.navRightView2()}
        btmBool={bar.bottomLine.hidden}
        rightTitleColor={colours.green}
        backgroundColor={bar.navBackgroundColor}
      />
    );
  }

  renderView(): ReactNode {
    const height = device().height - ScreenUtil.getNavHeight();
    return <View style={{ height, backgroundColor: colours.ground }} />;
  }

  /** What fills the page: the body, and on smart-home screens the title bar above it. */
  protected abstract renderPage(): ReactNode;

  /** Fixed: screens draw in `renderView`, and keep their back key, title and timers. */
  override readonly render = (): ReactNode => (
    <View style={this.pageStyle}>
      <PageLife page={this} />
      <Observer>{() => <>{this.renderPage()}</>}</Observer>
      <Questions ref={this.questionLayer} />
    </View>
  );

  /** Runs before the screen is first seen. */
  showHeader(): void {}
  /** Runs each time that the screen itself has been drawn. */
  followHeader(): void {}

  /** The Android back key; answers whether this screen took it. Only the screen on top does. */
  onBackAndroid(): boolean {
    if (this.props.navigation?.isFocused() === false) return false;
    this._handleBackPress();
    return true;
  }
}

/** Begins and ends what belongs to a page, whatever the page makes of its own lifecycle steps. */
function PageLife({
  page,
}: {
  page: Pick<BasePage, "props" | "life" | "onBackAndroid" | "showHeader" | "followHeader">;
}): null {
  useLayoutEffect(() => page.followHeader());
  useLayoutEffect(() => {
    page.showHeader();
    if (device().os === "android") {
      const backKey = BackHandler.addEventListener("hardwareBackPress", () => page.onBackAndroid());
      page.life.whenClosed(() => backKey.remove());
    }
    // Whoever goes back has left, though the screen is still sliding out.
    const stop = page.props.navigation?.addListener("beforeRemove", () => page.life.end());
    return () => {
      stop?.();
      page.life.end();
    };
  }, [page]);
  return null;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "#f5f5f5" } });
