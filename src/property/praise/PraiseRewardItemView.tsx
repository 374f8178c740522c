/*
 * Turns one praise into a card with its type, text and time, and a badge while a reward is
 * awaited. A press hands the same model back through `onOpen`, so the list decides where it leads.
 */
import { observer } from "mobx-react";
import { colours } from "../../common/colours";
import { ListCard } from "../details/ListCard";
import { awaitsReward, type PraiseRewardItem, praiseType } from "../orders/PraiseRewardItem";

interface Props {
  model: PraiseRewardItem;
  onOpen(praise: PraiseRewardItem): void;
}

/** A praise in its list. */
export const PraiseRewardItemView = observer(function PraiseRewardItemView({ model, onOpen }: Props) {
  return (
    <ListCard
      title={praiseType(model)}
      badge={awaitsReward(model) ? { text: "待支付", colour: colours.blue } : undefined}
      text={model.detail}
      line={{ label: "表扬时间", value: model.submitTime }}
      onPress={() => onOpen(model)}
    />
  );
});
