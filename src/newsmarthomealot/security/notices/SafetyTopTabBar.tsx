import { type ReactElement, type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { NavBar } from "../../../common/bars/NavBar";
import { colours } from "../../../common/colours";
import { Pager } from "../../../common/tabs/Pager";
import { BoxUnitGroup } from "./BoxUnitGroup";

interface Props {
  subPages: readonly ReactElement[];
  /** One for each page. */
  topBarTitles: readonly string[];
  /** Drawn over the titles. */
  redPoint?: ReactNode;
  /** Told each time that the pages have come to rest. */
  topBarOnScrollEnd(index: number): void;
  handleBackPress(): void;
}

/** Pages side by side, changed by a swipe or by the switch in the middle of their title bar. */
export function SafetyTopTabBar(props: Props) {
  const { subPages, topBarTitles, redPoint, topBarOnScrollEnd, handleBackPress } = props;
  const pager = useRef<Pager>(null);
  const [selectedIndex, select] = useState(0);
  const turnTo = (index: number) => {
    select(index);
    pager.current?.turnTo(index);
  };
  const settle = (index: number) => {
    select(index);
    topBarOnScrollEnd(index);
  };
  return (
    <>
      <NavBar
        callBackLeftClick={handleBackPress}
        navTitleView={() => (
          <View style={styles.titles}>
            <BoxUnitGroup data={topBarTitles} selectedIndex={selectedIndex} onPress={turnTo} />
            {redPoint}
          </View>
        )}
      />
      <Pager ref={pager} pages={subPages} onRest={settle} />
    </>
  );
}

const styles = StyleSheet.create({
  titles: {
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.line,
    backgroundColor: "white",
    overflow: "hidden",
  },
});
