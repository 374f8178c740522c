/*
 * Answers the phone's requests about binding a gateway to a house and about who belongs to its
 * gateway home. Handlers check `xid` through `residentOf` or, for what a manager alone may do,
 * `checkManager`; both refuse by throwing. The state they read and change is the house's
 * `HomeRegister`, found by `roomCode`. A person goes from applicant to member by `/user/apply` and
 * `/user/agree`.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import { houseOf } from "../../../host/houses";
import { deciphered } from "../../../host/passwordCipher";
import { checkManager, manages, owns, residentIn, residentOf } from "./resident";

export const FEIBIT = "/tessel-ecommunity-api/outapi/switchapi/app/wygl/feibit";

const applying = { status: 1 };
const inside = { status: 2 };

/** Which gateway is bound to a house, and who may use it. */
export const homeService: Service = (app, state) => {
  const { post } = answering(app, FEIBIT);
  const homes = () => state().gatewayHomes;
  const registerOf = (roomCode: string) => homes().register(roomCode);

  post("/checkgateway", ({ xid, roomCode }) => {
    const user = residentOf(xid);
    const register = registerOf(roomCode);
    const { gateway } = register;
    // An owner counts as inside (2) without being in the member list; others have the status that
    // the register gives.
    return {
      feibitGateway: gateway && { account: gateway.account, pwd: gateway.pwd },
      camera: state().cameras.cameras.some(({ houseId }) => houseId === roomCode),
      currentUserStatus: owns(roomCode) ? 2 : register.statusOf(user),
    };
  });

  post("/gateways", ({ xid, unitId }) => {
    const user = residentOf(xid);
    return homes()
      .registers.filter(({ roomCode }) => houseOf(roomCode)?.uid === unitId)
      .filter(register => manages(register.roomCode) || register.statusOf(user) === 2)
      .flatMap(({ gateway, roomCode }) => (gateway ? [{ account: gateway.account, roomCode }] : []));
  });

  post("/bindgateway", ({ xid, roomCode, account, pwd, gatewayNo }) => {
    checkManager(xid, roomCode);
    const register = registerOf(roomCode);
    const gateway = homes().gateway(account);
    if (register.gateway) throw new Refusal("500", "该房屋已绑定主机");
    // The password arrives enciphered and is compared in plain form. `gatewayNo` has to come in
    // lower case, as only the serial is lowered here.
    if (!gateway || gateway.password !== deciphered(pwd) || gateway.serial.toLowerCase() !== gatewayNo)
      throw new Refusal("500", "主机信息有误");
    // A gateway serves one house at a time.
    if (homes().registerOfGateway(gateway)) throw new Refusal("500", "该主机已绑定其他房屋，请先解绑");
    register.bind({ account, pwd, gatewayNo });
  });

  post("/gateway/del", ({ xid, roomCode }) => {
    checkManager(xid, roomCode);
    const gateway = homes().gatewayIn(roomCode);
    if (!gateway) throw new Refusal("404", "该房屋没有主机");
    // The gateway was looked up before this, since unbinding empties the register's link to it.
    // Rooms, members and applicants stay.
    registerOf(roomCode).unbind();
    gateway.reset();
  });

  post("/users", ({ xid, roomCode }) => {
    residentOf(xid);
    const { members, applicants } = registerOf(roomCode);
    return {
      agreeList: members.map(member => ({ ...member, ...inside })),
      applyList: applicants.map(applicant => ({ ...applicant, ...applying })),
    };
  });

  post("/user/apply", ({ xid, roomCode }) => {
    residentOf(xid);
    registerOf(roomCode).apply(residentIn(roomCode));
  });

  // Dismissing also withdraws an application that is still waiting.
  post("/user/quit", ({ xid, roomCode }) => registerOf(roomCode).dismiss(residentOf(xid)));

  post("/user/agree", ({ xid, roomCode, applyUserId }) => {
    checkManager(xid, roomCode);
    registerOf(roomCode).admit(applyUserId);
  });

  post("/user/del", ({ xid, roomCode, userId }) => {
    // Residents may remove themselves; removing another takes a manager.
    if (userId !== residentOf(xid)) checkManager(xid, roomCode);
    registerOf(roomCode).dismiss(userId);
  });
};
