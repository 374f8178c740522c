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
import type { Progress } from "./passages/PassageStore";

/** What the home does when one of the resident's cars comes and goes. */
export class AIotCarPage extends LinkagePage {
  override titleLabel = { title: "车辆进出联动" };
  protected override readonly kind = carLinkage;
  protected override readonly dataController = new AIotCarDC();
  protected override readonly store = this.storeOf((plate = "") =>
    this.dataController._requestCarAutoInfo(plate),
  );
  private readonly plates = new Loaded(
    () => this.askPlates(),
    refused => this.tell(refused, { otherwise: "获取车牌列表失败" }),
  );
  private readonly alert = createRef<CustomAlertView>();

  private async askPlates(): Promise<Answer<string[]>> {
    const answer = await this.dataController._requestPlateList();
    return answer.ok ? { ...answer, reply: {}, data: listFrom(answer.data?.plateList) } : answer;
  }

  protected override async load(): Promise<void> {
    if (this.plates.data?.length) return this.store.load();
    await this.plates.load();
    const [first] = this.plates.data ?? [];
    // Asked twice, the slower answer comes when a car is shown already, and perhaps another one.
    if (first !== undefined && this.store.carLicense === undefined) await this.store.show(first);
  }

  /** Without a car there is nothing to ask for. */
  protected override get progress(): Progress {
    const { data, hasFailed } = this.plates;
    if (hasFailed) return "failed";
    return data?.length === 0 ? "known" : super.progress;
  }

  protected override whenKnown(step: () => unknown): unknown {
    const hasNoCar = this.progress === "known" && !this.plates.data?.length;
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

  private readonly _onChangeTab = (place: number): void => {
    const plate = this.plates.data?.[place];
    if (plate !== undefined && plate !== this.store.carLicense) this.waitFor(this.store.show(plate), false);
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
