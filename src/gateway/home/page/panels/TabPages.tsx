import { type ReactElement, type ReactNode, useEffect, useRef } from "react";
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { Pager } from "../../../../common/tabs/Pager";

interface Props {
  titles: readonly string[];
  pages: readonly ReactElement[];
  /** The page that is shown. */
  page: number;
  /** The resident has chosen a title, or has swiped. */
  onTurn(page: number): void;
  /** Of the pages below the titles. */
  height: number;
  barStyle?: StyleProp<ViewStyle>;
  /** Stands between the titles and the pages. */
  notice?: ReactNode;
}

/** Of a title, in points. */
const TITLE_WIDTH = 95;
export const TITLES_HEIGHT = 40;

/** Pages under their titles. Which one is shown is up to the owner, who may turn back to the first. */
export function TabPages({ titles, pages, page, onTurn, height, barStyle, notice }: Props) {
  const pager = useRef<Pager>(null);
  const bar = useRef<ScrollView>(null);
  useEffect(() => {
    pager.current?.turnTo(page);
    // Leaves the title before in sight.
    bar.current?.scrollTo({ x: Math.max(0, page - 1) * TITLE_WIDTH, animated: true });
  }, [page]);
  return (
    <>
      <ScrollView
        ref={bar}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        style={[styles.bar, barStyle]}
      >
        {titles.map((title, place) => (
          <Touch
            key={place}
            accessibilityRole="tab"
            accessibilityState={{ selected: place === page }}
            style={styles.title}
            onPress={() => onTurn(place)}
          >
            <Text numberOfLines={1} style={[styles.text, place === page && styles.chosen]}>
              {title}
            </Text>
            {place === page && <View style={styles.mark} />}
          </Touch>
        ))}
      </ScrollView>
      {notice}
      <Pager ref={pager} pages={pages} first={page} style={{ height, flexGrow: 0 }} onRest={onTurn} />
    </>
  );
}

const styles = makeStyles(() => ({
  bar: { height: TITLES_HEIGHT, flexGrow: 0, flexShrink: 0 },
  title: { width: TITLE_WIDTH, height: TITLES_HEIGHT, justifyContent: "center", alignItems: "center" },
  text: { maxWidth: TITLE_WIDTH - 4, fontSize: 15, color: colours.grey },
  chosen: { fontWeight: "bold", color: colours.ink },
  mark: {
    position: "absolute",
    left: 40,
    bottom: 2,
    width: 15,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: colours.green,
  },
}));
