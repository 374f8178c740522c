import { FormHouse } from "../../common/houses/FormHouse";
import type { PagedList } from "../../common/lists/PagedList";
import { makeStore } from "../../common/makeStore";
import type { Params } from "../../common/Navigation";
import { FormPhotos } from "../../common/photos/FormPhotos";
import { type Answer, any200, post } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { type Filing, filingInto } from "../forms/filingInto";
import { imageFields } from "../forms/imageFields";
import { TypeChoice } from "../forms/TypeChoice";
import type { PraiseRewardItem } from "../orders/PraiseRewardItem";

/** What the lists of orders hand to their forms. */
export interface OrderFormParams extends Params {
  xid?: string;
  /** The community whose office gets the order. */
  unitId?: string;
  realName?: string;
  telephone?: string;
  /** Reloads the list. */
  onRefreshCallback?(): void;
  orders?: PagedList<PraiseRewardItem>;
}

/** Who sends an order. */
type Resident = Pick<OrderFormParams, "xid" | "realName" | "telephone">;

/** How the office tells an order that a resident has sent from the app. */
const fromApp = { orderSource: 0, eventSourceChannel: 1, eventSourceType: 1 };

/** What a list tells of an order besides its type, by the names that the order is sent with. */
const shown = ["detail", "roomCode", "startExpectDate", "expectPersonName", "praisePersonName"] as const;

/** What a resident writes to the property office, in any of its forms. */
export class OrderDraft {
  readonly house: FormHouse;
  readonly photos: FormPhotos;
  readonly types: TypeChoice;
  detail = "";
  private readonly file: Filing<PraiseRewardItem>;

  /** `orders` is the list that the order is to stand in. */
  constructor(
    life: ScreenLife,
    private readonly projectType: number,
    { unitId, orders }: Pick<OrderFormParams, "unitId" | "orders">,
  ) {
    this.house = new FormHouse(unitId);
    this.photos = new FormPhotos(life);
    this.types = new TypeChoice(projectType);
    this.file = filingInto(orders);
    makeStore(this, { plain: ["house", "photos", "types", "file", "projectType"] });
  }

  write(detail: string): void {
    this.detail = detail;
  }

  /** The order's fields for the house that it is about. */
  get houseFields(): object {
    const { bid, building_name, rid, room_name } = this.house.current ?? {};
    return { buildingCode: bid, buildingName: building_name, roomCode: rid, roomName: room_name };
  }

  /** `own` gives the fields that only this kind of order has. It is asked once the photos are uploaded. */
  send({ xid, realName, telephone }: Resident, own: () => object): Promise<Answer<unknown>> {
    const request = (urls: string[]) => {
      const body = {
        ...fromApp,
        xid,
        userName: realName,
        userTel: telephone,
        projectType: this.projectType,
        projectSecondType: this.types.chosen?.itemCode,
        detail: this.detail,
        ...imageFields(urls),
        ...own(),
      };
      return post(ServiceUrlTable.URL_WY2_SERVICE.custappServiceAdd, body, any200);
    };
    return this.file(
      () => this.photos.uploadThen(request),
      order => this.isIt(order, own()),
      [own(), this.photos.paths],
    );
  }

  private isIt(order: PraiseRewardItem, own: Partial<PraiseRewardItem>): boolean {
    const wanted: Partial<PraiseRewardItem> = { ...own, detail: this.detail };
    return (
      order.transMap?.projectSecondType === this.types.chosen?.itemName &&
      // A house's code may be a number to the host, and a text to the office.
      shown.every(field => String(order[field] ?? "") === String(wanted[field] ?? ""))
    );
  }
}
