import { observer } from "mobx-react";
import type { Navigation } from "../../common/Navigation";
import { StripSummary } from "../strips/detail/StripSummary";
import type { ReadStrip } from "./ReadStrip";

interface Props {
  of: ReadStrip;
  navigation: Pick<Navigation, "navigate">;
}

/** The strip above a form about it, once somebody else has changed it. */
export const ChangedStrip = observer(function ChangedStrip({ of: { changed }, navigation }: Props) {
  return changed ? <StripSummary strip={changed} navigation={navigation} /> : null;
});
