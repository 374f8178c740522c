import { HouseChoice } from "../../../common/houses/HouseChoice";
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type BillPack, billPacks, packsTotal, sameMonth } from "../../../common/payment/bills/BillPack";
import { HouseDues } from "../../../common/payment/bills/HouseDues";
import type { Yuan } from "../../../common/payment/money";
import { type Answer, any200, get } from "../../../common/Requests";
import type { HouseRecord } from "../../../host/HouseRecord";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

const { promEcCount, replacePay } = ServiceUrlTable.URL_WY2_PAY;

/** The host's parameters, as far as property payment reads them. */
export interface HubParams {
  xid: string;
  /** The community. */
  unitId: string;
  keyPage?: string;
}

/** The house that the resident pays for, its unpaid months, and what they have chosen of these. */
export class PropertyPaymentModel {
  readonly houses: HouseChoice;
  readonly dues: HouseDues<BillPack[]>;
  private readonly coupons = new Loaded<number>(() => get(promEcCount, this.house(), any200));

  constructor(private readonly params: HubParams) {
    this.houses = new HouseChoice(params.unitId);
    this.dues = new HouseDues(this.houses, house => this.askBills(house));
    makeStore(this, { plain: ["houses", "dues", "coupons", "params"] });
  }

  /** Nothing while nobody knows. */
  get PromEcCount(): number | undefined {
    return this.coupons.data;
  }

  get billsData(): BillPack[] {
    return this.dues.data ?? [];
  }

  get chosen(): BillPack[] {
    return this.billsData.filter(({ isSelected }) => isSelected);
  }

  get moneyText(): Yuan {
    return packsTotal(this.chosen);
  }

  /** What tells the server, and the screens after this one, whose bills are meant. */
  house(house = this.houses.current) {
    const { xid, unitId } = this.params;
    return { xid, xqId: unitId, roomCode: house?.rid };
  }

  toggle(pack: BillPack): void {
    pack.isSelected = !pack.isSelected;
  }

  /** The coupons are counted along with it. What the resident has left out stays so until they have paid the rest. */
  private async askBills(house: HouseRecord): Promise<Answer<BillPack[]>> {
    // Another house has others.
    if (!this.dues.isCurrent) this.coupons.take(undefined);
    this.coupons.load();
    const answer = await get<BillPack[]>(replacePay, this.house(house), any200);
    if (!answer.ok) return answer;
    const packs = billPacks(answer.data);
    const before = this.dues.isCurrent ? this.billsData : [];
    for (const pack of packs) pack.isSelected = sameMonth(before, pack)?.isSelected ?? true;
    return { ...answer, data: packs };
  }
}
