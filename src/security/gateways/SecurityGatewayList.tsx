/*
 * Shows a room's gateways page by page and lets the resident choose the current one, rename,
 * delete and add. It starts with the rows that the screen before hands over. Each change waits for
 * the host's answer before the rows follow. The first row counts as the current gateway, so the
 * order of the rows carries meaning. The screen before is told to load anew on leaving, and once
 * more for a change that ends only after that.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { RightButton } from "../../common/bars/RightButton";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import { type Page, PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import type { Params } from "../../common/Navigation";
import { fromHost } from "../../common/Requests";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import type { HouseRecord } from "../../host/HouseRecord";
import { SmartHomeManager } from "../../host/SmartHomeManager";
import { addGateway } from "../addGateway";
import { alertResident } from "../alerts";
import { SecurityBasePage } from "../SecurityBasePage";
import type { SecurityGateway } from "../SecurityGateway";
import { SHRequestCode } from "../SHRequestCode";
import { askGatewayPage, securityRequest } from "../securityRequest";
import { GatewayListCell } from "./GatewayListCell";
import { NoGatewayView } from "./NoGatewayView";

interface GatewayListParams extends Params {
  /**
   * Without it nobody counts as the owner, and the rows offer no deletion.
   */
  roomDic?: HouseRecord;
  /** The SDK's name for the room. */
  uid: string;
  /** The room's gateways, the current one first. */
  gatewayList?: SecurityGateway[];
  /** Has the screen before load the gateways anew. */
  gatewayIsChange?(changed: true): void;
}

/**
 * The size of a page, and also the test for more: a page with fewer rows is the last.
 */
const PAGE = 5;
const OWNER = 2;

/** The gateways of a room. */
export class SecurityGatewayList extends SecurityBasePage<GatewayListParams> {
  private readonly list = new PagedList<SecurityGateway>(page => this._retrieveTab(page), {
    pageNum: PAGE,
    key: ({ sid }) => sid,
  });
  /** What a new gateway needs is shown in the place of the list. */
  private readonly isgatewayAdd = observable.box(false);

  /**
   * The rows handed over are shown at once; the list looks again when the resident comes back to
   * this screen.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    this.hold(this.params.gatewayList ?? []);
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  private hold(gateways: SecurityGateway[]): void {
    runInAction(() => {
      this.list.listDataSource = gateways;
    });
  }

  protected override stackHeader() {
    const isAdding = this.isgatewayAdd.get();
    const add = <RightButton title="添加" callBackRightClick={() => this._gatewayAddClick(true)} />;
    return { ...super.stackHeader(), title: "网关信息", right: isAdding ? null : add };
  }

  private async _retrieveTab(page: number): Promise<Page<SecurityGateway> | undefined> {
    const { uid } = this.params;
    // The first page goes out as the number 1, later ones as text such as "2".
    const answer = await askGatewayPage(uid, { page: page === 1 ? page : String(page), size: String(PAGE) });
    // Of seven gateways page 1 brings five, so more may follow, and page 2 brings two, so it ends.
    // With exactly five, one more request finds an empty page. A failed request gives undefined,
    // which differs from an empty page.
    return answer.ok ? { rows: answer.data, more: answer.data.length >= PAGE } : undefined;
  }

  private _gatewayAddClick(isAdding: boolean): void {
    runInAction(() => this.isgatewayAdd.set(isAdding));
  }

  private readonly addGatewayClick = (): void => {
    const { uid, roomDic } = this.params;
    addGateway(this, uid, roomDic, this.addGatewaySuccess);
  };

  /**
   * May run after this screen was left, as a gateway can join late; then only the first step
   * reaches anybody.
   */
  private readonly addGatewaySuccess = (): void => {
    this.tellIfLeft();
    this._gatewayAddClick(false);
    this.list.refresh();
  };

