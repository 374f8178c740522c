import { observer } from "mobx-react";
import tick from "../../images/groupTick.png";
import type { CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import { ChoiceRow } from "../deviceChoice/ChoiceRow";

interface Props {
  value: CatalogueValue;
  onPress(): void;
}

/** A value of a device's function, ticked once it is chosen. */
export const SceneValueRow = observer(function SceneValueRow({ value, onPress }: Props) {
  return (
    <ChoiceRow height={50} text={value.valueName} mark={value.isSelect ? tick : null} onPress={onPress} />
  );
});
