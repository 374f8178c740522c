import type { ImageSourcePropType } from "react-native";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import noDevice from "../../../newsmarthomealot/images/noDevice.png";

interface Props {
  /** What there is none of: "您当前暂无主机". */
  start: string;
  picture?: ImageSourcePropType;
  /** The link's words. */
  link?: string;
  /** Leads to the catalogue of devices. */
  onAdd(): void;
}

/** An empty page that leads on: "…，快去" "添加设备" "吧". */
export const NoDevicesView = ({ start, picture = noDevice, link = "添加设备", onAdd }: Props) => (
  <CommonNoDataView
    imageuRL={picture}
    startText={`${start}，快去`}
    middleText={link}
    endText="吧"
    middleTextClick={onAdd}
  />
);
