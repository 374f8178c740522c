import { makeAutoObservable } from "mobx";

/** The steps of adding something: … */
export const AddStep = { EXPLAIN: 1, SEARCH: 2, SCAN: 3, RESULT: 4 } as const;

/** … and where the adding page stands. */
export class FeebiAddPageBean {
  addPageStatus: number = AddStep.EXPLAIN;

  constructor() {
    makeAutoObservable(this);
  }
}
