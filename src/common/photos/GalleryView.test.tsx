import { act, screen } from "@testing-library/react-native";
import { createGestureController } from "react-native-gesture-handler/jest-utils";
import { pass, pressBackKey, show, tap } from "../../../test/kit";
import { CommunityRouteTable } from "../../shell/CommunityRouteTable";
import { CommunityStackNavigator } from "../../shell/CommunityStackNavigator";
import type { Navigation } from "../Navigation";
import { ImageGridPicker } from "./ImageGridPicker";

const data = Array.from({ length: 12 }, (_, index) => ({ path: `https://estate.test/${index}.jpg` }));

function Form({ navigation }: { navigation: Navigation }) {
  return <ImageGridPicker dataSourse={data} navigation={navigation} />;
}

async function gesture(name: "tap" | "drag" | "pinch", moves: object): Promise<void> {
  const fingers = createGestureController(name);
  act(() => {
    fingers.begin();
    fingers.activate();
    if (name !== "tap") fingers.update(moves);
    fingers.end(moves);
  });
  await pass(1000);
}

test("a resident looks through the photos of a form", async () => {
  const { GalleryView } = CommunityRouteTable;
  show(
    <CommunityStackNavigator
      initialRouteName="Form"
      screens={{ Form: { screen: () => Form }, GalleryView }}
    />,
  );
  await tap("照片2");
  await pass(1000);
  expect(screen.getByText("2/9")).toBeTruthy();

  await gesture("drag", { translationX: -200, velocityX: 0 });
  expect(screen.getByText("3/9")).toBeTruthy();
  await gesture("drag", { translationX: 40, velocityX: 0 });
  expect(screen.getByText("3/9")).toBeTruthy();

  // An enlarged photo is moved, not swiped away.
  await gesture("pinch", { scale: 2, focalX: 100, focalY: 100 });
  await gesture("drag", { translationX: -200, velocityX: 0 });
  expect(screen.getByText("3/9")).toBeTruthy();

  await gesture("tap", {});
  expect(screen.queryByText("3/9")).toBeNull();
  await tap("照片1");
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText("1/9")).toBeNull();
  expect(screen.getByLabelText("照片1")).toBeTruthy();
});
