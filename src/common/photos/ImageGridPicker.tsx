import { Observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import plus from "../../images/add_release_pass.png";
import deleteCorner from "../../images/image_delete.png";
import { device } from "../../phone/device";
import { colours } from "../colours";
import type { Navigation } from "../Navigation";
import { rowKey } from "../rows/rowKey";
import { Touch } from "../Touch";
import type { GridPicture } from "./GridPicture";
import { Photo } from "./Photo";

const MOST = 6;

interface Props {
  dataSourse: readonly GridPicture[];
  navigation: Pick<Navigation, "navigate">;
  showAddImageButton?: boolean;
  onAddImage?(): void;
  /** Without it the photos have no delete corners. */
  deleteImage?(index: number): void;
  /** The gap between tiles and above the grid. */
  hMargin?: number;
  marginLeft?: number;
  marginRight?: number;
  marginBottom?: number;
  /** These change nothing: `showAddImageButton` decides, and the tiles share the window's width. */
  hideAddBtn?: boolean;
  itemWidth?: number;
  itemHeight?: number;
}

/** The photos of a form, three to a row. The owner holds the list, picks new photos and removes old ones. */
export function ImageGridPicker({
  dataSourse,
  navigation,
  showAddImageButton = true,
  onAddImage,
  deleteImage,
  hMargin = 10,
  marginLeft = 0,
  marginRight = 0,
  marginBottom = 0,
}: Props) {
  const width = (device().width - 4 * hMargin - marginLeft - marginRight) / 3;
  const tile = { width, height: width / 1.37, marginLeft: hMargin, marginBottom: hMargin };
  return (
    <Observer>
      {() => (
        <View style={[styles.grid, { marginTop: hMargin, marginLeft, marginRight, marginBottom }]}>
          {dataSourse.slice(0, MOST).map((picture, index) => (
            // Photos that are only shown may be other objects whenever they are drawn.
            <View key={deleteImage ? rowKey(picture) : index} style={tile}>
              <Touch
                accessibilityLabel={`照片${index + 1}`}
                style={StyleSheet.absoluteFill}
                onPress={() => navigation.navigate("GalleryView", { p: index, data: dataSourse })}
              >
                <Photo source={{ uri: picture.path }} />
              </Touch>
              {deleteImage && (
                <Touch
                  accessibilityLabel={`删除照片${index + 1}`}
                  style={styles.corner}
                  hitSlop={8}
                  onPress={() => deleteImage(index)}
                >
                  <Image source={deleteCorner} style={{ width: width / 5, height: width / 5 }} />
                </Touch>
              )}
            </View>
          ))}
          {showAddImageButton && dataSourse.length < MOST && (
            <Touch style={[tile, styles.add]} onPress={() => onAddImage?.()}>
              <Image source={plus} style={styles.plus} />
              <Text style={styles.addText}>选择图片</Text>
            </Touch>
          )}
        </View>
      )}
    </Observer>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  corner: { position: "absolute", top: 0, right: 0 },
  add: {
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: "white",
    borderWidth: 1,
    borderColor: "#E8E8E8",
  },
  plus: { width: 35, height: 35 },
  addText: { marginTop: 5, fontSize: 12, color: colours.grey },
});
