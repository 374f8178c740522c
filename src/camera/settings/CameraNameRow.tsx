/*
 * Draws a camera's icon, its name in a text field and a button that empties the field. The name is
 * held by the opener: typing goes out through `onChange` and comes back as `name`. The one thing
 * kept here is the ref to the field, needed to focus it after clearing.
 */
import { useRef } from "react";
import { Image, StyleSheet, Text, type TextInput, View } from "react-native";
import { colours } from "../../common/colours";
import { TextField } from "../../common/TextField";
import { Touch } from "../../common/Touch";
import cameraIcon from "../../newsmarthomealot/images/icon_camera.png";
import clearIcon from "../images/scenceClear.png";

interface Props {
  /**
   * What has been typed so far, saved or not.
   */
  name: string;
  onChange(name: string): void;
  /** The resident has ended with the keyboard's own key. */
  onSubmit(): void;
  /** Answers whether the field was emptied: it takes the focus then. */
  onClear(): boolean;
}

export function CameraNameRow({ name, onChange, onSubmit, onClear }: Props) {
  const field = useRef<TextInput>(null);
  return (
    <View style={styles.row}>
      <Image source={cameraIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.label}>设备名称</Text>
        <TextField
          ref={field}
          accessibilityLabel="设备名称"
          placeholder="请输入摄像机名称"
          placeholderTextColor={colours.grey}
          maxLength={15}
          returnKeyType="done"
          underlineColorAndroid="transparent"
          value={name}
          style={styles.field}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
        />
      </View>
      <Touch
        accessibilityLabel="清空"
        style={styles.clear}
        onPress={() => {
          // `onClear` runs first and decides. In the camera's settings it answers false while the
          // camera can't be reached: the text stays, and the field isn't focused for a change that
          // couldn't be saved.
          if (onClear()) field.current?.focus();
        }}
      >
        <Image source={clearIcon} />
      </Touch>
    </View>
  );
}

/**
 * `texts` fills the width between the icon and the button. The field's `padding: 0` is there for
 * Android, whose text inputs have a padding of their own that leaves little of a height of 30 for
 * the text.
 */
const styles = StyleSheet.create({
  row: {
    height: 80,
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 10,
    paddingLeft: 15,
    backgroundColor: "white",
  },
  icon: { width: 50, height: 50 },
  texts: { flex: 1, gap: 4, marginLeft: 15 },
  label: { fontSize: 13, color: colours.grey },
  field: { minWidth: 0, height: 30, padding: 0, fontSize: 16, color: colours.ink },
  clear: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
});
