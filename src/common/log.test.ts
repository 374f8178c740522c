/*
 * Sends secrets through `log` as named fields, nested JSON, a query string and overlong text, then
 * searches the recorded `NetworkManager.logMsg` calls.
 */
import { callsOf, simulate } from "../../test/kit";
import { log } from "./log";

test("no secret reaches the log, wherever it stands", () => {
  const phone = simulate();
  log("request", {
    userId: "u1",
    code: "200",
    payPassword: "135790",
    doorPW: "864209",
    data: { smsCode: 4711, idCard: "11010519491231002X", bankCardNo: "6222021234567890123", token: "t0k3n" },
    body: JSON.stringify({ wifiPwd: "home1234", name: "客厅" }),
  });
  log("GET https://e/login?password=0c9669ec677a29edba9daea8a68227df&name=1380&imei=1", {});
  log('told {"idCode":"X 77","by":110105194912310021}');
  // These 9980 characters leave 20 before the cut at 10,000. The name takes ten, so the value
  // loses its closing quote or its last digits.
  const long = "家 ".repeat(4990);
  log(`${long}"doorPW":"#97531#97531#97531#97531"`);
  log(`${long}identity: 440301199001011234`);
  const text = JSON.stringify(callsOf(phone, "NetworkManager.logMsg"));
  for (const secret of [
    "135790",
    "864209",
    "4711",
    "002X",
    "6222021",
    "t0k3n",
    "home1234",
    "0cc175b9",
    "77",
    "110105194912310021",
    "97531",
    "440301",
  ])
    expect(text).not.toContain(secret);
  for (const plain of ["u1", "200", "客厅", "name=1380", "imei=1"]) expect(text).toContain(plain);
});
