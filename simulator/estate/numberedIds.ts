// Ids are numbers to some hosts and servers, and texts to others. Here they are words. In the household "numbered" each
// has a number: replies and the host's lists tell it as one, what a function is opened with and pushed messages as a
// text. Whoever is asked understands both. Screens that are opened by themselves still begin with the words.

const FIRST = 8_000_000_000;
const numbered: string[] = [];

/** A value of a JSON text, or of one that stands in it as a text. A house that is bound to a home has two ids in one. */
const ID = /(\\*")(unit-\d+)?((?:unit|room|building|xid|user|aiot|group)-[^"\\]+)\1(?!:)/g;

function numberOf(id: string): number {
  if (!numbered.includes(id)) numbered.push(id);
  return FIRST + numbered.indexOf(id);
}

export const idsAsTexts = (json: string): string =>
  json.replace(ID, (_, quote, unit, id) => `${quote}${unit ? numberOf(unit) : ""}${numberOf(id)}${quote}`);

export const idsAsNumbers = (json: string): string =>
  json.replace(ID, (text, _, unit, id) => (unit ? idsAsTexts(text) : String(numberOf(id))));

const idOf = (number: string | number): string | undefined => numbered[Number(number) - FIRST];

/** What a JSON text says, in the words that are used here. */
// biome-ignore lint/suspicious/noExplicitAny: each request has a body of its own form
export const understood = (json: string): any =>
  JSON.parse(json, (_, value) => {
    if (typeof value === "number") return idOf(value) ?? value;
    if (typeof value !== "string") return value;
    // In a JSON text that stands in the text a number takes the quotes of its name.
    return value
      .replace(/(\\*"):(80{7}\d\d)/g, "$1:$1$2$1")
      .replace(/80{7}\d\d/g, number => idOf(number) ?? number);
  });
