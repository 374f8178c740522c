interface Props<T extends string> {
  title: string;
  /** What each value is called. */
  options: Record<T, string>;
  /** Left out, the choice keeps its value itself, beginning with the first. */
  value?: T;
  onChange?(value: T): void;
  /** In a form: the field that it fills. */
  name?: string;
  /** Whether it has a row of its own, as long names need it. */
  wide?: boolean;
}

/** A labelled choice of the control panel. */
export const Choice = <T extends string>({ title, options, value, onChange, name, wide }: Props<T>) => (
  <label className={wide ? "wide" : undefined}>
    {title}
    <select name={name} value={value} onChange={event => onChange?.(event.target.value as T)}>
      {(Object.keys(options) as T[]).map(option => (
        <option key={option} value={option}>
          {options[option]}
        </option>
      ))}
    </select>
  </label>
);
