/*
 * Answers the app's requests about plates, cards and bills from the car park in the estate's
 * state. Handlers that touch a resident's data go through `parkOf`, which refuses a wrong resident
 * or car park before anything is read or changed. Refusals are thrown as `Refusal` with a code and
 * a text. A recharge merely places an order; the payment follows separately through the area's
 * `payable`.
 */
import { COMMUNITY, people, RESIDENT } from "../../estate/home/people";
import { answering, envelopes, Refusal, type Service } from "../../estate/service";
import { resident } from "../../phone/resident";
import { type CarPark, rates } from "./CarPark";

/** The car park's cloud: plates, monthly cards, bills. */
export const carService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-parkcloud-server/outapi/switchapi/tesselApp", envelopes.parking);
  /** The car park that a request names, if the resident parks there. */
  function parkOf({ xid, park }: Record<string, unknown>): CarPark {
    // The park's id is compared as text, so a number in the request matches too.
    if (xid !== RESIDENT || String(park) !== resident.park) throw new Refusal("40000", "您不是该车场的用户");
    // The state is fetched anew for each request rather than kept from the time the service was
    // set up.
    return state().carPark;
  }

  // Two paths share one handler, so both give the same list. The phone number is checked first,
  // and the rest of the body goes on to `parkOf`.
  for (const path of ["/getUserPlateList", "/pkapp_get_user_plate_list"])
    post(path, ({ telephone, ...body }) => {
      if (telephone !== people.resident.mobile) throw new Refusal("40000", "手机号有误");
      return { plates: parkOf(body).plates };
    });

  post("/pkapp_bind_plate", ({ mobile, plate, ...body }) => {
    if (mobile !== people.resident.mobile) throw new Refusal("40000", "手机号有误");
    parkOf(body).bind(plate);
  });
  post("/delUserPlate", ({ plate, ...body }) => parkOf(body).remove(plate));

  post("/pkapp_get_park", ({ unit }) => ({
    parks: unit === COMMUNITY ? [{ park: resident.park, name: "地下停车场", rates }] : [],
  }));

  post("/pkapp_open_card", ({ plate, type, room_id, ...body }) => {
    // A missing or empty room is refused before the resident and the car park are checked, so this
    // refusal wins when both are wrong.
    if (!room_id) throw new Refusal("40010", "请选择房屋");
    parkOf(body).applyForCard(plate, Number(type));
  });

  post("/pkapp_recharge_card", ({ plate, begin, months, ...body }) => {
    const { order, money } = parkOf(body).order(plate, begin, months);
    return { order, money };
  });

  // Pages are counted from 1; the first is also called 0.
  post("/getMonthcardChange", ({ pos, pageSize, ...body }) => {
    // With a page size of 10, positions 0 and 1 both start at bill 0, and position 2 starts at
    // bill 10. A page past the end comes out empty.
    const first = Math.max(Number(pos) - 1, 0) * pageSize;
    const charges = parkOf(body).bills.slice(first, first + pageSize);
    // The list leaves out `detail`, which is fetched for a single bill by the request below.
    return { charges: charges.map(({ detail: _, ...bill }) => bill) };
  });

  post("/getPlateOrderDetail", ({ serialNumber, plateType, ...body }) => {
    // Both the serial number and the kind of bill have to match. The kind is compared as text,
    // since it may come as a number or a string.
    const bill = parkOf(body).bills.find(
      one => one.serialNumber === serialNumber && String(one.cartype) === String(plateType),
    );
    if (!bill) throw new Refusal("40004", "账单不存在");
    return bill.detail;
  });
};
