import type { ChangeEvent } from "react";

interface Props {
  name: string;
  title: string;
  placeholder: string;
}

/** A field for JSON, or for nothing. Its form isn't sent with anything else in it. */
export const JsonField = ({ name, title, placeholder }: Props) => (
  <input name={name} title={`${title}, as JSON`} placeholder={placeholder} onChange={check} />
);

function check({ target }: ChangeEvent<HTMLInputElement>): void {
  target.setCustomValidity(isJson(target.value) ? "" : "This isn't JSON.");
}

function isJson(text: string): boolean {
  try {
    JSON.parse(text || "null");
    return true;
  } catch {
    return false;
  }
}
