/*
 * Lists one device's timers and opens the editor, for a new timer from the right button or for an
 * existing one from its row. The list gets its rows from the store, which sorts them by time of
 * day and gives undefined where the gateway doesn't answer. The editor gets a callback and reports
 * through it once a request has ended, so that the list, or the screen before it, catches up.
 */
import type { ReactNode } from "react";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { deviceTimingOf, type FeebiTimer, type TimingDevice } from "./FeebiTimer";
import { FeebiTimingVm } from "./FeebiTimingVm";
import noTiming from "./images/noTiming.png";
import { TimerRow } from "./TimerRow";

interface Opening extends Params {
  device: TimingDevice;
  /** The list of devices shows which of them have timers. */
  deviceRefresh?(changed: boolean): void;
}

/** A device's timers. */
export class FeebiDeviceTimingPage extends CommunityBasePage<Opening> {
  override titleLabel = { title: "定时" };
  override rightButton1 = { title: "添加" };
  private readonly store = new FeebiTimingVm();
  private readonly list = new PagedList<FeebiTimer>(
    async () => {
      // Not while a screen slides in or out.
      await this.slidIn();
      return this.store.getTimingInDevice(this.params.device);
    },
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  /**
   * An arrow field, since the editor calls it without this page as its object. Once this page is
   * closed its own list is of no use, so the news goes on to the list of devices.
   */
  private readonly deviceTimingRefresh = (changed: boolean): void => {
    if (!changed) return;
    // The gateway may answer when both screens have been left.
    if (this.life.closed) this.params.deviceRefresh?.(true);
    else this.list.reload();
  };

  override _rightBtnPress1(): void {
    this.edit();
  }

  private edit(timer?: FeebiTimer): void {
    // Without a timer this stays undefined, which makes the editor start a new one.
    const deviceTiming = timer && deviceTimingOf(timer);
    this.openScreen("FeebiTimingAddPage", {
      deviceTiming,
      deviceTimingRefresh: this.deviceTimingRefresh,
    });
  }

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        keyExtractor={({ timerId }) => String(timerId)}
        row={timer => <TimerRow timer={timer} onPress={() => this.edit(timer)} />}
        empty={<CommonNoDataView imageuRL={noTiming} startText="您当前未设置定时" />}
        end=""
      />
    );
  }
}
