import { COMMUNITY, RESIDENT } from "../../estate/home/people";
import { answering, type Service } from "../../estate/service";
import { housings } from "../../host/houses";

/** A resident may apply for a card in the name of a house whose door they open. */
const OPENS_DOOR = 5;

const [, , office] = housings.several;

const rightsRooms = housings.several.map(({ uid, rid, unit_name, building_name, room_name, name }) => ({
  unit_id: uid,
  rid,
  unit_name,
  building_name,
  room_name,
  name,
  status: rid === office.rid ? 2 : OPENS_DOOR,
}));

/** What the community's services know for the car park: settings, houses, accounts. */
export const residentService: Service = (app, state) => {
  const settings = answering(app, "/tessel-app-api/app/main");
  settings.get("/getUserConfig", ({ xid, type }) => ({ text: state().userSettings[`${xid} ${type}`] }));
  settings.get("/setUserConfig", ({ xid, type, text }) => {
    state().userSettings[`${xid} ${type}`] = text;
  });

  answering(app, "/tessel-app-api/app/basedata").post("/getCityPlateNumPrefixByUnitId", ({ unitId }) =>
    unitId === COMMUNITY ? "粤B" : "",
  );

  answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/door").post(
    "/getUserCardWithRight",
    ({ xid }) => ({ rooms: xid === RESIDENT ? rightsRooms : [] }),
  );

  answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wyfw").get("/findBankcardInfo", ({ unitId }) =>
    unitId === COMMUNITY
      ? {
          bankName: "瑞丰银行深圳分行",
          bankAccount: "6217 0000 1234 5678 901",
          payee: "锦绣花园物业服务中心",
        }
      : undefined,
  );
};
