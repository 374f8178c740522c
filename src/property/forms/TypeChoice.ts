import { runInAction } from "mobx";
import { makeStore } from "../../common/makeStore";
import { type Answer, any200, get } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

/** What an order can be about, as the office's dictionary has it. */
interface DictItem {
  itemCode: string;
  itemName: string;
}

/** What an order is about, chosen from the types that the office has for its kind. */
export class TypeChoice {
  /** Nothing before the office has told. */
  items?: DictItem[] = undefined;
  chosen?: DictItem = undefined;

  constructor(private readonly projectType: number) {
    makeStore(this, { ref: ["items", "chosen"] });
  }

  async load(): Promise<Answer<DictItem[]>> {
    const address = ServiceUrlTable.URL_WY2_SERVICE.dictItemList;
    // The dictionary's parent codes are the orders' project types.
    const query = { dictType: "csServiceSecondType", parentItemCode: this.projectType };
    const answer = await get<DictItem[]>(address, query, any200);
    runInAction(() => {
      if (answer.ok) this.items = listFrom(answer.data);
    });
    return answer;
  }

  choose(type: DictItem): void {
    this.chosen = type;
  }
}
