const HELD_FOR = 500;

/** The same answer, late enough for the indicator of a pull to be seen. */
export async function heldBack<T>(answer: Promise<T>): Promise<T> {
  const value = await answer;
  await new Promise(resolve => setTimeout(resolve, HELD_FOR));
  return value;
}
