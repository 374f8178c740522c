import { type Answer, any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

/** What an order can be about, as the office's dictionary has it. */
export interface DictItem {
  itemCode: string;
  dictType: string;
  itemName: string;
  orderNo: number;
  parentItemCode: string;
}

/** The dictionary's parent codes are the orders' project types. */
export const askTypes = (parentItemCode: number): Promise<Answer<DictItem[]>> =>
  get(
    ServiceUrlTable.URL_WY2_SERVICE.dictItemList,
    { dictType: "csServiceSecondType", parentItemCode },
    any200,
  );
