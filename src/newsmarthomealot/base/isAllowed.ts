/** Whether a list lets the user use one of its items: services send `auth` as a number, a text or a truth value. */
export const isAllowed = ({ auth }: { auth?: unknown }): boolean => Number(auth) === 1;
