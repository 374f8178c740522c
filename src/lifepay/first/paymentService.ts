/** The service for bills, their orders and whatever makes them cheaper. */
export const PAYMENT = "tessel-ecommunity-api/outapi/switchapi/app/wygl/payment";
