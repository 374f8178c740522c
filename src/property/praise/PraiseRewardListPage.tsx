import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { endIndicator } from "../../common/indicator";
import { heldBack } from "../../common/lists/heldBack";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { AddButton } from "../details/AddButton";
import { officeTelling } from "../officeTelling";
import { ServiceProjectType } from "../orders/ServiceOrder";
import type { PraiseRewardItem } from "./PraiseRewardItem";
import { PraiseRewardItemView } from "./PraiseRewardItemView";

/** The praise that a resident has given. */
export class PraiseRewardListPage extends CommunityBasePage {
  override titleLabel = { title: "表扬" };
  private readonly list = new PagedList<PraiseRewardItem>(page => this.requestPage(page), {
    key: ({ id }) => id,
    unhurried: true,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    // The host may have put its own up while it opened the function.
    endIndicator(this.host);
    this.list.reload();
    this.life.listen("payResult", () => this.list.refresh());
  }

  private requestPage(current: number): Promise<PraiseRewardItem[] | undefined> {
    const { xid, unitId: areaId } = this.params;
    const query = { xid, areaId, projectType: ServiceProjectType.praise, current, size: 10 };
    const request = get(ServiceUrlTable.URL_WY2_SERVICE.custappServiceList, query, any200);
    return this.rowsOf(heldBack(request), ({ records }) => records, officeTelling("服务异常，请稍后重试！"));
  }

  private readonly open = ({ id }: PraiseRewardItem): void =>
    this.openFresh("PraiseRewardDetailPage", { xid: this.params.xid, id });

  private readonly add = (): void => {
    const { xid, unitId, realName, telephone } = this.params;
    const opening = { xid, unitId, realName, telephone, callback: this.list.reload };
    this.openFresh("PraiseRewardAddPage", opening);
  };

  override renderView(): ReactNode {
    return (
      <>
        <PagedListView
          list={this.list}
          row={praise => <PraiseRewardItemView model={praise} onOpen={this.open} />}
          keyExtractor={({ id }) => String(id)}
          footer={ListFooterView}
          contentContainerStyle={this.list.listDataSource.length > 0 && styles.content}
        />
        <AddButton label="新增表扬" onPress={this.add} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  // The last card can be scrolled out from under the button.
  content: { paddingBottom: 100 },
});
