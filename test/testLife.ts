/** Grows with each test that ends. */
let ended = 0;
let lastStep: Promise<unknown> = Promise.resolve();

/**
 * A step of the running test. One that has run out of time would go on beside the next test; it ends with the step that
 * it was at.
 */
export async function step(work: () => Promise<unknown>): Promise<void> {
  const begun = ended;
  lastStep = work();
  await lastStep;
  if (begun !== ended) await new Promise(() => {});
}

afterEach(async () => {
  ended += 1;
  await lastStep.catch(() => {});
});
