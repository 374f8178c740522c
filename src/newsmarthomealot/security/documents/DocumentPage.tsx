import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { type Block, DocumentView } from "../../../common/views/DocumentView";

interface DocumentParams extends Params {
  /** Runs when the document is left. Whoever hid a dialog for it shows it again. */
  viewCallback?(): void;
}

/** A screen that is read and left again. A subclass gives its title and its blocks. */
export abstract class DocumentPage extends AIoTBasePage<DocumentParams> {
  protected abstract readonly blocks: readonly Block[];
  /** At both sides. */
  protected readonly margin: number = 20;

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => this.params.viewCallback?.());
  }

  override renderView(): ReactNode {
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingHorizontal: this.margin }]}
      >
        <DocumentView blocks={this.blocks} />
      </ScrollView>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { paddingTop: 20, paddingBottom: 40 + ScreenUtil.getTabBarBottom() },
}));
