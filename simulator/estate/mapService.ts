import settings from "../settings.json";
import type { Service } from "./service";

/** Another company's map: its own replies, and an access key in place of our signature. */
export const mapService: Service = app => {
  const get = (path: string, answer: (query: Record<string, string>) => unknown) =>
    app.get(path, context => {
      const { ak, ...query } = context.req.query();
      if (ak !== settings.APP_MAP_KEY) return context.json({ status: 240, message: "APP服务被禁用" });
      return context.json({ status: 0, result: answer(query) });
    });

  get("/geoconv/v1/", ({ coords = "" }) => {
    const [x, y] = coords.split(",").map(Number);
    return [{ x: x + 0.0114, y: y + 0.0032 }];
  });
  get("/geocoder/v2/", () => ({ formatted_address: "广东省深圳市南山区科苑南路锦绣花园3栋" }));
};
