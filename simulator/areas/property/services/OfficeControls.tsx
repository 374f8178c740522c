import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Section } from "../../../phone/panel/Section";
import { OrderControls } from "./OrderControls";
import { SheetControls } from "./SheetControls";

/** The property office at work: it moves orders and release sheets on, and the resident hears of it. */
export const OfficeControls = observer(function OfficeControls({ phone }: { phone: BrowserPhone }) {
  // The servers' state can't be followed. What changes it are households, requests and the office, which always tells.
  void [phone.servers.household, phone.requests.length, phone.host.notification];
  const { serviceOrders, releaseSheets } = phone.estate;
  return (
    <>
      <Section title="Service orders" about="the office accepts, finishes, closes">
        <OrderControls phone={phone} orders={serviceOrders} />
      </Section>
      <Section title="Release sheets" about="owner, office and gate agree or refuse">
        <SheetControls phone={phone} sheets={releaseSheets} />
      </Section>
    </>
  );
});
