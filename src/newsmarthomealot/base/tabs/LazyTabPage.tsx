import { action, makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import { log } from "../../../common/log";
import type { OpenScreen, Params, ScreenProps } from "../../../common/Navigation";
import { oneAtATime } from "../../../common/oneAtATime";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import type { FamilyGroupStore } from "../family/FamilyGroupStore";

export interface TabPageProps extends ScreenProps {
  /** The text of its title. */
  title?: string;
  /** Whether it is shown first. */
  defaultView?: boolean;
  isSubPage?: boolean;
  /** Whether it is the page that the tabs show. */
  isCurrent(): boolean;
  groupVm?: FamilyGroupStore;
  /** Opens a screen with the home's parameters and what is `added` for that opening alone. */
  openFromHome: OpenScreen;
}

/**
 * A page of the home's tabs. It is mounted with the home and draws nothing until it is first looked at: whoever holds
 * the tabs calls `init` each time that the page comes into view.
 */
export abstract class LazyTabPage<Props extends TabPageProps = TabPageProps> extends AIoTBasePage<
  Params,
  unknown,
  Props
> {
  isInit = false;
  protected override pageStyle = styles.page;

  constructor(props: Props) {
    super(props);
    makeObservable(this, { isInit: observable, init: action });
  }

  override componentDidMount(): void {}

  init(): void {
    this.appear();
    if (this.isInit) return;
    this.isInit = true;
    this.viewDidLoad();
  }

  /** Android tells twice of a page whose title was pressed. */
  private readonly appear = oneAtATime(() => this.viewWillAppear());

  /** Each time that the page comes into view, but not again while the promise that it returns is open. */
  viewWillAppear(): unknown {
    log("viewWillAppear");
    return undefined;
  }

  /** The first time only. */
  viewDidLoad(): void {
    log("viewDidLoad");
  }

  /** The home that holds the tabs answers the back key. */
  override onBackAndroid(): boolean {
    return false;
  }

  override renderView(): ReactNode {
    return <View />;
  }

  protected override renderPage(): ReactNode {
    return this.isInit ? this.renderView() : null;
  }
}

const styles = makeStyles(({ width }) => ({ page: { flex: 1, width } }));
