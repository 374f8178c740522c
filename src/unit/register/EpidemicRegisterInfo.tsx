/*
 * Lists the houses a resident has in the current community, with the people registered in each,
 * and lets them add, remove and measure those people. The houses are loaded after the page has
 * opened. Members are loaded house by house: those of the first at once, those of the others when
 * HouseSection calls `onLoad`. Registering and removing reload the house through `load`
 * afterwards, and the page for a new member is given a callback that does the same.
 */
import type { ReactNode } from "react";
import { FlatList, Image, StyleSheet } from "react-native";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import { askHouseList } from "../../common/houses/houses";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Answer } from "../../common/Requests";
import { ScreenUtil } from "../../common/ScreenUtil";
import { EmptyRecordView } from "../../common/views/EmptyRecordView";
import { LoadedView } from "../../common/views/LoadedView";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";
import type { HouseholdMember } from "../HouseholdMember";
import { HouseSection } from "./HouseSection";
import banner from "./images/registerBanner.png";
import { isResident, RegisteredHouse } from "./RegisteredHouse";

/** Who lives in the resident's houses of this community. */
export class EpidemicRegisterInfo extends CommunityBasePage<HostParams> {
  override titleLabel = { title: "家庭成员" };
  private readonly houses = new Loaded(() => this.askHouses());

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(() => this.waitFor(this.houses.load()));
  }

  /** The first house is opened at once. */
  private async askHouses(): Promise<Answer<RegisteredHouse[]>> {
    const answer = await this.life.until(askHouseList({ currentUnit: true }));
    if (!answer.ok) return answer;
    const data = answer.data.map(
      house => new RegisteredHouse(house, this.params, refused => this.tell(refused)),
    );
    // This isn't awaited, so the houses can appear before the members of the first one have
    // arrived.
    if (data[0]) this.load(data[0]);
    return { ...answer, data };
  }

  /** Where nobody is registered, the resident is the first to be. */
  private readonly load = async (house: RegisteredHouse): Promise<void> => {
    // The second condition breaks a circle: `register` loads the house again, and one that is
    // still empty would otherwise be registered over and over.
    await this.waitFor(house.members.load());
    if (house.isEmpty && !house.hasTriedToRegister) await this.register(house);
  };

  /**
   * The hint in an empty house calls this directly, past the check in `load`, so the resident can
   * try again by hand after the automatic attempt.
   */
  private readonly register = async (house: RegisteredHouse): Promise<void> => {
    await this.submit(house.registerResident(), { reload: () => this.load(house) });
  };

  /**
   * The house travels as its place in the list, 0 for the first. `refreshData` looks the place up
   * in the array captured here, so it means the same house even if the houses are loaded anew
   * meanwhile.
   */
  private readonly add = (house: RegisteredHouse): void => {
    const houses = this.houses.data ?? [];
    this.openFresh("RegisterNewMember", {
      params: { ...house.codes, pageSection: houses.indexOf(house) },
      refreshData: (section: number) => this.load(houses[section]),
    });
  };

  /**
   * The member's own `unitId` is spread after the page's parameters and so replaces theirs.
   */
  private readonly measure = ({ id, unitId, name, roomCode }: HouseholdMember): void =>
    this.openFresh("RegisterTem", { params: { ...this.params, unitId, name, roomCode, memberId: id } });

  private readonly askToRemove = (house: RegisteredHouse, member: HouseholdMember): void =>
    systemAlert({
      message: "确定删除居家成员信息？",
      buttons: [{ text: "取消" }, { text: "确定", onPress: () => this.remove(house, member) }],
    });

  /**
   * A long press works on the resident's card, too, so this check is needed. It comes after the
   * confirmation and answers with a toast instead of a request.
   */
  private async remove(house: RegisteredHouse, member: HouseholdMember): Promise<void> {
    if (isResident(member)) this.showToast("住户信息不能删除");
    else {
      const request = askUnit("family-member/delete", { ...this.params, id: member.id });
      await this.submit(request, { reload: () => this.load(house) });
    }
  }

  override renderView(): ReactNode {
    return (
      <>
        <Image source={banner} style={styles.banner} />
        <LoadedView of={this.houses} empty={<EmptyRecordView isAbsolute={false} text="您在本小区暂无房屋" />}>
          {houses => this.renderHouses(houses)}
        </LoadedView>
      </>
    );
  }

  /**
   * The array stays the same when the members of a house arrive. HouseSection observes them and
   * redraws by itself, so the list needn't be told.
   */
  private renderHouses(houses: RegisteredHouse[]): ReactNode {
    return (
      <FlatList
        data={houses}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => (
          <HouseSection
            house={item}
            onLoad={this.load}
            onRegister={this.register}
            onAdd={this.add}
            onMeasure={this.measure}
            onRemove={this.askToRemove}
          />
        )}
      />
    );
  }
}

/**
 * The undefined height clears the image's own, so that the ratio sets it: on a screen 414 wide the
 * banner is 150 high.
 */
const styles = StyleSheet.create({
  banner: { width: "100%", height: undefined, aspectRatio: 414 / 150 },
  // It begins over the banner's lower edge.
  list: { marginTop: -30 },
});
