/*
 * Lays out the first step of the application and writes each answer straight into the shared
 * `ReturnBasics`. It observes that store, so a choice made in a sheet or dialog shows up in its
 * row. The page serves for waiting and messages, and the time rows ask through the `askTime` that
 * is passed in. Since the answers live in the store, they outlast this component.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { ScrollView } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { FormSection } from "../form/FormSection";
import { findMembers } from "../form/findMembers";
import { HouseSheetRow } from "../form/HouseSheetRow";
import { SheetRow } from "../form/SheetRow";
import type { TimeQuestion } from "../form/TimeQuestion";
import { TimeRow } from "../form/TimeRow";
import { CityChoice } from "./origin/CityChoice";
import { CityPickerDialog } from "./origin/CityPickerDialog";
import type { ReturnBasics } from "./ReturnBasics";

interface Props {
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">;
  basics: ReturnBasics;
  askTime: TimeQuestion["ask"];
}

/**
 * Serves both as the placeholder of the row and as the argument that opens the dialog.
 */
const ORIGIN = "请选择来源地所属城市";

/** The first step: who comes home, from where and when. */
export const ReturnPassBasicStep = observer(function ReturnPassBasicStep({ page, basics, askTime }: Props) {
  const { holder, journey } = basics;
  // The initialiser runs once per mount, so redrawing keeps the same choice. A refusal is told
  // through the page.
  const [cities] = useState(() => new CityChoice(refused => page.tell(refused)));

  /** Until the resident chooses somebody, it is the first. */
  const findPeople = async () => {
    // When nothing comes back, the holder's choice is left alone and the empty result goes on to
    // the row. Otherwise index 0 is chosen before the row gets the list.
    const found = await findMembers(page, holder);
    if (found) holder.choose(0);
    return found;
  };

  // The dialog stands beside the ScrollView, so it isn't part of what scrolls. `chooseHouse`,
  // `choose` and `chooseOrigin` are handed over as bare functions and have to keep their own
  // `this`.
  return (
    <>
      <ScrollView>
        <FormSection title="基本信息" />
        <HouseSheetRow page={page} house={holder.house} onChoose={holder.chooseHouse} />
        <ChoiceRow
          required
          label="来源地点"
          value={basics.origin}
          placeholder={ORIGIN}
          onPress={() => cities.showDialog(ORIGIN)}
        />
        <TimeRow label="出发时间" span={journey} which="begin" askTime={askTime} />
        <TimeRow label="返回时间" span={journey} which="end" askTime={askTime} />
        <FormSection title="通行人员" />
        <SheetRow
          required
          label="家庭成员"
          value={holder.chosen?.name}
          items={holder.names}
          prepare={findPeople}
          onChoose={holder.choose}
        />
      </ScrollView>
      <CityPickerDialog choice={cities} onSureClick={basics.chooseOrigin} />
    </>
  );
});
