/*
 * Joins the cashier and the statement in one state object that is replaced whole. A bound creator
 * builds an action, `dispatch` runs it through `paySceneReducer`, and that passes the inner action
 * to the reducer of one half. When this reducer returns the half it was given, the state object
 * stays the same too, so an ignored action brings no new state.
 */
import { makeStore } from "../../common/makeStore";
import { type PayAction, PaySceneActions } from "./PaySceneActions";
import { type PayCheckScene, payCheckSceneReducer } from "./payCheckSceneReducer";
import { type UnPayDetailListScene, unPayDetailListSceneReducer } from "./unPayDetailListSceneReducer";

interface PaymentState {
  /** Null when the cashier has been left. */
  payCheckScene?: PayCheckScene | null;
  unPayDetailListScene?: UnPayDetailListScene;
}

export function paySceneReducer(state: PaymentState, action: PayAction): PaymentState {
  switch (action.type) {
    case "PayScene": {
      // The cashier may be undefined or null here; then only `InitPayScene` and `ClearOrderNo`
      // bring one about.
      const payCheckScene = payCheckSceneReducer(state.payCheckScene, action.data);
      return payCheckScene === state.payCheckScene ? state : { ...state, payCheckScene };
    }
    case "UnpayDetailListScene": {
      const unPayDetailListScene = unPayDetailListSceneReducer(state.unPayDetailListScene, action.data);
      return unPayDetailListScene === state.unPayDetailListScene ? state : { ...state, unPayDetailListScene };
    }
    default:
      return state;
  }
}

/**
 * A function receives the dispatch itself, so it can send several actions, or send them later.
 */
type Dispatch = (action: PayAction | ((dispatch: Dispatch) => unknown)) => unknown;

/**
 * Keeps the parameters of each creator but drops its result, so callers don't rely on getting the
 * action back.
 */
type BoundActions = {
  [name in keyof typeof PaySceneActions]: (...payload: Parameters<(typeof PaySceneActions)[name]>) => void;
};

/**
 * The state of an older cashier, or of an unpaid statement. Only actions change it; a screen that reads one of its two
 * parts follows that one.
 */
export class PaymentStateStore {
  state: PaymentState = {};
  readonly actions: BoundActions;

  constructor() {
    const bound = Object.entries(PaySceneActions).map(([name, action]) => [
      name,
      (...payload: unknown[]) => this.dispatch((action as (...values: unknown[]) => PayAction)(...payload)),
    ]);
    this.actions = Object.fromEntries(bound);
    // As a `ref`, `state` is followed when it is replaced and not when something inside it
    // changes, so a reducer has to return new objects and never edit the old ones.
    makeStore(this, { plain: ["dispatch", "actions"], ref: ["state"] });
  }

  get payCheckScene(): PaymentState["payCheckScene"] {
    return this.state.payCheckScene;
  }

  get unPayDetailListScene(): PaymentState["unPayDetailListScene"] {
    return this.state.unPayDetailListScene;
  }

  /** A function is called with this operation instead. */
  readonly dispatch: Dispatch = action => {
    if (typeof action === "function") return action(this.dispatch);
    this.become(paySceneReducer(this.state, action));
    return action;
  };

  /**
   * After construction, `state` is written only here.
   */
  private become(state: PaymentState): void {
    this.state = state;
  }
}
