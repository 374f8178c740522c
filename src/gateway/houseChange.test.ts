/*
 * Checks that an operation of several steps stops when the resident's house changes between two of
 * them. Each operation is started against the simulator with its first answer held back, the
 * current house is replaced while that answer is pending, and the requests are counted before and
 * after. No request may be added, and the operation has to end with an answer that isn't ok.
 */
import { gatewayHouses } from "../../simulator/host/houses";
import type { Simulator } from "../../simulator/Simulator";
import { callsOf, pass, simulate } from "../../test/kit";
import type { Answer } from "../common/Requests";
import { FB, replaceFB } from "../smartHome/FB";
import { FeebiIrDeviceModel } from "./ir/remotes/FeebiIrDeviceModel";
import { TaskEdit } from "./scenes/automations/editor/TaskEdit";
import { type AddingParams, addToScene } from "./scenes/editor/scene/addToScene";
import { FeebiSceneVm } from "./scenes/editor/scene/FeebiSceneVm";

const OWN = "own-house";
/**
 * In milliseconds. The house changes at 1000, halfway to the held-back answer.
 */
const LATE = 2000;

/** Before an automation is changed the gateway is asked for its names. */
function openTask(phone: Simulator): TaskEdit {
  const edit = new TaskEdit({ taskName: "夜归", taskId: 1 });
  edit.info.setTimer({ workMode: 31, h: 8, m: 0 });
  edit.info.setScene({ senceID: 1, senceName: "回家" });
  // Has to be in place before the caller starts saving or deleting, since that is what asks for
  // it.
  phone.answer("DevovuVazaroz.request 600", { data: [{ taskName: "夜归", taskId: 1 }], delay: LATE });
  return edit;
}

/** Two devices on their way into a new scene; gives the answers that the resident is told of. */
function addTwo(phone: Simulator): Promise<Answer<unknown>[]> {
  const senceVm = new FeebiSceneVm({ senceID: "", senceName: "" }, true);
  const params: AddingParams = { senceVm, senceName: "午睡" };
  const answers: Promise<Answer<unknown>>[] = [];
  const submit = async (request: Promise<Answer<unknown>>) => void answers.push(request);
  // A bare object takes the place of the screen. The cast hides the members it lacks, so if
  // addToScene comes to use another one, that shows at run time and not in the type check.
  const page = { params, submit, closeScreen() {} } as unknown as Parameters<typeof addToScene>[0];
  phone.answer("DevovuVazaroz.request 311", { data: [], times: 2 });
  phone.answer("DevovuVazaroz.request 303", { data: { senceID: 7, senceName: "午睡" }, delay: LATE });
  for (const uId of [1, 2]) addToScene(page, { uId }, true);
  // Promise.all reads the array at once, so both answers are in it only if addToScene calls submit
  // before it first waits. The table below takes the second one, `[1]`.
  return Promise.all(answers);
}

const remote = { deviceNo: "0,1", deviceName: "电视", deviceType: 1 };

/** Operations of several steps, of which the first has gone out. */
const operations: [name: string, run: (phone: Simulator) => Promise<unknown>][] = [
  ["an automation is saved", phone => openTask(phone).save()],
  ["an automation is deleted", phone => openTask(phone).delete()],
  ["a scene gets two devices", async phone => (await addTwo(phone))[1]],
  [
    "a remote is added under an unknown repeater",
    phone => {
      // 432 is the answer for a repeater that isn't registered. Registering it would be the next
      // step, and that is what must not go out.
      phone.answer("infrared/add", { code: "432", delay: LATE });
      return new FeebiIrDeviceModel().addIrDevice(remote, "1");
    },
  ],
];

test.each(operations)("the house changes while %s: the rest reaches no other house", async (_, run) => {
  const phone = simulate();
  replaceFB({ xid: "x", roomCode: OWN, isAddMaster: true });
  const asked = () => [
    ...callsOf(phone, "DevovuVazaroz.request"),
    ...callsOf(phone, "NetworkManager.request"),
  ];
  // Not awaited yet: the house has to change while the operation is still under way.
  const outcome = run(phone);
  await pass(LATE / 2);
  const before = asked().length;
  replaceFB({ ...FB(), roomCode: gatewayHouses.parents.rid });
  // 5000 ms after the start, long past the answer at 2000, so a further step would have been
  // counted by now.
  await pass(2 * LATE);
  expect(asked()).toHaveLength(before);
  expect(await outcome).toMatchObject({ ok: false });
});
