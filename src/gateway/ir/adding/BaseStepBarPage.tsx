/*
 * Gives the pages for adding remotes a common frame: a step bar on top and the page's own content
 * below. The bar and the page talk through a store, which the constructor fills with defaults and
 * handlers and which subclasses update afterwards with their texts and position.
 */
import type { ReactNode } from "react";
import { type ImageSourcePropType, View } from "react-native";
import type { Params, ScreenProps } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { EmptyView } from "../../../common/views/EmptyView";
import { StepBar } from "../remote/bar/StepBar";
import { StepBarStore } from "../remote/bar/StepBarStore";
import moreIcon from "../remote/images/ic_more.png";

/** A step on the way to a new remote. It draws its own title bar, so its route shows no head. */
export class BaseStepBarPage<P extends Params = Params, S = unknown> extends CommunityBasePage<P, S> {
  protected readonly stepBarStore = new StepBarStore();

  constructor(props: ScreenProps<P>) {
    super(props);
    // Runs before the fields of a subclass are initialised, so an override of _getRightItemIco
    // can't read them yet.
    this.stepBarStore.update({
      title: this.params.title,
      defaultRightIco: this._getRightItemIco(),
      onLeftItemClick: this._handleBackPress,
      // Looks the method up at the moment of the click and so reaches the override of the
      // subclass.
      onRightItemClick: () => this._onRightItemClick(),
    });
  }

  protected _getRightItemIco(): ImageSourcePropType {
    return moreIcon;
  }

  /**
   * Does nothing unless a subclass overrides it.
   */
  protected _onRightItemClick(): unknown {
    return undefined;
  }

  override navigationView(): ReactNode {
    return <StepBar stepBarStore={this.stepBarStore} />;
  }

  /**
   * Subclasses override renderView and not this method, otherwise they lose the bar.
   */
  protected override renderPage(): ReactNode {
    return (
      <>
        {this.navigationView()}
        <View style={styles.body}>{this.renderView()}</View>
      </>
    );
  }

  override renderView(): ReactNode {
    return <EmptyView text="暂无内容" />;
  }
}

const styles = makeStyles(() => ({
  body: { flex: 1 },
}));
