import { answering, type Service } from "../../estate/service";

const paths = {
  edition: "/tessel-ecommunity-api/outapi/payEdition",
  phone: "/app/tools",
};

/** What both editions ask of a community before anything is paid. */
export const offices: Service = (app, state) => {
  // Only the text "1" names the second edition.
  answering(app, paths.edition).post("/getPayEdition", ({ unitId }) =>
    state().lifePay.office(unitId).edition === 2 ? "1" : "2",
  );

  answering(app, paths.phone).post("/myip", () => state().lifePay.publicIp);
};
