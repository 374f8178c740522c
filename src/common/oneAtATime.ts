/** The same step, which isn't taken again while the promise that it returned is open. */
export function oneAtATime<Values extends unknown[]>(
  step: (...values: Values) => unknown,
): (...values: Values) => void {
  let underWay = false;
  return (...values) => {
    if (underWay) return;
    const work = step(...values);
    if (!(work instanceof Promise)) return;
    underWay = true;
    work.finally(() => {
      underWay = false;
    });
  };
}
