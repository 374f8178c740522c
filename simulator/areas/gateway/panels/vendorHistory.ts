/*
 * Serves two routes that read and clear the device records held in `state().cloudRecords`.
 * `vendorForm` finds the gateway behind each request, and without one the answer is a password
 * error.
 */
import type { Service } from "../../../estate/service";
import { vendorForm } from "../sdk/vendorCloud";
import { RecordType } from "./deviceRecord";

/** What the gateways' maker keeps of their devices. */
export const vendorHistory: Service = (app, state) => {
  app.post("/c2/datahistory.php", async context => {
    const { gateway, fields } = await vendorForm(context, state());
    const device = gateway?.devices.find(({ uId }) => uId === Number(fields.uid));
    if (!gateway || !device) return context.json({ ErrorMsg: gateway ? "No device" : "Password error" });
    const type = Number(fields.type);
    // The form has seconds, the records have milliseconds: 1700 becomes 1700000.
    const [start, end] = [fields.start, fields.end].map(seconds => Number(seconds) * 1000);
    const records = state().cloudRecords.list(gateway, device, type, start, end);
    const openings = {
      Operation: records.map(({ operation }) => operation),
      UserID: records.map(({ user }) => user),
    };
    // The lists are columns of one table: index i in each belongs to the same record. Times go
    // back in whole seconds. Only lock records add who opened and how.
    return context.json({
      Time: records.map(({ time }) => Math.floor(time / 1000)),
      Value: records.map(({ value }) => value),
      ...(type === RecordType.lockState && openings),
    });
  });

  app.post("/c2/datadelhistory.php", async context => {
    const { gateway, fields } = await vendorForm(context, state());
    if (!gateway) return context.json({ ErrorMsg: "Password error" });
    state().cloudRecords.clear(gateway, Number(fields.uid), Number(fields.type));
    return context.json({ ErrorMsg: "Success" });
  });
};
