import { SheetRow } from "./SheetRow";

interface Props {
  label: string;
  required?: boolean;
  /** Nothing until it is answered. */
  value?: boolean;
  onChoose(yes: boolean): void;
}

/** A question of a form that is answered with yes or no. */
export const YesNoRow = ({ value, onChoose, ...row }: Props) => (
  <SheetRow
    {...row}
    value={value === undefined ? "" : value ? "是" : "否"}
    items={["是", "否"]}
    onChoose={place => onChoose(place === 0)}
  />
);
