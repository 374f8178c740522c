import { runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { listFrom } from "../../../../common/replies";
import type { ScreenLife } from "../../../../common/ScreenLife";
import { toast } from "../../../base/toasts";
import { askBrands, type IrBrand } from "../../remote/IrBrand";
import type { IrRemoteKind } from "../../remote/IrRemoteKind";

/** How long a tapped brand is confirmed, in milliseconds. */
const CONFIRMED = 1000;

/** The brands of one kind of appliance, as its tab searches and confirms them. */
export class HouseholdBrandVm {
  /** All of them. */
  TempList: IrBrand[] = [];
  isLoading = false;
  hasFailed = false;
  word = "";
  /** The brand that is being confirmed. */
  currentName?: string = undefined;

  constructor(private readonly life: ScreenLife) {
    makeStore(this, { plain: ["life"], ref: ["TempList"] });
  }

  /** Those that are shown. */
  get houseHoldList(): IrBrand[] {
    const { word, TempList } = this;
    return word === "" ? TempList : TempList.filter(({ brandName }) => brandName?.includes(word));
  }

  async getAllHosueHoldByType(kind: IrRemoteKind): Promise<void> {
    this.isLoading = true;
    this.hasFailed = false;
    const answer = await this.life.until(askBrands(kind));
    runInAction(() => {
      this.isLoading = false;
      this.hasFailed = !answer.ok;
      if (answer.ok) this.TempList = listFrom(answer.data);
    });
    // Without a network all tabs fail at once, and each says so itself.
    if (!answer.ok && answer.reply) toast(answer.desc);
  }

  getHOuseHoldByInputKey(word: string): void {
    this.word = word;
  }

  /** A tap meanwhile changes nothing. */
  confirm({ brandName }: IrBrand): void {
    if (this.currentName !== undefined) return;
    this.currentName = brandName;
    this.life.after(CONFIRMED, () => runInAction(() => (this.currentName = undefined)));
  }
}
