const LABEL = "0-9a-z_!~*'()\\-";
const USER = "[0-9a-z_!~*'().&=+$%-]+";
const PATH = "[0-9a-z_!~*'().;?:@&=+$,%#-]+";
/** What a dot leaves out, too. */
const LINE_BREAKS = "\\n\\r\\u2028\\u2029";

// Any character may stand for a dot in these names. A name that ends its labels with a character of theirs could be cut
// up in countless ways, so such labels are read in one run: else a long address would block the app.
const NUMBERS = "(?:[0-9]{1,3}.){3}[0-9]{1,3}";
const LABELS = `(?:[${LABEL}]+[^${LABEL}${LINE_BREAKS}])*(?:[${LABEL}]{2,})?`;
const NAME = `${LABELS}(?:[0-9a-z][0-9a-z-]{0,61})?[0-9a-z].[a-z]{2,6}`;

const webAddress = new RegExp(
  `^(?:(?:https|http|ftp|rtsp|mms)?://)?(?:(?:${USER}: )?${USER}@)?(?:${NUMBERS}|${NAME})` +
    `(?::[0-9]{1,4})?(?:/?|(?:/${PATH})+/?)$`,
);

/** Whether a text is a web address, as the property office writes them: without capital letters. */
export const isURL = (text: string): boolean => !/[A-Z]/.test(text) && webAddress.test(text);
