import { makeAutoObservable, observableRef, runInAction } from "mobx";
import type { Answer } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import { askTypes, type DictItem } from "./serviceTypes";

/** What an order is about, chosen from the types that the office has for its kind. */
export class TypeChoice {
  /** Nothing before the office has told. */
  items?: DictItem[] = undefined;
  chosen?: DictItem = undefined;

  constructor(private readonly projectType: number) {
    makeAutoObservable(this, { items: observableRef, chosen: observableRef }, { autoBind: true });
  }

  async load(): Promise<Answer<DictItem[]>> {
    const answer = await askTypes(this.projectType);
    runInAction(() => {
      if (answer.ok) this.items = listFrom(answer.data);
    });
    return answer;
  }

  choose(type: DictItem): void {
    this.chosen = type;
  }
}
