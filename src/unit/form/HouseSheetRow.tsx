import { observer } from "mobx-react";
import type { BasePage } from "../../common/pages/BasePage";
import type { HousePick } from "../HousePick";
import { SheetRow } from "./SheetRow";

interface Props {
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">;
  house: HousePick;
  label?: string;
  onChoose(index: number): void;
}

/** The house of an application. Without houses a tap asks the host again. */
export const HouseSheetRow = observer(function HouseSheetRow({
  page,
  house,
  label = "房屋",
  onChoose,
}: Props) {
  const prepare = async () => {
    if (house.list.length > 0) return true;
    const answer = await page.waitFor(house.load());
    if (!answer.ok) page.tell(answer);
    else if (house.list.length === 0) page.showToast("您在本小区暂无房屋");
    return house.list.length > 0;
  };
  return (
    <SheetRow
      required
      label={label}
      value={house.chosen?.address}
      items={house.addresses}
      prepare={prepare}
      onChoose={onChoose}
    />
  );
});
