import type { Context } from "hono";
import type { Service } from "../../../estate/service";
import type { EstateState } from "../../../estate/state";
import type { Gateway } from "../home/Gateway";

/** How the cloud writes down that phones with this app hear of a device. */
const APP = 23;

interface VendorForm {
  /** None when its account or its password is wrong. */
  gateway?: Gateway;
  fields: Record<string, string | undefined>;
}

/** What a form to the cloud asks, and of which gateway. */
export async function vendorForm({ req }: Context, { gatewayHomes }: EstateState): Promise<VendorForm> {
  const { userNo, userPass, ...fields } = Object.fromEntries(new URLSearchParams(await req.text()));
  const gateway = gatewayHomes.gateway(userNo);
  return { gateway: gateway?.password === userPass ? gateway : undefined, fields };
}

/** The cloud of the gateways' maker: which devices' news it sends to phones. */
export const vendorCloud: Service = (app, state) => {
  app.post("/c2/jpush.php", async context => {
    const { gateway, fields } = await vendorForm(context, state());
    if (!gateway) return context.json({ ErrorMsg: "Password error" });
    const { uid, pushoption } = fields;
    if (pushoption !== undefined) {
      gateway.push(Number(uid), pushoption === "1");
      return context.json({ ErrorMsg: "Success" });
    }
    const asked = gateway.pushing.filter(known => uid === undefined || known === Number(uid));
    return context.json({
      total: asked.length,
      item: asked.map(known => ({ uid: known, appsn: APP, pushoption: 1 })),
    });
  });
};
