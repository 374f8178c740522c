import type { ChangeEvent } from "react";
import { Field } from "./Field";

/** A field for JSON, or for nothing. Its form isn't sent with anything else in it. */
export const JsonField = (props: { name: string; title: string; placeholder?: string }) => (
  <Field {...props} onChange={check} />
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
