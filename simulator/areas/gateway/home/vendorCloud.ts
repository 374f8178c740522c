import type { Service } from "../../../estate/service";

/** How the cloud writes down that phones with this app hear of a device. */
const APP = 23;

/** The cloud of the gateways' maker: which devices' news it sends to phones. */
export const vendorCloud: Service = (app, state) => {
  app.post("/c2/jpush.php", async context => {
    const { userNo, userPass, uid, pushoption } = Object.fromEntries(
      new URLSearchParams(await context.req.text()),
    );
    const gateway = state().gatewayHomes.gateway(userNo);
    if (!gateway || gateway.password !== userPass) return context.json({ ErrorMsg: "Password error" });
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
