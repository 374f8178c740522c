import { runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { listFrom } from "../../../../common/replies";
import { PosStore } from "../../remote/air/PosStore";
import { type CodeLibrary, FeebiIrTemplateModel } from "./FeebiIrTemplateModel";

/** The codes of a model, or why there are none. */
type ModelCodes = { codeIndex: number; codeCmdData: string } | { desc: string };

/** A brand without models may have one without a name, or no list of them. */
const hasModels = (names?: readonly string[] | null): boolean => !!names && (names.length > 1 || !!names[0]);

/** Brands and their models, for one kind of remote, with those that are selected. */
export class FeebiIrTemplateVm {
  refreshing = false;
  /** Why the last load failed. */
  errMsg = "";
  readonly currBrandPosStore = new PosStore();
  readonly currModelPosStore = new PosStore();
  private library: CodeLibrary = {};
  private allCmdDatas: (number | string)[] = [];
  private readonly model = new FeebiIrTemplateModel();

  constructor(private readonly kind: number | string) {
    makeStore(this, { plain: ["model", "kind"], ref: ["library", "allCmdDatas"] });
  }

  get irBrands(): string[] {
    return listFrom(this.library.sortedBrands).map(({ name }) => name);
  }

  get irModels(): string[] {
    const { allModels = [] } = this.library;
    const place = this.places.find(at => hasModels(allModels[at]));
    return place === undefined ? [] : allModels[place].map(name => name || "未知型号");
  }

  /** Where the selected brand stands in the library. It may come more than once. */
  private get places(): number[] {
    const brand = this.irBrands[this.currBrandPosStore.currPos];
    return (this.library.allBrands ?? []).flatMap((name, place) => (name === brand ? [place] : []));
  }

  /** Brands are of no use without the codes, so both must arrive. */
  async getIrBrands(): Promise<void> {
    if (this.refreshing) return;
    this.refreshing = true;
    this.errMsg = "";
    const { model, kind } = this;
    const [brands, codes] = await Promise.all([model.getAllBrandModels(kind), model.getAllCmdDatas(kind)]);
    runInAction(() => {
      this.refreshing = false;
      if (!brands.ok) this.errMsg = brands.desc;
      else if (!codes.ok) this.errMsg = codes.desc;
      else {
        this.library = brands.data ?? {};
        this.allCmdDatas = codes.data ?? [];
      }
    });
  }

  onIrBrandItemClick(position: number): void {
    if (position === this.currBrandPosStore.currPos) return;
    this.currBrandPosStore.currPos = position;
    this.currModelPosStore.currPos = 0;
  }

  onIrModleItemClick(position: number): void {
    this.currModelPosStore.currPos = position;
  }

  getIrCmdData(): ModelCodes {
    if (this.irBrands.length === 0) return { desc: "没有可用的品牌型号" };
    if (this.irModels.length === 0) return { desc: "没有可用的型号" };
    const { allCmdDataIndexs = [] } = this.library;
    for (const place of this.places) {
      const codeIndex = Number(allCmdDataIndexs[place]?.[this.currModelPosStore.currPos] ?? Number.NaN);
      const codes = this.allCmdDatas[codeIndex] ?? undefined;
      if (codes !== undefined) return { codeIndex, codeCmdData: String(codes) };
    }
    return { desc: "该型号不可用" };
  }
}
