import { makeObservable, observable, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { colours } from "../../common/colours";
import { CardLayer } from "./CardLayer";

export interface CardModalProps {
  /** After each `show`. */
  didShow?(): void;
  /** At the start of each `hide`, whoever closes it. */
  willHide?(): void;
}

/**
 * A white card over the dimmed screen. A screen places it once and drives it through a reference; the card sends
 * nothing by itself. A subclass draws its content and says what closes it besides its own buttons.
 */
export abstract class CardModal<
  Options extends object = object,
  Props extends CardModalProps = CardModalProps,
> extends Component<Props> {
  visible = false;
  protected readonly closedBy: { cross?: boolean; outside?: boolean; backKey?: boolean } = {};
  protected readonly dim: string = colours.shadeDeep;
  protected readonly cardStyle?: StyleProp<ViewStyle>;

  constructor(props: Props) {
    super(props);
    makeObservable(this, { visible: observable });
  }

  show(options?: Partial<Options>): void {
    runInAction(() => {
      this.take(options ?? {});
      this.visible = true;
    });
    this.props.didShow?.();
  }

  readonly hide = (): void => {
    this.props.willHide?.();
    runInAction(() => {
      this.visible = false;
    });
  };

  /** What this opening is to show. */
  protected take(_options: Partial<Options>): void {}

  /** Follows the observable fields that it reads. */
  protected abstract renderCard(): ReactNode;

  override render() {
    const { cross, outside, backKey } = this.closedBy;
    return (
      <Observer>
        {() => (
          <CardLayer
            visible={this.visible}
            dim={this.dim}
            cardStyle={this.cardStyle}
            onOutsideTap={outside ? this.hide : undefined}
            onBackKey={backKey ? this.hide : undefined}
            onCross={cross ? this.hide : undefined}
          >
            {this.renderCard()}
          </CardLayer>
        )}
      </Observer>
    );
  }
}
