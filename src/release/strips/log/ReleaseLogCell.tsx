/*
 * Draws one entry of a strip's log: its author and time, then the step with its readers, the text
 * and the photos. The step's label and colour are looked up from the entry's type, and a part for
 * which the entry has nothing is left out. The cell is memoised and so compares its props by
 * reference: an entry changed in place would not be drawn again.
 */
import { memo, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { Navigation } from "../../../common/Navigation";
import { ImageGridPicker } from "../../../common/photos/ImageGridPicker";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import { device } from "../../../phone/device";
import { PersonName } from "../PersonName";
import { type ReleaseStripLog, remindText } from "../ReleaseStrip";
import { RoleTag } from "../RoleTag";
import { stepMark } from "../stripCodes";

interface Props {
  entry: ReleaseStripLog;
  navigation: Pick<Navigation, "navigate">;
  /** Something else follows right under it, so that it needs no line there. */
  last?: boolean;
}

/** What somebody did with a strip or said about it, with their photos. */
export const ReleaseLogCell = memo(function ReleaseLogCell({ entry, navigation, last }: Props) {
  // An entry without a user still gets its row; picture, name and role then receive undefined.
  const { user = {}, time, content } = entry;
  // The picker wants objects with a path, while the entry holds bare paths. Missing images become
  // an empty array, for which no grid is drawn.
  const pictures = (entry.images ?? []).map(path => ({ path }));
  return (
    <View style={releaseStyle.mainContainer}>
      <View style={releaseStyle.userInfoContainer}>
        <HeadPicture address={user.icon} size={30} style={styles.face} />
        <View style={releaseStyle.userNameAndTypeContainer}>
          <PersonName
            name={user.name}
            width={device().width <= 320 ? 90 : 125}
            style={releaseStyle.userName}
          />
          <RoleTag type={user.type} />
        </View>
        <Text numberOfLines={1} style={releaseStyle.userDate}>
          {time}
        </Text>
      </View>
      <View style={styles.texts}>
        {headline(entry)}
        {content ? <Text style={styles.text}>{content}</Text> : null}
      </View>
      {pictures.length > 0 && (
        <ImageGridPicker
          dataSourse={pictures}
          navigation={navigation}
          showAddImageButton={false}
          marginLeft={41}
          marginRight={5}
        />
      )}
      {!last && <View style={releaseStyle.imageSeparatorLine} />}
    </View>
  );
});

/** The step, and whom the author asked to read about it. */
function headline(entry: ReleaseStripLog): ReactNode {
  const mark = stepMark(entry.type);
  const remind = remindText(entry);
  // An empty reminder passes through && as a string. The `|| null` below keeps it out of the View,
  // since React Native wants text inside a Text.
  const readers = remind && <Text style={styles.readers}>{remind}</Text>;
  if (!mark) return readers || null;
  return (
    <Text style={[styles.text, { color: mark.colour }]}>
      {mark.label}
      {readers && (
        <Text style={styles.text}>
          {" ("}
          {readers})
        </Text>
      )}
    </Text>
  );
}

const text = { fontSize: 14, lineHeight: 20 } as const;

const styles = StyleSheet.create({
  face: { marginLeft: 15, marginRight: 6 },
  texts: { marginLeft: 51, marginRight: 15, paddingBottom: 10, gap: 4 },
  text: { ...text, color: "rgb(51,51,51)" },
  readers: { ...text, color: "rgb(72,112,164)" },
});
