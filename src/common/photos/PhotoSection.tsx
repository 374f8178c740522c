import { observer } from "mobx-react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../colours";
import type { Navigation } from "../Navigation";
import type { FormPhotos } from "./FormPhotos";
import { ImageGridPicker } from "./ImageGridPicker";

interface Props {
  photos: FormPhotos;
  navigation: Pick<Navigation, "navigate">;
  /** Empty for none. */
  label?: string;
}

/**
 * The photos of a form, to add and to take away. The sheet that asks where a photo comes from lies over the form:
 * `<AlertSelected ref={photos.sheet} />` stands last in its view.
 */
export const PhotoSection = observer(function PhotoSection({
  photos,
  navigation,
  label = "上传图片",
}: Props) {
  return (
    <>
      {label !== "" && <Text style={styles.label}>{label}</Text>}
      <ImageGridPicker
        dataSourse={photos.list}
        navigation={navigation}
        hMargin={14}
        showAddImageButton={photos.canAdd}
        onAddImage={photos.ask}
        deleteImage={photos.remove}
      />
    </>
  );
});

const styles = StyleSheet.create({
  label: { marginTop: 15, marginHorizontal: 15, fontSize: 16, color: colours.ink },
});
