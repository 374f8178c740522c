/*
 * Joins a labelled input to a list of suggestions and hands all remaining attributes on to the
 * input.
 */
import { type ComponentProps, useId } from "react";

interface Props extends ComponentProps<"input"> {
  title: string;
  suggestions?: string[];
}

/** A labelled text field of the control panel. */
export const Field = ({ title, suggestions = [], ...input }: Props) => {
  // Each field needs its own id, or inputs would share one list.
  const list = useId();
  return (
    <>
      <label>
        {title}
        <input list={list} {...input} />
      </label>
      <datalist id={list}>
        {suggestions.map(suggestion => (
          <option key={suggestion} value={suggestion} />
        ))}
      </datalist>
    </>
  );
};
