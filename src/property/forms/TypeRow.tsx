import { observer } from "mobx-react";
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { PickSheet } from "../../common/houses/PickSheet";
import type { BasePage } from "../../common/pages/BasePage";
import type { RefusalWording } from "../../common/refusals";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { officeWording } from "../officeWording";
import type { TypeChoice } from "./TypeChoice";

interface Props {
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">;
  types: TypeChoice;
  /** Also heads the sheet. */
  label: string;
  /** How it is told that the types can't be had. */
  wording?: RefusalWording;
  /** The sheet opens also when the office has no types; otherwise each tap asks again. */
  opensEmpty?: boolean;
}

const NONE = "暂无可选类型";

/** The type of an order. A tap opens a sheet with the types, which are asked for when they aren't there yet. */
export const TypeRow = observer(function TypeRow({
  page,
  types,
  label,
  wording = officeWording("获取投诉类型失败"),
  opensEmpty,
}: Props) {
  const [open, setOpen] = useState(false);
  const { items = [], chosen } = types;

  async function press(): Promise<void> {
    if (opensEmpty ? !types.items : items.length === 0) {
      const answer = await page.waitFor(types.load());
      if (!answer.ok) {
        page.tell(answer, wording);
        return;
      }
    }
    if (opensEmpty || types.items?.length) setOpen(true);
    else page.showToast(NONE);
  }

  return (
    <>
      <ChoiceRow label={label} value={chosen?.itemName} onPress={press} />
      <PickSheet
        tall
        dialogIsShow={open}
        dialogPickData={items.map(({ itemName }) => itemName)}
        dialogDefaultIndex={items.findIndex(({ itemCode }) => itemCode === chosen?.itemCode)}
        dialogOnItemChoiced={index => {
          types.choose(items[index]);
          setOpen(false);
        }}
        dialogOnCancel={() => setOpen(false)}
        style={styles.sheet}
        head={
          <>
            <Text style={styles.title}>{label}</Text>
            {items.length === 0 && <Text style={styles.none}>{NONE}</Text>}
          </>
        }
      />
    </>
  );
});

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  title: { margin: 15, fontSize: 18, fontWeight: "bold", color: colours.ink, textAlign: "center" },
  none: { marginBottom: 40, fontSize: 15, color: colours.grey, textAlign: "center" },
});
