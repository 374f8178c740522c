import { whileLoggedIn } from "../../../../newsmarthomealot/home/base/FB";

/**
 * The promise's value while the home shows the house that it shows now. Once the home has turned to another, nothing more
 * comes: what stands after the `await` never runs.
 */
export const inThisHouse = whileLoggedIn;
