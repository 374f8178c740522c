import { due, type OrderedAnswer } from "../estate/Orders";
import { envelopes } from "../estate/service";

/** Lets an operation of the host answer as ordered. Where the order only delays, the call itself comes later. */
export async function orderedCall(
  order: OrderedAnswer,
  args: unknown[],
  call: (args: unknown[]) => unknown,
): Promise<unknown> {
  await due(order);
  if (order.lost) return call(args.map(argument => (typeof argument === "function" ? () => {} : argument)));
  const reply = replyOf(order);
  if (!reply) return call(args);
  const told = reply.map(asText);
  const callback = args.findLast(argument => typeof argument === "function");
  if (typeof callback === "function") callback(...told);
  else if (told[0] !== null) throw told[0];
  return told[1];
}

/** Error and result; nothing where the order tells neither. */
function replyOf({ error, result, text, code, msg, data }: OrderedAnswer): [unknown, unknown?] | undefined {
  if (error !== undefined) return [error];
  if (result !== undefined || text !== undefined) return [null, result ?? text];
  if (code === undefined && msg === undefined && data === undefined) return undefined;
  return [null, envelopes.usual.wrap(code ?? "200", msg ?? "", data)];
}

/** The host tells records as JSON text, and plain values as they are. */
const asText = (value: unknown): unknown =>
  value && typeof value === "object" ? JSON.stringify(value) : value;
