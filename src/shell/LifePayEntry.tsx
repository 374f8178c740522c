import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomNavigator } from "../common/bars/CustomNavigator";
import { colours } from "../common/colours";
import { indicate } from "../common/indicator";
import { Loaded } from "../common/Loaded";
import type { Params } from "../common/Navigation";
import { tellRefusal } from "../common/refusals";
import { NetworkErrorView } from "../common/views/NetworkErrorView";
import { NetworkManager } from "../host/NetworkManager";
import back from "../images/leftWhiteIcon.png";
import { askLifePay } from "../lifepay/askLifePay";
import { PaymentScope, PaymentStateStore } from "../lifepay/state/PaymentStateStore";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";

interface Props {
  /** The host's, without `keyPage`. */
  params: Params;
  keyPage: string;
}

const SECOND_EDITION = "1";

/** One for all openings. */
const payments = new PaymentStateStore();

/** Life payment has two editions; each community uses one of them. */
async function requestLifePayVersion(params: Params) {
  const end = indicate(NetworkManager, true);
  const answer = await askLifePay("tessel-ecommunity-api/outapi/payEdition/getPayEdition", params);
  end();
  return answer.ok ? { ...answer, data: answer.data === SECOND_EDITION ? 2 : 1 } : answer;
}

export const LifePayEntry = observer(function LifePayEntry({ params, keyPage }: Props) {
  const [edition] = useState(
    () =>
      new Loaded(
        () => requestLifePayVersion(params),
        refused => tellRefusal(NetworkManager, refused, { first: "desc", lost: "请求失败，请稍后重试" }),
      ),
  );
  useEffect(() => {
    edition.load();
  }, [edition]);

  if (edition.data !== undefined)
    return (
      <PaymentScope.Provider value={payments}>
        <CommunityStackNavigator
          initialRouteName={edition.data === 2 ? "NewLifePayPage" : "LifePayPage"}
          initialParams={{ ...params, keyPage }}
          screens={CommunityRouteTable}
        />
      </PaymentScope.Provider>
    );
  if (!edition.hasFailed) return null;
  return (
    <View style={styles.page}>
      <CustomNavigator
        title="生活缴费"
        titleColor="white"
        leftIconName={back}
        outerColor={colours.green}
        callBackLeftClick={() => NetworkManager.backToPrevious(keyPage)}
      />
      <NetworkErrorView _clickToRefresh={edition.load} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
