import { FormHouse } from "../../common/houses/FormHouse";
import { makeStore } from "../../common/makeStore";
import type { Params } from "../../common/Navigation";
import { FormPhotos } from "../../common/photos/FormPhotos";
import { type Answer, any200, post } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { imageFields } from "../forms/imageFields";
import { TypeChoice } from "../forms/TypeChoice";

/** What the lists of orders hand to their forms. */
export interface OrderFormParams extends Params {
  xid?: string;
  /** The community whose office gets the order, whichever house it is about. */
  unitId?: string;
  realName?: string;
  telephone?: string;
  /** Reloads the list. */
  onRefreshCallback?(): void;
}

/** Who sends an order. */
type Resident = Pick<OrderFormParams, "xid" | "realName" | "telephone">;

/** How the office tells an order that a resident has sent from the app. */
const fromApp = { orderSource: 0, eventSourceChannel: 1, eventSourceType: 1 };

/** What a resident writes to the property office, in any of its forms. */
export class OrderDraft {
  readonly house = new FormHouse();
  readonly photos: FormPhotos;
  readonly types: TypeChoice;
  detail = "";

  constructor(
    life: ScreenLife,
    private readonly projectType: number,
  ) {
    this.photos = new FormPhotos(life);
    this.types = new TypeChoice(projectType);
    makeStore(this, { plain: ["house", "photos", "types", "projectType"] });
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
    return this.photos.uploadThen(urls => {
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
    });
  }
}
