import { action, observable } from "mobx";
import { Observer, observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { FlatList, ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { slide } from "../slide";

interface Group<Header, Row> {
  groupHeaderData?: Header;
  groupListData?: readonly Row[];
}

interface GroupHeader<Header> {
  /** Whether the group is open. */
  status: boolean;
  groupId: number;
  /** The group's `groupHeaderData`, or an empty list. */
  item: Header;
  /** Opens or closes the group; with `true` all others close. */
  toggleStatus(closeOthers?: boolean): void;
}

interface GroupRow<Row> {
  item: Row;
  /** The row's place in its group. */
  rowId: number;
  groupId: number;
}

interface Props<Header, Row> {
  data?: readonly Group<Header, Row>[];
  /** "View" lays all groups out in the page; with everything else the list scrolls by itself. */
  implementedBy?: "View" | "ListView" | "FlatList";
  initialOpenGroups?: readonly number[];
  renderGroupHeader?(group: GroupHeader<Header>): ReactNode;
  renderGroupListItem?(row: GroupRow<Row>): ReactNode;
  groupStyle?: StyleProp<ViewStyle>;
  /** The space above every group but the first. */
  groupSpacing?: number;
  style?: StyleProp<ViewStyle>;
}

/** Groups that open and close under their headers. */
export class ExpandableList<Header, Row> extends Component<Props<Header, Row>> {
  /** The open groups, by index. Each group follows its own entry, so a toggle redraws that group alone. */
  private readonly groupStatus = observable.map<number, boolean>();

  constructor(props: Props<Header, Row>) {
    super(props);
    const count = props.data?.length ?? 0;
    for (const index of props.initialOpenGroups ?? []) if (index < count) this.groupStatus.set(index, true);
  }

  /** New properties slide into place too. */
  override getSnapshotBeforeUpdate(): null {
    slide();
    return null;
  }

  /** React wants it beside the step above. */
  override componentDidUpdate(): void {}

  readonly toggleGroupStatus = action((index: number, closeOthers?: boolean): void => {
    const open = this.isOpen(index);
    slide();
    // A header may hand the event of its tap on.
    if (closeOthers === true) this.groupStatus.clear();
    this.groupStatus.set(index, !open);
  });

  readonly closeAll = action((): void => {
    slide();
    this.groupStatus.clear();
  });

  isOpen(index: number): boolean {
    return this.groupStatus.get(index) === true;
  }

  override render() {
    const { implementedBy, style } = this.props;
    return (
      <Observer>{() => (implementedBy === "View" ? this.renderBox(style) : this.renderList(style))}</Observer>
    );
  }

  private renderBox(style: StyleProp<ViewStyle>): ReactNode {
    return <View style={style}>{this.props.data?.map(this.renderGroup)}</View>;
  }

  private renderList(style: StyleProp<ViewStyle>): ReactNode {
    return (
      <FlatList
        style={style}
        data={this.props.data?.slice()}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => this.renderGroup(item, index)}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
      />
    );
  }

  private readonly renderGroup = (group: Group<Header, Row>, index: number) => (
    <GroupBox key={index} list={this} look={this.props} group={group} index={index} />
  );
}

interface BoxProps<Header, Row> {
  list: ExpandableList<Header, Row>;
  /** The list's properties: new ones redraw every group, as the holder's callbacks may draw something else. */
  look: Props<Header, Row>;
  group: Group<Header, Row>;
  index: number;
}

const GroupBox = observer(function GroupBox<Header, Row>({
  list,
  look,
  group,
  index,
}: BoxProps<Header, Row>) {
  const { renderGroupHeader, renderGroupListItem, groupStyle, groupSpacing } = look;
  const rows = group.groupListData ?? [];
  const status = list.isOpen(index);
  return (
    <View style={[groupStyle, index > 0 && groupSpacing ? { marginTop: groupSpacing } : null]}>
      {renderGroupHeader?.({
        status,
        groupId: index,
        item: group.groupHeaderData ?? ([] as Header),
        toggleStatus: closeOthers => list.toggleGroupStatus(index, closeOthers),
      })}
      {rows.length > 0 && (
        <ScrollView
          bounces={false}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={!status && { display: "none" }}
        >
          {rows.map((item, rowId) => (
            <View key={rowId}>{renderGroupListItem?.({ item, rowId, groupId: index })}</View>
          ))}
        </ScrollView>
      )}
    </View>
  );
});
