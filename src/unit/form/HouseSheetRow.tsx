/*
 * Joins a form's house store to a sheet row: a tap prepares the list, the sheet shows its
 * addresses, and the chosen index leads back to the record.
 */
import { observer } from "mobx-react";
import type { FormHouse } from "../../common/houses/FormHouse";
import type { BasePage } from "../../common/pages/BasePage";
import type { HouseRecord } from "../../host/HouseRecord";
import { SheetRow } from "./SheetRow";

interface Props {
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">;
  house: FormHouse;
  label?: string;
  onChoose(house: HouseRecord): void;
}

/** The house of an application. */
export const HouseSheetRow = observer(function HouseSheetRow({
  page,
  house,
  label = "房屋",
  onChoose,
}: Props) {
  // A house without an address keeps an empty line, since dropping it would shift the indexes.
  return (
    <SheetRow
      required
      label={label}
      value={house.chosen?.address}
      items={house.list.map(({ address }) => address ?? "")}
      prepare={() => house.prepare(page)}
      onChoose={index => onChoose(house.list[index])}
    />
  );
});
