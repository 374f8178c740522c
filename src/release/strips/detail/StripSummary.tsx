/*
 * Lays out the record of a strip as a column of rows: number and status, applicant, address, date,
 * reason, goods with their photos, approver, and time of application. It works from the record
 * alone and keeps no state. Both people go through the same helper, which ties the call button to
 * the presence of a number.
 */
import { View } from "react-native";
import type { Navigation } from "../../../common/Navigation";
import { ImageGridPicker } from "../../../common/photos/ImageGridPicker";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { NetworkManager } from "../../../host/NetworkManager";
import type { Code, ReleaseStripPerson, ReleaseStripRecord } from "../ReleaseStrip";
import { approverRole } from "../stripCodes";
import { ReleaseStripDetailHeadCell } from "./ReleaseStripDetailHeadCell";
import { ReleaseStripDetailNormalCell } from "./ReleaseStripDetailNormalCell";
import { ReleaseStripDetailUserCell } from "./ReleaseStripDetailUserCell";

interface Props {
  strip: ReleaseStripRecord;
  /**
   * Goes to the photo grid, which is drawn if there are photos.
   */
  navigation: Pick<Navigation, "navigate">;
}

/** Who wants to carry what out of the estate, when and why. */
export function StripSummary({ strip, navigation }: Props) {
  // A strip without an applicant still gets a person's row, just without name, picture and call
  // button.
  const { user = {}, owner } = strip;
  // The grid takes objects, so "a.jpg" becomes `{ path: "a.jpg" }`. The count also decides whether
  // the goods' row leaves its line to the block of photos.
  const pictures = (strip.images ?? []).map(path => ({ path }));
  const { type = "" } = user;
  // The approver's role follows from the applicant's type; `owner.type` isn't read. Without such a
  // role, or without a name, the approver's row is left out.
  const approver = approverRole(type);
  return (
    <>
      <ReleaseStripDetailHeadCell
        detailNumber={strip.id}
        detailType={strip.statusStr}
        status={strip.status}
      />
      {person(user, type)}
      <ReleaseStripDetailNormalCell title="住宅地址" content={strip.fullAddress} />
      <ReleaseStripDetailNormalCell
        title="放行日期"
        content={strip.releaseDate}
        postponeDays={strip.postponeDays}
      />
      <ReleaseStripDetailNormalCell title="放行事由" content={strip.reason} />
      <ReleaseStripDetailNormalCell
        title="放行物品"
        content={strip.items}
        userHaveImage={pictures.length > 0}
      />
      {pictures.length > 0 && (
        <View style={releaseStyle.detailMainContainer}>
          <ImageGridPicker
            dataSourse={pictures}
            navigation={navigation}
            showAddImageButton={false}
            marginLeft={5}
            marginRight={5}
          />
          <View style={releaseStyle.detailSeparatorLine} />
        </View>
      )}
      {owner?.name && approver && person(owner, approver)}
      <ReleaseStripDetailNormalCell title="申请时间" content={strip.requestTime} userSeparatorView />
    </>
  );
}

/**
 * A missing or empty number gives undefined instead of a handler, which is how the cell knows to
 * draw no button. As a constant it may stand below `StripSummary`, since that runs after the whole
 * module has been set up.
 */
const person = ({ icon, name, telephone }: ReleaseStripPerson, role: Code) => (
  <ReleaseStripDetailUserCell
    userImage={icon}
    userName={name}
    userType={role}
    callButtonClick={telephone ? () => NetworkManager.phoneCall(telephone) : undefined}
  />
);
