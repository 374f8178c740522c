import { runInAction } from "mobx";
import { Keyboard } from "react-native";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import type { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { listed } from "../../../../common/replies";
import { askBrands, type IrBrand } from "../../remote/IrBrand";
import type { IrRemoteKind } from "../../remote/IrRemoteKind";

/** How long a tapped brand is confirmed, in milliseconds. */
const CONFIRMED = 1000;

/** The brands of one kind of appliance, as its tab searches and confirms them. */
export class HouseholdBrandVm {
  readonly brands: Loaded<IrBrand[]>;
  word = "";
  /** The brand that is being confirmed. */
  currentName?: string = undefined;

  constructor(
    private readonly page: AIoTBasePage,
    kind: IrRemoteKind,
  ) {
    this.brands = new Loaded(
      () => listed(askBrands(kind)),
      // Without a network all tabs fail at once, and each says so itself.
      refused => page.tell(refused, { lost: null }),
    );
    makeStore(this, { plain: ["brands", "page"] });
  }

  /** The brands whose names contain what is searched for. */
  get houseHoldList(): IrBrand[] {
    const { word, brands } = this;
    return (brands.data ?? []).filter(({ brandName }) => word === "" || brandName?.includes(word));
  }

  getHOuseHoldByInputKey(word: string): void {
    this.word = word;
  }

  /** A tap meanwhile changes nothing. */
  confirm({ brandName }: IrBrand): void {
    if (this.currentName !== undefined) return;
    Keyboard.dismiss();
    this.currentName = brandName;
    this.page.life.after(CONFIRMED, () => runInAction(() => (this.currentName = undefined)));
  }
}
