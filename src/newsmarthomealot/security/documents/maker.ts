import { settings } from "../../../shell/network/Settings";

/** Who stands behind the agreements. */
export const maker = {
  company: settings.APP_COMPANY_NAME,
  shortName: "Corvane",
  product: settings.APP_PRODUCT_NAME,
  hotline: settings.APP_SERVICE_HOTLINE,
  signingPlace: settings.APP_SIGNING_PLACE,
};
