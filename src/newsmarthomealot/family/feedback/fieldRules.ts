/** What may not stand in a field, also in the middle of a pasted text. */
const foreign = {
  // Emoji and everything else that the servers' store can't hold.
  complaintContent:
    /[^\r\n\u0020-\u007e\u0080-\u00be\u2000-\u201f\u2022\u2026\u20ac\u2e80-\ua4cf\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef]/g,
  contactName: /[\f\n\r\t\v]/g,
  contactEmail: /[^A-Za-z0-9_@.]/g,
  contactPhone: /[^0-9-]/g,
};

export type TextField = keyof typeof foreign;

export const allowedText = (field: TextField, typed: string): string => typed.replace(foreign[field], "");

const email = /\w+(\.\w+)*@\w+(\.\w+)+/;
const phone = /^1[34578]\d{9}$/;

/** The first thing that keeps the form from being sent, in the resident's words. */
export function faultIn({ complaintContent, contactEmail, contactPhone }: Record<TextField, string>) {
  if (!complaintContent.trim()) return "意见内容不能为空，请修改后再次提交";
  if (contactEmail && !email.test(contactEmail)) return "您填写的联系邮箱格式有误，请修改后再次提交";
  if (contactPhone && !phone.test(contactPhone)) return "你填写的联系电话格式有误，请修改后再次提交";
  return undefined;
}
