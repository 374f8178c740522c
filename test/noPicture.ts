/**
 * Gives whoever imports it an empty string as default export.
 */
export default "";
