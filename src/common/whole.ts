/**
 * A record as whoever has sent it wants it back. What came as null holds nothing here, and goes missing on the way out;
 * in this copy it is null again.
 */
export const whole = <T>(sent: T): T =>
  JSON.parse(JSON.stringify(sent, (_, value) => value ?? null) ?? "null");
