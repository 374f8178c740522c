/** Whether a new pay password isn't too easily guessed: six equal digits, 123456 or 654321. 9 and 0 aren't neighbours. */
export function _checkPwdFormat(password: string): boolean {
  const steps = [...password].slice(1).map((digit, place) => Number(digit) - Number(password[place]));
  return ![0, 1, -1].some(even => steps.every(step => step === even));
}
