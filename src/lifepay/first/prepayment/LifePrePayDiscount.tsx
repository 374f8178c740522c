/*
 * Lists the discounts for paying ahead. They are requested as soon as the screen is mounted, and
 * `LoadedView` draws the list from what the `Loaded` holds. A refusal is told in the wording used
 * for payments.
 */
import type { ReactNode } from "react";
import { FlatList, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payWording } from "../../../common/payment/payWording";
import { askHost } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { LoadedView } from "../../../common/views/LoadedView";
import { PAYMENT } from "../paymentService";
import { PrePayDiscountCell } from "./PrePayDiscountCell";
import type { PrepayDiscount } from "./PrepayDiscount";

/** What a resident saves by paying fees some months ahead. */
export class LifePrePayDiscount extends CommunityBasePage {
  override titleLabel = { title: "预存优惠" };

  private readonly discounts = new Loaded(
    () => {
      // Read at each load rather than once. Only these two of the screen's parameters are sent.
      const { unitId, xid } = this.params;
      return listed(askHost<PrepayDiscount[]>(`${PAYMENT}/discounts`, { unitId, xid }));
    },
    refused => this.tell(refused, payWording),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.waitFor(this.discounts.load());
  }

  /**
   * An answer without discounts still counts as loaded, so the list is drawn and shows its own
   * text for being empty. The place serves as key, which is enough for rows that are only shown.
   */
  override renderView(): ReactNode {
    return (
      <LoadedView of={this.discounts}>
        {discounts => (
          <FlatList
            data={discounts}
            keyExtractor={(_, place) => String(place)}
            renderItem={({ item }) => <PrePayDiscountCell discount={item} />}
            contentContainerStyle={styles.list}
            ListEmptyComponent={<Text style={styles.nothing}>不存在优惠数据</Text>}
          />
        )}
      </LoadedView>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingBottom: 10 },
  nothing: { marginTop: 100, fontSize: 16, color: colours.grey, textAlign: "center" },
});
