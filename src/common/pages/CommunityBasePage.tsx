import { autorun, compareStructural, computed, observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import { DevovuVazaroz } from "../../host/DevovuVazaroz";
import type { NativeSdkModule, NativeSdkRequest } from "../../host/NativeSdk";
import { type NativeRequest, NetworkManager } from "../../host/NetworkManager";
import { VezavaManager } from "../../host/VezavaManager";
import { BackButton } from "../bars/BackButton";
import type { NavBarRightButton } from "../bars/NavBarModel";
import { RightButton } from "../bars/RightButton";
import { type LoadingHost, toast } from "../indicator";
import { ModalLoadingView } from "../layers/ModalLoadingView";
import { log } from "../log";
import type { Params } from "../Navigation";
import { askSdk, fromHost, NO_REPLY, type ServerReply } from "../Requests";
import { BasePage } from "./BasePage";

interface StackHeader {
  title?: string;
  /** What stands at the right, instead of `rightButton1` and `rightButton2`; null for nothing. */
  right?: ReactNode;
  ownBack?: boolean;
  headerStyle?: object;
}

/**
 * The base page of all screens outside the smart home. The stack draws their header; `navigationView` is there for
 * the few that draw a title bar themselves.
 */
export abstract class CommunityBasePage<P extends Params = Params, S = unknown> extends BasePage<P, S> {
  modalLoading: ModalLoadingView | null = null;
  protected readonly host: LoadingHost = NetworkManager;

  /**
   * The screen's part of the stack's header; it follows the stores that it reads. The header's back button belongs to
   * the navigator, unless `ownBack` wires it to the screen's `_handleBackPress`.
   */
  protected stackHeader(): StackHeader {
    return {};
  }

  override showHeader(): void {
    this.life.whenClosed(
      autorun(() => {
        const { title, right, ownBack, ...options } = this.stackHeader();
        const declared = this.declared.get();
        const titleShown = title ?? (declared.title || undefined);
        const buttons = right === undefined ? declaredButtons(declared, this) : right;
        this.props.navigation?.setOptions({
          ...options,
          ...(titleShown !== undefined && { title: titleShown }),
          // An iPhone otherwise keeps room for a text beside the back arrow, and as much at the right.
          headerBackButtonDisplayMode: buttons ? undefined : "minimal",
          headerRight: () => buttons ?? <View style={{ width: 40 }} />,
          ...(ownBack && { headerLeft: () => <BackButton goBack={this._handleBackPress} /> }),
        });
      }),
    );
  }

  /** What the title-bar model says, as plain values: the header is set anew only when one of them has changed. */
  private readonly declared = computed(
    () => {
      this.drawings.get();
      const { titleLabel, rightButton1, rightButton2 } = this.barModel;
      return { title: titleLabel.title, one: { ...rightButton1 }, two: { ...rightButton2 } };
    },
    { equals: compareStructural },
  );
  private readonly drawings = observable.box(0);

  override followHeader(): void {
    runInAction(() => this.drawings.set(this.drawings.get() + 1));
  }

  protected stepBack(): void {
    if (this.params.keyPage) NetworkManager.backToPrevious(this.params.keyPage);
    else if (this.props.navigation?.canGoBack()) this.props.navigation.goBack();
  }

  showToast(text?: string): void {
    toast(NetworkManager, text);
  }

  _showTabbar(): void {
    VezavaManager.showTabbar();
  }

  _hideTabbar(): void {
    VezavaManager.hideTabbar();
  }

  /** A request on the host's channel; `onSuccess` gets the whole reply, whatever its code. Late replies are dropped. */
  async _requestForNative(
    request: NativeRequest,
    onSuccess: (reply: ServerReply) => void,
    onFailure: (error: ServerReply) => void,
  ): Promise<void> {
    log("request", request);
    const { error, result } = await fromHost(answer => NetworkManager.request(request, answer));
    if (this.life.closed) return;
    if (result && typeof result === "object") onSuccess(result as ServerReply);
    else onFailure(error ?? { desc: NO_REPLY });
  }

  _requestForVezava(
    request: NativeSdkRequest,
    // biome-ignore lint/suspicious/noExplicitAny: each operation has a payload of its own form
    onSuccess: (data: any) => void,
    onFailure: (error: ServerReply) => void,
  ): Promise<void> {
    return this.requestSdk(VezavaManager, request, onSuccess, onFailure);
  }

  _requestForFeebi(
    request: NativeSdkRequest,
    // biome-ignore lint/suspicious/noExplicitAny: each operation has a payload of its own form
    onSuccess: (data: any) => void,
    onFailure: (error: ServerReply) => void,
  ): Promise<void> {
    return this.requestSdk(DevovuVazaroz, request, onSuccess, onFailure);
  }

  private async requestSdk(
    module: NativeSdkModule,
    request: NativeSdkRequest,
    onSuccess: (data: unknown) => void,
    onFailure: (error: ServerReply) => void,
  ): Promise<void> {
    const answer = await askSdk(module, request);
    if (this.life.closed) return;
    if (answer.ok) onSuccess(answer.data);
    else onFailure(answer.reply ?? { desc: answer.desc });
  }

  /** A loading view that a screen may place in its body and drive through `modalLoading`. */
  loadingView(): ReactNode {
    return (
      <ModalLoadingView
        ref={view => {
          this.modalLoading = view;
        }}
      />
    );
  }

  protected renderPage(): ReactNode {
    return this.renderView();
  }
}

interface Declared {
  one: NavBarRightButton;
  two: NavBarRightButton;
}

/** The buttons of the title-bar model, if it has any. */
function declaredButtons({ one, two }: Declared, page: CommunityBasePage): ReactNode {
  if (!(one.title || one.image || two.title || two.image)) return null;
  return (
    <View style={{ flexDirection: "row" }}>
      <RightButton {...two} accessibilityLabel={two.label} callBackRightClick={page._rightBtnPress2} />
      <RightButton {...one} accessibilityLabel={one.label} callBackRightClick={page._rightBtnPress1} />
    </View>
  );
}
