/*
 * Shows the resident's houses in one community and hands the chosen one back to the screen that
 * opened it. Mounting starts the load; the houses are narrowed down to the community before the
 * list gets them. A tap calls the opener's callback and then closes the page. Without a callback
 * the same page only shows the houses.
 */
import type { ReactNode } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import type { HouseRecord } from "../../host/HouseRecord";
import arrow from "../../images/close_more.png";
import { colours } from "../colours";
import { PagedList } from "../lists/PagedList";
import { PagedListView } from "../lists/PagedListView";
import type { Params } from "../Navigation";
import { CommunityBasePage } from "../pages/CommunityBasePage";
import { RowLine } from "../rows/RowLine";
import { Touch } from "../Touch";
import { EmptyRecordView } from "../views/EmptyRecordView";
import { askHouses, housesIn } from "./houses";

interface HouseChoiceParams extends Params {
  /**
   * Comes from the opener; the list is narrowed down to the houses of this community.
   */
  unitId?: string;
  /** Gets the chosen house, as the host told it. Without it nothing can be chosen. */
  selectCallback?(house: HouseRecord): void;
}

/** The resident's houses in a community, to choose one for the screen before. */
export class MyHouseListPage extends CommunityBasePage<HouseChoiceParams> {
  override titleLabel = { title: "我的房屋" };

  /**
   * The loader takes no page number and brings the whole list each time, so a second page would
   * repeat the same houses. With an infinite pageNum no answer can fill a page.
   */
  private readonly houses = new PagedList<HouseRecord>(
    async () => {
      const answer = await askHouses();
      // A failure gives undefined and not an empty list, which would tell the resident that they
      // have no house here. This way they are offered another try.
      return answer.ok ? housesIn(this.params.unitId, answer.data) : undefined;
    },
    { pageNum: Number.POSITIVE_INFINITY },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.houses.reload();
  }

  /**
   * An arrow function, as it is handed to the rows without its object.
   */
  private readonly choose = (house: HouseRecord): void => {
    // Runs as a member of params, so a callback that needs its own `this` must come bound. The
    // choice is told before the page closes.
    this.params.selectCallback?.(house);
    this.closeScreen();
  };

  /**
   * The rows get a handler only if there is a callback, and are disabled otherwise.
   */
  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.houses}
        row={house => <HouseItem house={house} onPress={this.params.selectCallback && this.choose} />}
        refreshControl={undefined}
        empty={<EmptyRecordView isAbsolute={false} text="您在本小区暂无房屋" />}
        end=""
        style={styles.list}
      />
    );
  }
}

function HouseItem({ house, onPress }: { house: HouseRecord; onPress?(house: HouseRecord): void }) {
  // Building and room follow each other without a space, as in 8栋302.
  const { unit_name, building_name, room_name } = house;
  return (
    <Touch style={styles.row} disabled={!onPress} onPress={() => onPress?.(house)}>
      <Svg width={28} height={28} viewBox="0 0 24 24">
        <Path fill={colours.green} d="M12 3 2 12h3v8h5v-6h4v6h5v-8h3Z" />
      </Svg>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.community}>
          {unit_name}
        </Text>
        <Text numberOfLines={1} style={styles.room}>
          {building_name}
          {room_name}
        </Text>
      </View>
      <Image source={arrow} />
      <View style={styles.line}>
        <RowLine start={15} />
      </View>
    </Touch>
  );
}

/**
 * The line is laid over the row's lower edge, so it takes no room beside the icon, the texts and
 * the arrow.
 */
const styles = StyleSheet.create({
  list: { marginTop: 10 },
  row: {
    height: 69,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  texts: { flex: 1, marginHorizontal: 15, gap: 4 },
  community: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  room: { fontSize: 13, color: colours.greyDeep },
  line: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
