/*
 * Shows a heading that folds out to the bank account for transfers, with a hint on what to write
 * in the remark. The account comes in as a `Loaded`, which `LoadedView` turns into rows once there
 * is data. The component's own state is merely whether it is folded out.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import type { Loaded } from "../../common/Loaded";
import { Touch } from "../../common/Touch";
import { LoadedView } from "../../common/views/LoadedView";
import unfold from "../images/ic_arrow_down.png";
import fold from "../images/ic_arrow_up.png";
import { ParkFormRow } from "../ParkFormRow";

/** The property office's bank account. */
export interface BankAccount {
  bankName?: string;
  bankAccount?: string;
  payee?: string;
}

interface Props {
  /**
   * Belongs to the page, which also starts the load, even while the rows are folded away.
   */
  account: Loaded<BankAccount>;
  startsOpen: boolean;
}

/** For residents who pay by bank transfer instead. */
export const TransferAccount = observer(function TransferAccount({ account, startsOpen }: Props) {
  // `startsOpen` counts for the first render alone; from then on the resident's taps decide.
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <>
      <Touch
        accessibilityState={{ expanded: isOpen }}
        style={styles.head}
        dim={0.8}
        onPress={() => setOpen(!isOpen)}
      >
        <Text style={styles.title}>请自行转账至物业管理处</Text>
        <Image source={isOpen ? fold : unfold} />
      </Touch>
      {isOpen && (
        <LoadedView of={account}>
          {({ bankName, bankAccount, payee }) => (
            <>
              <ParkFormRow {...fact} titleName="开户行" content={bankName} />
              <ParkFormRow {...fact} titleName="银行账户" content={bankAccount} />
              <ParkFormRow {...fact} titleName="收款人" content={payee} />
              <Text style={styles.hint}>请在转账时备注说明房屋号和车牌号码</Text>
            </>
          )}
        </LoadedView>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  head: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  title: { fontSize: 16, color: colours.ink },
  value: { marginRight: 15 },
  hint: { padding: 13, paddingLeft: 15, fontSize: 14, color: colours.grey, backgroundColor: "white" },
});

/**
 * Has to stand below `styles`, which it reads as soon as the module runs. The component above may
 * still use it, since it renders later.
 */
const fact = { itemHeight: 44, hideRightView: true, isShowLine: true, contentStyle: styles.value };
