/*
 * Taps tiles by their titles and checks which codes reach the host, and in which order; 固话 and 宽带
 * share one code.
 */
import { callsOf, open, tap } from "../../../test/kit";

test("each utility is paid in the host, in any order and as often as a resident likes", async () => {
  const phone = open({ route: "AliPayPage" });
  for (const title of ["水费", "电费", "燃气费", "有线电视", "固话", "宽带", "宽带"]) await tap(title);
  expect(callsOf(phone, "NetworkManager.lifePayForAlpay").flat()).toEqual([
    "WATER",
    "ELECTRIC",
    "GAS",
    "CATV",
    "COMMUN",
    "COMMUN",
    "COMMUN",
  ]);
});
