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

// "/?keyPage=MyMSgCenter&os=ios" opens a function at once; other fields become launch properties.
const { keyPage, os, params, ...props } = Object.fromEntries(new URLSearchParams(window.location.search));
if (keyPage) {
  phone.open({
    ...(props as Opening),
    keyPage,
    params: params && JSON.parse(params),
    phone: { os: os === "ios" ? "ios" : "android" },
  });
}
