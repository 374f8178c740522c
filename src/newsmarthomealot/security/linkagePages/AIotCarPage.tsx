/*
 * Shows the linkages of one car at a time and lets the resident swipe between cars. The plates are
 * loaded first, then the first car gets a store, and that store asks for its linkages. Every
 * change of car puts a new store into `shown`, and the inherited rows read whichever store is
 * there. Until there is a plate, the list of plates stands in for the linkages, so loading,
 * failure and retry work on that list.
 */
import { observable, runInAction } from "mobx";
import { createRef, type ReactNode } from "react";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { Loaded } from "../../../common/Loaded";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import picture from "../../images/lab_bg_car.png";
import helpIcon from "../../images/lab_car_help.png";
import { GateBanner } from "./GateBanner";
import { LinkagePage } from "./LinkagePage";
import { LinkageRow } from "./LinkageRow";
import { PlatePager } from "./PlatePager";
import { AIotCarDC } from "./passages/AIotCarDC";
import { carLinkage } from "./passages/LinkageKind";
import type { PassageStore } from "./passages/PassageStore";

/** What the home does when one of the resident's cars comes and goes. */
export class AIotCarPage extends LinkagePage {
  override titleLabel = { title: "车辆进出联动" };
  protected override readonly kind = carLinkage;
  /**
   * This and `kind` must stand above `shown`. Fields are set from top to bottom, and building the
   * first store reads both at once.
   */
  protected override readonly dataController = new AIotCarDC();
  /** Each car has one of its own. */
  private readonly shown = observable.box(this.storeOfCar(), { deep: false });
  private readonly plates = new Loaded(
    () => this.askPlates(),
    refused => this.tell(refused, { otherwise: "获取车牌列表失败" }),
  );
  private readonly alert = createRef<CustomAlertView>();

  private async askPlates(): Promise<Answer<string[]>> {
    const answer = await this.dataController._requestPlateList();
    // The rest of the page needs only the list, so a good answer is cut down to it. A refusal goes
    // on unchanged and keeps its reason.
    return answer.ok ? { ...answer, reply: {}, data: listFrom(answer.data?.plateList) } : answer;
  }

  /**
   * Without a plate the store only fills the place until the cars are known. `ask` tells it by its
   * undefined `carLicense`.
   */
  private storeOfCar(carLicense?: string): PassageStore {
    return this.storeOf(() => this.dataController._requestCarAutoInfo(carLicense ?? ""), carLicense);
  }

  protected override get store(): PassageStore {
    return this.shown.get();
  }

  private show(plate: string): void {
    // The store is replaced and not refilled. A late answer for the earlier car then ends up in a
    // store that is no longer shown.
    runInAction(() => this.shown.set(this.storeOfCar(plate)));
  }

  protected override async ask(how: "load" | "lookAgain"): Promise<void> {
    // Plates that are already there are not asked for again; a missing or empty list is, so a
    // newly certified car can turn up.
    if (!this.plates.data?.length) await this.plates[how]();
    const [first] = this.plates.data ?? [];
    if (first === undefined) return;
    // Asked twice, the slower answer comes when a car is shown already, and perhaps another one.
    if (this.store.carLicense === undefined) this.show(first);
    // `store` is read afresh here, since `show` may just have replaced it.
    await this.store.ask(how);
  }

  /** Without a car there is nothing to ask for. */
  protected override get basis(): Loaded<unknown[]> {
    return this.plates.data?.length ? super.basis : this.plates;
  }

  protected override whenKnown(step: () => unknown): unknown {
    // An empty list would count as known in the base class and let the step run, so it is caught
    // here. While the list is still missing or has failed, the base class asks again instead.
    const hasNoCar = this.plates.data?.length === 0 && !this.plates.hasFailed;
    return hasNoCar ? this._showCertifyNotice() : super.whenKnown(step);
  }

  private _showCertifyNotice(): void {
    const { villageName } = this.roomVM;
    const office = villageName === null ? "物业管理处" : `【${villageName}】的物业管理处`;
    this.alert.current?.show({
      title: "",
      messText: `请先到${office}认证您的车辆为月租车，认证成功后即可联动智能家居场景`,
      buttons: [{ txt: "我知道了", txtStyle: { color: colours.green } }],
    });
  }

  /**
   * The pager reports a place while it moves and again when it rests, so the same place can come
   * several times. Only a real change of car may build a store and send a request. A place beyond
   * either end finds no plate and is ignored.
   */
  private readonly _onChangeTab = (place: number): void => {
    const plate = this.plates.data?.[place];
    if (plate === undefined || plate === this.store.carLicense) return;
    this.show(plate);
    this.waitFor(this.store.ask("load"), false);
  };

  protected override renderPasser(): ReactNode {
    const { data } = this.plates;
    const { villageName } = this.roomVM;
    const banner = (text?: string) => (
      <GateBanner picture={picture} text={text} size={32} villageName={villageName} />
    );
    return (
      <>
        {data?.length ? (
          <PlatePager
            pages={data.map(plate => banner(plate || "暂无车牌"))}
            current={data.indexOf(this.store.carLicense ?? "")}
            onChange={this._onChangeTab}
          />
        ) : (
          banner(data && !this.plates.hasFailed ? "无认证车辆" : undefined)
        )}
        <CustomAlertView ref={this.alert} />
      </>
    );
  }

  protected override renderHelp(): ReactNode {
    return (
      <LinkageRow icon={helpIcon} text=" 使用帮助" onPress={() => this.openScreen("AIoTCarGuidePage")} />
    );
  }
}
