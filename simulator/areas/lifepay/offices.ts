import { answering, type Service } from "../../estate/service";

/** What life payment asks before it shows a bill or pays one. */
export const offices: Service = (app, state) => {
  // Only the text "1" names the second edition.
  answering(app, "/tessel-ecommunity-api/outapi/payEdition").post("/getPayEdition", ({ unitId }) =>
    state().lifePay.office(unitId).edition === 2 ? "1" : "2",
  );

  answering(app, "/app/tools").post("/myip", () => state().lifePay.publicIp);
};
