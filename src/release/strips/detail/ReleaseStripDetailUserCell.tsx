/*
 * Draws a person's row in a strip's details: picture, name, role and, if a handler is given, a
 * call button. It doesn't place calls itself; that is up to the handler.
 */
import { Image, View } from "react-native";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import call from "../images/call.png";
import { PersonName } from "../PersonName";
import type { Code } from "../ReleaseStrip";
import { RoleTag } from "../RoleTag";

interface Props {
  userImage?: string;
  /**
   * A name of up to six characters takes the room it needs; from seven on it is held to a width of
   * 125 and cut to one line. It is also part of the call button's label, which does without it if
   * undefined.
   */
  userName?: string;
  /**
   * A type without a mark shows no tag, and the row closes up.
   */
  userType: Code;
  /** Left out where there is no number. */
  callButtonClick?(): void;
}

/** A person, and the way to call them. */
export const ReleaseStripDetailUserCell = ({ userImage, userName, userType, callButtonClick }: Props) => (
  <View style={releaseStyle.detailMainContainer}>
    <View style={releaseStyle.detailContainer}>
      <HeadPicture address={userImage} size={30} style={{ marginLeft: 15 }} />
      <PersonName name={userName} width={125} style={releaseStyle.detailUserName} />
      <RoleTag type={userType} />
      {callButtonClick && (
        <View style={releaseStyle.detailPhoneContainer}>
          <Touch
            accessibilityLabel={`呼叫${userName ?? ""}`}
            hitSlop={8}
            style={releaseStyle.detailPhoneButton}
            onPress={callButtonClick}
          >
            <Image source={call} />
          </Touch>
        </View>
      )}
    </View>
    <View style={releaseStyle.detailSeparatorLine} />
  </View>
);
