/** Products whose values are temperatures or other numbers, which are worded one by one. */
export const HUMITURE_KEY = "e7278228cff34087bd97ea9baf1a27ff";
export const THERMOSTAT_KEY = "e7278228cff34087bd97ea9baf1a27ft";
export const ROBOT_KEY = "60e46168598e41e8bb38953b5eb7e17d";

/** Stands for security sensors, which have no product key. */
export const SECURITY_KEY = "securityService";
