import settings from "../settings.json";
import type { Service } from "./service";

/** Another company's map: its own replies, and an access key in place of our signature. */
export const mapService: Service = app => {
  app.get("/geoconv/v1/", context => {
    const { ak, coords = "" } = context.req.query();
    const [x, y] = coords.split(",").map(Number);
    if (ak !== settings.APP_MAP_KEY) return context.json({ status: 240, message: "APP服务被禁用" });
    return context.json({ status: 0, result: [{ x: x + 0.0114, y: y + 0.0032 }] });
  });
  app.get("/geocoder/v2/", context => {
    if (context.req.query("ak") !== settings.APP_MAP_KEY)
      return context.json({ status: 240, message: "APP服务被禁用" });
    return context.json({
      status: 0,
      result: { formatted_address: "广东省深圳市南山区科苑南路锦绣花园3栋" },
    });
  });
};
