import { FeebiRequestCode as Code } from "../../../base/FeebiRequestCode";
import { FeebiIrBaseModel, type IrAnswer } from "../../remotes/FeebiIrBaseModel";

/** The appliances of one kind that the gateway's SDK has codes for. The last three lists line up, brand by brand. */
export interface CodeLibrary {
  /** In the order in which they are shown. */
  sortedBrands?: { name: string }[];
  allBrands?: string[];
  allModels?: string[][];
  /** For each model its place among the command data. */
  allCmdDataIndexs?: (number | string)[][];
}

const FAILED = "加载品牌型号失败";

export class FeebiIrTemplateModel extends FeebiIrBaseModel {
  getAllBrandModels(kind: number | string): Promise<IrAnswer<CodeLibrary | null>> {
    return this.requestForFeebi(Code.GET_IR_ALL_BRAND_MODELS, { irDeviceType: String(kind) }, FAILED);
  }

  getAllCmdDatas(kind: number | string): Promise<IrAnswer<(number | string)[] | null>> {
    return this.requestForFeebi(Code.GET_IR_ALL_CMD_DATA, { irDeviceType: String(kind) }, FAILED);
  }
}
