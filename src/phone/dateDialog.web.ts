/**
 * Sends the earliest day as milliseconds and turns the answer back into a Date.
 */
export async function askDate(earliest?: Date): Promise<Date | undefined> {
  const time = await globalThis.simulatedPhone.askDate(earliest?.getTime());
  return time === undefined ? undefined : new Date(time);
}
