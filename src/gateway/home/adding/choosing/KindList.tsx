/*
 * Draws the rows of both adding lists and hands the whole pressed entry back, so that the page
 * decides where it leads. The header sits inside the scroll view and therefore scrolls away with
 * the rows.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { SmartCommonListCell } from "../../../../common/rows/SmartCommonListCell";
import { Touch } from "../../../../common/Touch";
import arrow from "../../../../images/close_more.png";
import type { FeebiAddTypeEntry } from "../catalogue";

interface Props {
  kinds: readonly FeebiAddTypeEntry[];
  header?: ReactNode;
  onChoose(entry: FeebiAddTypeEntry): unknown;
}

/** Kinds of things that can be added. */
export const KindList = ({ kinds, header, onChoose }: Props) => (
  <ScrollView>
    {header}
    {kinds.map(entry => (
      <Touch key={entry.title} dim={0.85} onPress={() => onChoose(entry)}>
        <SmartCommonListCell icon={entry.icon} title={entry.title} rightImage={arrow} />
      </Touch>
    ))}
  </ScrollView>
);
