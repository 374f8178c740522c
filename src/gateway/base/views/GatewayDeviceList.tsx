import type { ReactElement, ReactNode } from "react";
import type { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import type { FeebiDevice } from "../records";
import { NoDevicesView } from "./NoDevicesView";

interface Props<T extends FeebiDevice> {
  page: CommunityBasePage;
  list: PagedList<T>;
  row(device: T): ReactElement;
  head?: ReactNode;
  /** What there is none of: "您当前暂无布防设备". */
  none: string;
  /** The words that lead on from there. */
  link?: string;
}

/** Devices of the gateway. Where there are none it leads to the catalogue, and whoever comes back sees what is new. */
export function GatewayDeviceList<T extends FeebiDevice>({ page, list, none, link, ...rows }: Props<T>) {
  const addDevice = (): void => {
    page.openScreen("FeebiDevicesAddPage");
    const stop = page.props.navigation.addListener("focus", () => {
      stop();
      list.lookAgain();
    });
    page.life.whenClosed(stop);
  };
  return (
    <PagedListView
      {...rows}
      list={list}
      keyExtractor={({ uId }) => String(uId)}
      empty={<NoDevicesView start={none} link={link} onAdd={addDevice} />}
      end=""
    />
  );
}
