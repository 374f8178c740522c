/*
 * Lights one key by drawing a second `KeyTile` over the shade, exactly where the held one was
 * measured, with an edit bubble above it. Nothing is drawn inside the frame until `placed` is set.
 * The copy takes no touches, so the bubble alone calls `onEdit`.
 */
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { KeyTile, keySize, type PlacedKey } from "./KeyTile";

interface Props {
  visible: boolean;
  placed?: PlacedKey;
  onEdit(): void;
}

/** Dims everything but one key, which stays lit where it is, and offers to name it. Only that leads on. */
export const KeyEditLayer = ({ visible, placed, onEdit }: Props) => (
  <ModalFrame visible={visible} dim={colours.shade}>
    {placed && (
      <View style={[styles.place, { left: placed.x, top: placed.y - BUBBLE - GAP }]}>
        <Touch style={styles.bubble} hitSlop={8} onPress={onEdit}>
          <Text style={styles.text}>编辑</Text>
        </Touch>
        <View aria-hidden style={styles.key}>
          <KeyTile button={placed.button} />
        </View>
      </View>
    )}
  </ModalFrame>
);

/**
 * The container starts higher by both, so that the tile and not the bubble lands on `placed.y`:
 * for 300 it starts at 300 - 34 - 8 = 258.
 */
const BUBBLE = 34;
const GAP = 8;

const styles = makeStyles(() => ({
  place: { position: "absolute", width: keySize.width },
  bubble: {
    alignSelf: "flex-end",
    height: BUBBLE,
    marginBottom: GAP,
    paddingHorizontal: 15,
    justifyContent: "center",
    borderRadius: 5,
    backgroundColor: "white",
  },
  text: { fontSize: 14, color: colours.green },
  key: { pointerEvents: "none" },
}));
