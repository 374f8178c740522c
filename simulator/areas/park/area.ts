/*
 * Joins the parts of the car park into one area: its state, services, native module, tiles, link,
 * partner's acts and controls. `state` builds the car park and the settings for a household, and
 * the services and controls then work on that shared state. An order placed through the car
 * service is paid by way of `payable`, which finds it again by its number.
 */
import barrier from "@mdi/svg/svg/boom-gate-outline.svg?raw";
import car from "@mdi/svg/svg/car-outline.svg?raw";
import renewal from "@mdi/svg/svg/parking.svg?raw";
import { RESIDENT } from "../../estate/home/people";
import type { Scenario } from "../../estate/state";
import type { Area } from "../Area";
import { acts } from "./acts";
import type { CarPark } from "./CarPark";
import { carService } from "./carService";
import { ParkControls } from "./ParkControls";
import { pastCarPark } from "./pastCarPark";
import { residentService } from "./residentService";

/**
 * Merges these fields into the estate's state type, so that code elsewhere can read `carPark` and
 * `userSettings` with their types. The `state` function below has to supply both.
 */
declare module "../../estate/state" {
  interface EstateState {
    carPark: CarPark;
    /** What residents have chosen, by their id and the kind of setting. */
    userSettings: Record<string, string>;
  }
}

const DEFAULT_PLATE = 2;
const group = "出行";

/**
 * Keys have the form "id type", with one space, just as the resident service builds them from a
 * request. A first-time household has no entry, so its lookup gives undefined.
 */
const settings = (household: Scenario): Record<string, string> =>
  household === "first-time" ? {} : { [`${RESIDENT} ${DEFAULT_PLATE}`]: "粤B12345" };

/** The resident's cars: plates, monthly cards, the barrier. */
export const park: Area = {
  state: household => ({
    carPark: pastCarPark(household),
    userSettings: settings(household),
  }),
  services: [carService, residentService],
  modules: host => ({
    ParkingRenewalManager: {
      // The network module is looked up at the time of the call, so it needn't exist yet when this
      // module is built.
      jumpToPay: (order: string, money: string) => host.modules.NetworkManager.jumpToPay(order, money),
    },
  }),
  payable(payInfo, { carPark }) {
    // An order already paid doesn't match, so it can't be offered for payment again. Undefined
    // tells the caller that this area has nothing to pay under that number.
    const order = carPark.orders.find(one => one.order === payInfo && !one.paid);
    if (!order) return undefined;
    return {
      title: `${order.plate}月租${order.months}个月`,
      amount: order.money.toFixed(2),
      // Nothing is settled until this is called; looking up what is payable leaves the order as it
      // was.
      pay: () => carPark.pay(order),
    };
  },
  tiles: {
    MyCarView: { title: "我的车辆", icon: car, colour: "#429bfa", group },
    ParkingRenewalPage: { title: "车位续费", icon: renewal, colour: "#20bf7a", group },
    ApplyCarLineUp: { title: "开启道闸", icon: barrier, colour: "#ff8a3c", group, over: true },
  },
  links: [
    {
      title: "车位费银行转账说明",
      opening: {
        keyPage: "ParkingRenewalPage",
        params: { homeRentCarCash: false, homeAutoTransferMoney: true, homeAutoShowTransferMoney: true },
      },
    },
  ],
  acts,
  controls: [ParkControls],
};
