/*
 * Shows the recommended automations as tiles, followed by a fixed tile for double control. The
 * templates come from the store and are redrawn as it changes; presses go back to the owner, which
 * opens the editor or the double control page. A failed load is mentioned only when there are no
 * templates to show.
 */
import { observer } from "mobx-react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import night from "../../images/scene_commend_0.png";
import house from "../../images/scene_commend_1.png";
import doubleControl from "../../images/scene_double_control.png";
import type { SceneListStore } from "../SceneListStore";
import type { SceneTemplate } from "../SceneService";

interface Props {
  sceneVm: SceneListStore;
  onTemplate(template: SceneTemplate): void;
  onDoubleControl(): void;
  onRetry(): unknown;
}

/** What is recommended to the group: automations to begin with, and two switches that act as one. */
export const SceneTemplateCard = observer(function SceneTemplateCard(props: Props) {
  const { sceneVm, onTemplate, onDoubleControl, onRetry } = props;
  // Before the first answer data may be undefined, and the default then leaves the fixed tile
  // alone in the grid. Templates that remain after a failed reload stay on show without a retry.
  const { data: templates = [], hasFailed } = sceneVm.templates;
  // The picture goes by position, not by template: index 0 gets night, 1 gets house, and from 2 on
  // the lookup is undefined and falls back to the double control picture.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>智能推荐</Text>
        {hasFailed && templates.length === 0 && (
          <Touch hitSlop={10} onPress={onRetry}>
            <Text style={styles.retry}>推荐加载失败，点击重试</Text>
          </Touch>
        )}
      </View>
      <View style={styles.grid}>
        {templates.map((template, index) => (
          <Tile
            key={index}
            picture={[night, house][index] ?? doubleControl}
            name={template.automaticName}
            onPress={() => onTemplate(template)}
          />
        ))}
        <Tile picture={doubleControl} name="双控" onPress={onDoubleControl} />
      </View>
    </View>
  );
});

const Tile = (props: { picture: ImageSourcePropType; name: string; onPress(): void }) => (
  <Touch style={styles.tile} onPress={props.onPress}>
    <Image source={props.picture} style={styles.picture} />
    <Text numberOfLines={1} style={styles.name}>
      {props.name}
    </Text>
  </Touch>
);

const GAP = 12;

const styles = makeStyles(({ width: window }) => {
  // The 60 are the card's margin and padding of 15 on both sides. A window of 375 leaves 375 - 60
  // - 24 = 291, so 97 for each of three tiles. Rounding down matters: tiles even slightly too wide
  // would push the third onto the next line.
  const width = Math.floor((window - 60 - 2 * GAP) / 3);
  return {
    card: { margin: 15, marginBottom: 0, padding: 15, borderRadius: 8, backgroundColor: "white" },
    head: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
    title: { fontSize: 16, fontWeight: "bold", color: colours.ink },
    retry: { fontSize: 12, color: colours.grey },
    grid: { flexDirection: "row", flexWrap: "wrap", gap: GAP, marginTop: 12 },
    tile: { width, gap: 6 },
    picture: { width, height: width, borderRadius: 8 },
    name: { fontSize: 13, color: colours.ink, textAlign: "center" },
  };
});
