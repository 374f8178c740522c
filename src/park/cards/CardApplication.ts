/*
 * Keeps the state of an application for a monthly card and builds its request. The `Loaded`
 * sources bring houses, plates and rates; getters filter them and turn them into labels for the
 * pickers, and the picks come back as such labels. The house and the rate are looked up by label
 * at each read, so they follow whatever was loaded last. `missing` should be undefined before
 * `send` is called, as `send` checks nothing itself.
 */
import { Loaded } from "../../common/Loaded";
import { makeStore } from "../../common/makeStore";
import type { Params } from "../../common/Navigation";
import { type Refused, type SuccessRule, text200 } from "../../common/Requests";
import { listFrom, recorded } from "../../common/replies";
import { whole } from "../../common/whole";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { isShared } from "../CarPlate";
import { askPlates, type Plates, postCar, succeeded } from "../carRequests";
import { type CardRightRoom, mayApply, roomLabel } from "./CardRightRoom";
import { type ParkRate, rateLabel } from "./ParkRate";

interface Rooms {
  rooms?: CardRightRoom[];
}

interface Rates {
  parks?: { rates?: ParkRate[] }[];
}

const { HOUSEAUTH_URL, CAR_URL } = ServiceUrlTable;

export interface CardParams extends Params {
  /** The car that the card is for, if the resident has come from it. */
  plate?: string;
}

/** An application for a monthly card: what there is to choose from, and what the resident has picked by its label. */
export class CardApplication {
  readonly rooms: Loaded<Rooms>;
  readonly plates: Loaded<Plates>;
  readonly rates: Loaded<Rates>;
  pickedRoom = "";
  /**
   * Kept as mere text and not looked up in `plates`, so a plate that the resident came with stays
   * chosen even when the list fails.
   */
  plate: string;
  pickedRate = "";

  constructor(
    private readonly params: CardParams,
    refused: (answer: Refused) => void,
  ) {
    const { xid, unitId, park } = params;
    this.plate = params.plate || "";
    const { PropertyRequestGetUserCardWithRight } = HOUSEAUTH_URL;
    this.rooms = new Loaded(
      () => recorded(postCar<Rooms>(PropertyRequestGetUserCardWithRight, { xid, unitId }, text200)),
      refused,
    );
    // A missing id and a 0, as number or text, go out as an empty text; "101" stays as it is.
    const knownPark = String(park ?? 0) === "0" ? "" : park;
    this.plates = new Loaded(() => askPlates({ ...params, park: knownPark }), refused);
    // A car park without rates may leave everything out.
    const rule: SuccessRule = reply => succeeded(reply) || Array.isArray(reply.data?.parks);
    this.rates = new Loaded(
      () => recorded(postCar<Rates>(CAR_URL.GetPayParkList, { xid, unit: unitId }, rule)),
      refused,
    );
    // The page hands on `send` and the pick methods without their object, so they must stay bound
    // to it.
    makeStore(this, { plain: ["params", "rooms", "plates", "rates"] });
  }

  private get offeredRooms(): CardRightRoom[] {
    return listFrom(this.rooms.data?.rooms).filter(room => mayApply(room, this.params.unitId));
  }

  /**
   * Of the car parks in the reply only the first one's rates are offered.
   */
  private get offeredRates(): ParkRate[] {
    return listFrom(this.rates.data?.parks?.[0]?.rates);
  }

  get roomLabels(): string[] {
    return this.offeredRooms.map(roomLabel);
  }

  get plateLabels(): string[] {
    const free = listFrom(this.plates.data?.plates).filter(plate => plate.status === 0 && !isShared(plate));
    return free.map(({ plate = "" }) => plate);
  }

  get rateLabels(): string[] {
    return this.offeredRates.map(rateLabel);
  }

  /** The first one until the resident picks another. */
  get room(): CardRightRoom | undefined {
    // A label that is no longer offered falls back to the first house. Where two houses share a
    // label, the last of them is taken.
    return this.offeredRooms.findLast(room => roomLabel(room) === this.pickedRoom) ?? this.offeredRooms[0];
  }

  /**
   * Unlike the house, no rate is assumed. The label contains the price, so a pick is also lost
   * when the rates come anew with another price, and `missing` then asks for it again.
   */
  get rate(): ParkRate | undefined {
    return this.offeredRates.findLast(rate => rateLabel(rate) === this.pickedRate);
  }

  pickRoom(label: string): void {
    this.pickedRoom = label;
  }

  pickPlate(plate: string): void {
    this.plate = plate;
  }

  pickRate(label: string): void {
    this.pickedRate = label;
  }

  get missing(): string | undefined {
    if (!this.rate) return "亲，请选择车位类型";
    if (!this.plate) return "亲，请选择车牌";
    return this.room ? undefined : "亲，请选择房屋";
  }

  /**
   * `type` in the request is the rate's `index`; the rate's own `type` tells just indoors from
   * outdoors.
   */
  send() {
    const { xid, park, telephone } = this.params;
    const { name, room_name: room, building_name: build, rid: room_id } = whole(this.room ?? {});
    const body = {
      xid,
      park,
      plate: this.plate,
      type: this.rate?.index,
      name,
      room,
      build,
      room_id,
      telephone,
    };
    return postCar(CAR_URL.PayCards, body, succeeded);
  }
}
