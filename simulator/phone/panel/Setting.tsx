import { observer } from "mobx-react";
import { Choice } from "./Choice";
import { change } from "./change";

interface Props<T extends object, Name extends keyof T> {
  title: string;
  of: T;
  field: Name;
  /** What each value is called. */
  options: Record<`${Extract<T[Name], string | number | boolean>}`, string>;
}

/** A choice of the control panel that shows a field of something, and sets it. */
export const Setting = observer(function Setting<T extends object, Name extends keyof T>({
  title,
  of,
  field,
  options,
}: Props<T, Name>) {
  const value = of[field];
  const set = (text: string) =>
    change(of, { [field]: typeof value === "string" ? text : JSON.parse(text) } as Partial<T>);
  return <Choice<string> title={title} options={options} value={String(value)} onChange={set} />;
});
