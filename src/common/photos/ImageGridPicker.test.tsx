import { fireEvent, screen } from "@testing-library/react-native";
import { Image, StyleSheet } from "react-native";
import { show, tap } from "../../../test/kit";
import { ImageGridPicker } from "./ImageGridPicker";

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ path: `https://estate.test/${index}.jpg` }));
const navigation = { navigate: jest.fn() };

test.each([
  { held: 0, tiles: 0, add: true },
  { held: 5, tiles: 5, add: true },
  { held: 5, showAddImageButton: false, tiles: 5, add: false },
  { held: 6, tiles: 6, add: false },
  { held: 8, tiles: 6, add: false },
])("$held photos fill $tiles tiles", ({ held, tiles, add, showAddImageButton }) => {
  show(<ImageGridPicker {...{ navigation, showAddImageButton }} dataSourse={photos(held)} />);
  expect(screen.queryAllByLabelText(/^照片/)).toHaveLength(tiles);
  expect(screen.queryAllByText("选择图片")).toHaveLength(add ? 1 : 0);
  expect(screen.queryByLabelText(/^删除/)).toBeNull();
});

test("a grid tells its owner what was tapped", async () => {
  const dataSourse = photos(2);
  const onAddImage = jest.fn();
  const deleteImage = jest.fn();
  show(
    <ImageGridPicker {...{ dataSourse, navigation, onAddImage, deleteImage }} hMargin={14} marginLeft={1} />,
  );
  const tile = screen.getByText("选择图片").parent?.parent;
  expect(StyleSheet.flatten(tile?.props.style)).toMatchObject({ width: (375 - 56 - 1) / 3 });

  await tap("选择图片");
  expect(onAddImage).toHaveBeenCalledWith();
  await tap("删除照片2");
  expect(deleteImage).toHaveBeenCalledWith(1);
  await tap("照片2");
  expect(navigation.navigate.mock.calls).toEqual([["GalleryView", { p: 1, data: dataSourse }]]);
});

test("each tile swaps its own placeholder for its photo", () => {
  const dataSourse = [...photos(2), { path: "" }];
  show(<ImageGridPicker {...{ navigation, dataSourse }} showAddImageButton={false} />);
  const pictures = () => screen.UNSAFE_getAllByType(Image);
  const placeholders = () => pictures().filter(({ props }) => !props.source.uri);
  expect(placeholders()).toHaveLength(3);
  const [photo] = pictures().filter(({ props }) => props.source.uri);
  fireEvent(photo, "load");
  expect(placeholders()).toHaveLength(2);
});
