/*
 * Creates the one phone that the page renders, puts it on `window` for scripts, and opens whatever
 * the address asks for.
 */
import { createRoot } from "react-dom/client";
import type { Opening } from "../host/Host";
import { BrowserPhone } from "./BrowserPhone";
import { PhonePage } from "./PhonePage";

declare global {
  interface Window {
    simulator: BrowserPhone;
  }
}

const phone = new BrowserPhone();
window.simulator = phone;

createRoot(document.getElementById("page") as HTMLElement).render(<PhonePage phone={phone} />);

// "/?keyPage=MyMSgCenter&os=ios" opens a function at once, "/?route=AloTCurtains" a screen; other fields become launch
// properties.
const { os, params, ...asked } = Object.fromEntries(new URLSearchParams(window.location.search));
// `os` alone opens nothing. Values arrive unchecked, and `params` that isn't JSON throws here,
// after rendering was requested.
if (asked.keyPage || asked.route) {
  phone.open({
    ...(asked as Opening),
    params: params && JSON.parse(params),
    phone: { os: os === "ios" ? "ios" : "android" },
  });
}
