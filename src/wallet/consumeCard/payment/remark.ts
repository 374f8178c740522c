/** Letters, digits, common ideographs, and the punctuation that the card's issuer can store. */
const storable =
  /^[A-Za-z0-9\u4e00-\u9fa5!#$&'()*,./:;<=>?@[\]^_`{|}~\u2014\u2018\u201c\u201d\u2026\u3001\u3002\u3010\u3011\uff01\uff08\uff09\uff0c\uff1a\uff1b\uff1f\uffe5]*$/;

/** Blanks around the remark don't matter, those within do. */
export const isStorable = (remark: string): boolean => storable.test(remark.trim());