  private readonly _gatewaySetCurrentClick = async (gateway: SecurityGateway): Promise<void> => {
    const choice = { gatewayId: gateway.sid, uid: this.params.uid };
    const answered = fromHost(answer => SmartHomeManager.setDefaultGateway(choice, answer), { as: "text" });
    if (!(await this.waitOrAlert(answered.then(({ result }) => result === "OK")))) return;
    // Choosing B in [A, B] gives [B, A], and the mark moves with it, since it goes by place.
    this.hold([gateway, ...this.list.listDataSource.filter(({ sid }) => sid !== gateway.sid)]);
    // A list that is still on its way may have the order before.
    if (this.list.loadingFirst) this.list.refresh();
  };

  private readonly _gatewayDeleteClick = (gateway: SecurityGateway): void => {
    // Only the second button has an action, so cancelling changes nothing.
    systemAlert({
      message: "请确认是否删除该设备?",
      buttons: [{ text: "取消" }, { text: "确认", onPress: () => this.deleteGateway(gateway) }],
    });
  };

  private async deleteGateway({ sid: gatewayId }: SecurityGateway): Promise<void> {
    const answered = securityRequest(SHRequestCode.DELTE_GATEWAY, { gatewayId });
    if (!(await this.waitOrAlert(answered.then(({ ok }) => ok)))) return;
    this.list.remove(({ sid }) => sid === gatewayId);
    // With rows left, the reload fetches the host's own list and order; with none left, the screen
    // closes.
    if (this.list.listDataSource.length > 0) this.list.refresh();
    else this.leave();
  }

  private readonly rename = async ({ sid: gatewayId }: SecurityGateway, name: string): Promise<void> => {
    const answered = securityRequest(SHRequestCode.CHANGE_GATEWAY_NAME, { gatewayId, changeName: name });
    if (!(await this.waitOrAlert(answered.then(({ ok }) => ok)))) return;
    // The row's cell drops its typed text as soon as this promise ends, so the new name must be in
    // the row by then, or the old one would show until the reload. The row is copied, not changed
    // in place.
    this.hold(this.list.listDataSource.map(row => (row.sid === gatewayId ? { ...row, name } : row)));
    this.list.refresh();
  };

  /** Waits for a change, and gives whether it was done. If not, the resident is told. */
  private waitOrAlert(answered: Promise<boolean>): Promise<boolean> {
    // Runs beside the wait below, so that it also does its part for an answer that comes after the
    // screen was left.
    answered.then(done => {
      this.tellIfLeft();
      // It may be done though no answer came.
      if (!done && !this.life.closed) this.list.refresh();
    });
    return this.waitForChange(answered, () => alertResident("操作失败"));
  }

  /** The screen before loaded its gateways when this one was left: for what is done only now, too early. */
  private tellIfLeft(): void {
    if (this.life.closed) this.params.gatewayIsChange?.(true);
  }

  /**
   * Tells the screen before at every leaving, changed or not: somebody else may have changed the
   * gateways too.
   */
  private leave(): void {
    this.closeScreen();
    this.params.gatewayIsChange?.(true);
  }

  override handleBackPress(): void {
    // Back from the hints leads to the list, not out of the screen.
    if (this.isgatewayAdd.get()) this._gatewayAddClick(false);
    else this.leave();
  }

  override renderView(): ReactNode {
    // isShow is left out: the view asks for the Wi-Fi's name itself.
    if (this.isgatewayAdd.get()) return <NoGatewayView addGatewayClick={this.addGatewayClick} />;
    const rows = this.list.listDataSource;
    return (
      <PagedListView
        list={this.list}
        end=""
        keyExtractor={({ sid }) => sid}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        row={(gateway, place) => (
          <GatewayListCell
            gateway={gateway}
            isCurrent={place === 0}
            hasOthers={rows.length > 1}
            isOwner={Number(this.params.roomDic?.type) === OWNER}
            setCurrent={this._gatewaySetCurrentClick}
            remove={this._gatewayDeleteClick}
            rename={this.rename}
          />
        )}
      />
    );
  }
}
