/*
 * Shows the scene icons and passes the chosen kind to the opener's callback, then closes.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { SceneIconItemView } from "./SceneIconItemView";

interface IconParams extends Params {
  /** Gets a `SenceType`. */
  getPicSelect?(kind: number): void;
}

/** Chooses a scene's icon for the opener. */
export class SceneIconSelectPage extends CommunityBasePage<IconParams> {
  override titleLabel = { title: "场景图标" };

  /**
   * The opener hears of the kind before the screen closes. Without a callback a tap does nothing
   * and the screen stays open.
   */
  private readonly choose = (kind: number): void => {
    const { getPicSelect } = this.params;
    if (!getPicSelect) return;
    getPicSelect(kind);
    this.closeScreen();
  };

  override renderView(): ReactNode {
    return <SceneIconItemView onChoose={this.choose} />;
  }
}
