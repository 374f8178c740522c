import { observer } from "mobx-react";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStore } from "../../../common/makeStore";
import type { BindingRoom } from "./HouseBindingStore";
import { HouseBoundCard } from "./HouseBoundCard";
import { HouseListCard } from "./HouseListCard";

/** Which of the two cards is shown, if any. */
export class BindingCards {
  showBindDialog = false;
  showBindSuccess = false;

  constructor() {
    makeStore(this);
  }

  offer(): void {
    this.showBindDialog = true;
  }

  /** A house has been bound, or released. */
  tell(bound: boolean): void {
    this.showBindSuccess = bound;
  }

  closeDialog(): void {
    this.showBindDialog = false;
    this.showBindSuccess = false;
  }
}

interface Props {
  cards: BindingCards;
  roomSource: BindingRoom[];
  onSelectIndex(place: number): unknown;
  /** The way to what a bound house offers. */
  onPress(): void;
}

/** The certified houses to bind one of them, and the good news that one is bound. */
export const HouseBindingListView = observer(function HouseBindingListView(props: Props) {
  const { cards, roomSource, onSelectIndex, onPress } = props;
  const { showBindDialog, showBindSuccess, closeDialog } = cards;
  const bindOperate = (place: number) => {
    closeDialog();
    return onSelectIndex(place);
  };
  const gotoKnow = () => {
    closeDialog();
    onPress();
  };
  return (
    <ModalFrame visible={showBindDialog || showBindSuccess} dim={colours.shade} onOutsideTap={closeDialog}>
      {showBindSuccess ? (
        <HouseBoundCard offer="开启小区联动" button="前往了解" onPress={gotoKnow} />
      ) : (
        <HouseListCard houses={roomSource} onSelectIndex={bindOperate} onClose={closeDialog} />
      )}
    </ModalFrame>
  );
});
