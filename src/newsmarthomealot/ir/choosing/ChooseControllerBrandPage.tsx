/*
 * Lists the brands for one kind of appliance and passes the tapped one to the pairing page. The
 * kind comes from the index parameter and decides the title, the heading and the request. The
 * brands are loaded once the page has mounted, through a PagedList that PagedListView draws.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { Touch } from "../../../common/Touch";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import type { MatchingParams } from "../matching/MatchingParams";
import { askBrands, type IrBrand } from "../remote/IrBrand";
import { matchedKind } from "../remote/IrRemoteKind";

/** The brand of the appliance that a new remote is for. */
export class ChooseControllerBrandPage extends AIoTBasePage<Omit<MatchingParams, "brand">> {
  /**
   * Must stay the first field: the title and the loader below read it, and fields are initialised
   * in order.
   */
  private readonly kind = matchedKind(this.params.index);
  override titleLabel = { title: `选择${this.kind.word}品牌` };
  override bottomLine = { hidden: true };

  /**
   * The function runs on each load, so a retry sends a new request. The brands are used as they
   * come, in one piece and not page by page.
   */
  private readonly brands = new PagedList<IrBrand>(() => this.rowsOf(askBrands(this.kind), found => found), {
    whole: true,
  });

  /**
   * Creating the list does not ask for anything in this class; this call starts the first load.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    this.brands.reload();
  }

  /**
   * A row hands over the whole brand record, not just its name, which is cut to one line here.
   */
  override renderView(): ReactNode {
    return (
      <>
        <Text style={styles.heading}>{`常见${this.kind.word}品牌`}</Text>
        <PagedListView
          list={this.brands}
          style={styles.list}
          empty={<EmptyRecordView isAbsolute={false} text="暂无品牌" />}
          end=""
          row={brand => (
            <Touch style={styles.row} onPress={() => this.openScreen("PairControllerPage", { brand })}>
              <Text numberOfLines={1} style={styles.name}>
                {brand.brandName}
              </Text>
            </Touch>
          )}
        />
      </>
    );
  }
}

/**
 * hairlineWidth is the thinnest line that the device can draw.
 */
const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 14,
    color: colours.greyDeep,
    backgroundColor: colours.ground,
  },
  list: { flex: 1, backgroundColor: "white" },
  row: {
    height: 50,
    paddingHorizontal: 15,
    justifyContent: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colours.line,
  },
  name: { fontSize: 16, color: colours.ink },
});
