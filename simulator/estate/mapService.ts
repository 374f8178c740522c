/*
 * Answers two map requests with made-up results: a conversion that shifts a point by a fixed
 * offset, and a geocoder that gives one address whatever is asked. `withKey` checks the key before
 * either runs.
 */
import settings from "../settings.json";
import { answering, envelopes, Refusal, type Service } from "./service";

type Query = Record<string, string>;

/** Another company's map: its own replies, and an access key in place of our signature. */
export const mapService: Service = app => {
  const withKey =
    (answer: (query: Query) => unknown) =>
    ({ ak, ...query }: Query) => {
      if (ak !== settings.APP_MAP_KEY) throw new Refusal(240, "APP服务被禁用");
      return answer(query);
    };

  answering(app, "/geoconv", envelopes.map).get(
    "/v1/",
    withKey(({ coords = "" }) => {
      const [x, y] = coords.split(",").map(Number);
      // "113.9,22.5" becomes about 113.9114 and 22.5032.
      return [{ x: x + 0.0114, y: y + 0.0032 }];
    }),
  );
  answering(app, "/geocoder", envelopes.map).get(
    "/v2/",
    withKey(() => ({ formatted_address: "广东省深圳市南山区科苑南路锦绣花园3栋" })),
  );
};
