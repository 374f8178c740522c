/*
 * Draws one row of the list of strips and reports a tap on it together with its strip. The row is
 * memoised: it is drawn again when it gets another strip object or another handler, and skipped
 * otherwise. Long texts are cut, names, addresses and dates to one line and goods to two, so that
 * rows stay of similar height.
 */
import { memo } from "react";
import { Text, View } from "react-native";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import type { ReleaseStrip } from "../ReleaseStrip";
import { RoleTag } from "../RoleTag";
import { StatusPill } from "../StatusPill";

interface Props {
  /**
   * Compared by identity. A strip altered in place would leave the old row on the screen; a change
   * has to come as a new object.
   */
  strip: ReleaseStrip;
  /**
   * Should be the same function from one rendering to the next, as a new one redraws each row. It
   * receives the strip, so one handler can serve the whole list.
   */
  onOpen(strip: ReleaseStrip): void;
}

/** A strip in the list: who applied and from where, then what leaves and when. */
export const ReleaseStripListCell = memo(function ReleaseStripListCell({ strip, onOpen }: Props) {
  // Without an applicant the row still shows, with neither name nor role. `postponeDays` may be
  // undefined, which leaves its text empty.
  const { user = {}, status, statusStr, fullAddress, items, releaseDate, postponeDays } = strip;
  return (
    <Touch dim={1} style={releaseStyle.mainContainer} onPress={() => onOpen(strip)}>
      <View style={releaseStyle.separatorLineView} />
      <View style={releaseStyle.headContainer}>
        <HeadPicture address={user.icon} size={30} />
        <View style={releaseStyle.head_inner_Container}>
          <View style={releaseStyle.spaceBetweenContainer}>
            <View style={releaseStyle.userNameAndTypeContainer}>
              <Text numberOfLines={1} style={[releaseStyle.listUserName, { flexShrink: 1 }]}>
                {user.name}
              </Text>
              <RoleTag type={user.type} />
            </View>
            <StatusPill status={status} text={statusStr} />
          </View>
          <Text numberOfLines={1} style={releaseStyle.userAddress}>
            {fullAddress}
          </Text>
        </View>
      </View>
      <View style={releaseStyle.middleContainer}>
        <Text style={releaseStyle.middleText}>放行物品</Text>
        <Text numberOfLines={2} style={releaseStyle.middleTextDetail}>
          {items}
        </Text>
      </View>
      <View style={releaseStyle.middleContainer}>
        <Text style={releaseStyle.middleText}>放行日期</Text>
        <Text numberOfLines={1} style={releaseStyle.middleTextDetail}>
          {releaseDate}
        </Text>
        <Text style={releaseStyle.releaseExpireDate}>{postponeDays}</Text>
      </View>
    </Touch>
  );
});
