/*
 * Serves applications for passes and the lists of them. An application is checked for
 * completeness, turned into a `PassWish` with the house's own data, and handed to `Passes`, where
 * it waits for the office. Queries go through `own`, so they show only what the resident applied
 * for. Passes for going out or coming home and journeys to work share one store, but are listed by
 * different routes.
 */
import { people } from "../../estate/home/people";
import { pageOf } from "../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../estate/service";
import { type HouseCodes, namedHouse } from "./Household";
import { isPending, type Passes, PassStatus, PassType, type PassWish, type StoredPass } from "./Passes";

type Body = Record<string, unknown>;

/**
 * Journeys to work are missing here because the applicant states their frequency; `wishOf` then
 * falls back to the request.
 */
const frequencies: Record<number, string> = {
  [PassType.entryAndExit]: "每天限出入2次",
  [PassType.returnHome]: "仅限使用1次",
};

/** What an application of each kind must tell besides the person and the house. */
const needed: Record<number, string[]> = {
  [PassType.entryAndExit]: ["reason", "destination", "familyMemberId"],
  [PassType.returnHome]: ["destination", "outTime", "entryTime", "familyMemberId", "stayPlaceList"],
  [PassType.returnToWork]: [
    "frequency",
    "outDateBegin",
    "outDateEnd",
    "outTimeBegin",
    "outTimeEnd",
    "proveImg",
  ],
};

/**
 * Names only the first missing field, in the order of the list: person and house, then the kind's
 * own fields, then those added by rules.
 */
function checkComplete({ passes, body }: { passes: Passes; body: Body }): void {
  const passType = Number(body.passType);
  const fields = ["name", "telephone", "roomNo", ...(needed[passType] ?? [])];
  if (passType === PassType.entryAndExit) {
    // An unknown community is refused here. With `needPic` 0 and `authRealname` 1, the photo is
    // demanded but the card's number is not.
    const { needPic, authRealname } = passes.controlOf(String(body.unitId));
    if (needPic === 0) fields.push("imgUrl");
    if (authRealname === 0) fields.push("idcardNo");
  }
  // Whoever comes home tells either the public transport used or the plate of the car, so just one
  // of the two is required.
  if (passType === PassType.returnHome)
    fields.push(body.publicTrafficList ? "publicTrafficList" : "driveCarPlate");
  const missing = fields.find(field => !body[field]);
  if (missing) throw new Refusal("500", `申请信息不完整：${missing}`);
}

function wishOf(body: Body): PassWish {
  // Refuses codes that don't belong together. The names and the address are then taken from the
  // house, not from the request.
  const house = namedHouse(body as unknown as HouseCodes);
  const passType = Number(body.passType);
  // A missing or null field becomes an empty text, which `|| undefined` below turns into an absent
  // one where that matters. Times get seconds: "08:30" becomes "08:30:00".
  const text = (field: string) => String(body[field] ?? "");
  return {
    userId: text("createBy"),
    unitId: house.uid,
    passType,
    applyType: Number(body.applyType),
    familyMemberId: text("familyMemberId") || undefined,
    name: text("name"),
    telephone: text("telephone"),
    address: house.address ?? "",
    unitName: house.unit_name,
    buildingName: house.building_name,
    roomName: house.room_name,
    frequency: frequencies[passType] ?? text("frequency"),
    proveImg: text("proveImg"),
    driveCarPlate: text("driveCarPlate") || undefined,
    ...(passType === PassType.returnToWork && {
      outDateBegin: text("outDateBegin"),
      outDateEnd: text("outDateEnd"),
      outTimeBegin: `${text("outTimeBegin")}:00`,
      outTimeEnd: `${text("outTimeEnd")}:00`,
      homeIsolation: Number(body.homeIsolation),
    }),
  };
}

/** Passes for residents who go out, come home from afar, or travel to work. */
export const passService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/ncov/pass-voucher");
  const passes = () => state().passes;
  // Another account gets an empty list instead of a refusal, so `ownPass` answers it with 404.
  const own = (userId: unknown): StoredPass[] =>
    userId === people.resident.hostUserId ? passes().all.filter(pass => pass.userId === userId) : [];

  function ownPass({ userId, id }: Body): StoredPass {
    // Compared as texts, so an id matches whether it arrives as 5001 or "5001".
    const pass = own(userId).find(one => String(one.id) === String(id));
    if (!pass) throw new Refusal("404", "凭证不存在");
    return pass;
  }

  const journeys = (userId: unknown) => own(userId).filter(pass => pass.passType === PassType.returnToWork);

  post("/query", ({ userId, unitId }) => {
    const shown = own(userId).filter(
      pass => pass.unitId === unitId && pass.passType !== PassType.returnToWork,
    );
    const isValid = (pass: StoredPass) => pass.entryRecordStatus === PassStatus.valid;
    // The history holds everything that isn't valid, thus waiting passes as well as refused,
    // deleted and expired ones.
    return { validList: shown.filter(isValid), historyList: shown.filter(pass => !isValid(pass)) };
  });

  post("/query-detail", ownPass);
  post("/del", body => passes().remove(ownPass(body)));

  post("/member-list", body => {
    const passType = Number(body.passType);
    // Coming home is applied for in one's own name for anybody in the house.
    const fits = (type: number) =>
      passType === PassType.returnHome || (type === 0) === (Number(body.applyType) === 1);
    // With `applyType` 1 only the resident, type 0, fits; with any other, only the rest of the
    // family. Those who already wait for or hold a pass of this kind are left out, because `apply`
    // would refuse them.
    return state()
      .household.membersOf(body)
      .filter(({ id, type }) => fits(type) && !passes().holds(id, passType));
  });

  post("/add", body => {
    if (body.createBy !== people.resident.hostUserId) throw new Refusal("500", "请重新登录");
    checkComplete({ passes: passes(), body });
    // Journeys need no `familyMemberId`, so the check in `apply` may not cover them. Only a
    // waiting one blocks the next; after a decision, the resident can apply again.
    if (Number(body.passType) === PassType.returnToWork && journeys(body.createBy).some(isPending))
      throw new Refusal("500", "存在已提交凭证");
    passes().apply(wishOf(body));
  });

  post("/check-returnwork", ({ userId }) => journeys(userId).some(isPending));

  post("/query-returnwork", ({ userId, pageNo, pageSize }) => pageOf(journeys(userId), pageNo, pageSize));

  // These are the same rules that `checkComplete` applies, so the form can ask for what will be
  // demanded.
  answering(app, "/tessel-ecommunity-api/outapi/illnesses-control").post("/detail", ({ unitId }) =>
    passes().controlOf(unitId),
  );
};
