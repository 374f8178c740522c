export async function askDate(): Promise<Date | undefined> {
  const time = await globalThis.simulatedPhone.askDate();
  return time === undefined ? undefined : new Date(time);
}
