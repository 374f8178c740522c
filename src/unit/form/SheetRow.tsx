import { useRef } from "react";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { ActionSheet } from "../../common/sheets/ActionSheet";

interface Props {
  label: string;
  required?: boolean;
  value?: string;
  placeholder?: string;
  /** The texts to choose from. */
  items: readonly string[];
  /** Gets the items first. The sheet opens once it answers true. */
  prepare?(): Promise<boolean>;
  onChoose(index: number): void;
}

/** A row of a form whose value is chosen in a sheet. */
export function SheetRow({ items, prepare, onChoose, placeholder, ...row }: Props) {
  const sheet = useRef<ActionSheet>(null);
  const ask = async () => {
    if (!prepare || (await prepare())) sheet.current?.show();
  };
  return (
    <>
      <ChoiceRow {...row} placeholder={placeholder ?? `请选择${row.label}`} onPress={ask} />
      <ActionSheet ref={sheet} items={items} action={onChoose} />
    </>
  );
}
