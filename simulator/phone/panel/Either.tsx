import { Choice } from "./Choice";

interface Props {
  title: string;
  /** What both states are called. */
  yes: string;
  no: string;
  value: boolean;
  onChange(value: boolean): void;
}

/** A choice of the control panel between two states. */
export const Either = ({ title, yes, no, value, onChange }: Props) => (
  <Choice
    title={title}
    options={{ yes, no }}
    value={value ? "yes" : "no"}
    onChange={answer => onChange(answer === "yes")}
  />
);
