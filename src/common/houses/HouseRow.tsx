import { observer } from "mobx-react";
import type { HouseRecord } from "../../host/HouseRecord";
import type { BasePage } from "../pages/BasePage";
import { ChoiceRow } from "../rows/ChoiceRow";
import type { FormHouse } from "./FormHouse";

interface Props {
  page: Pick<BasePage, "openFresh">;
  house: FormHouse;
  label: string;
  placeholder?: string;
  /** How the house reads; its address unless told otherwise. */
  text?(house: HouseRecord): string;
}

/** The house of a form. A tap opens the resident's houses in its community. */
export const HouseRow = observer(function HouseRow({ page, house, text = addressOf, ...row }: Props) {
  const { current, choose, unitId } = house;
  return (
    <ChoiceRow
      {...row}
      value={current && text(current)}
      onPress={() => page.openFresh("MyHouseListPage", { selectCallback: choose, unitId })}
    />
  );
});

const addressOf = ({ address = "" }: HouseRecord): string => address;
