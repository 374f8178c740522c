/*
 * Asks the server which edition of life payment applies, then draws the community stack with that
 * edition's home first. The question runs through `Loaded` once the component is mounted, and
 * `observer` draws it again when `home.data` arrives. A refusal is told to the resident and leaves
 * a page with a retry, while ScreenLife ends the indicator and silences late refusals once the
 * resident has left.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { BackHandler, StyleSheet, View } from "react-native";
import { colours } from "../common/colours";
import { indicate } from "../common/indicator";
import { Loaded } from "../common/Loaded";
import type { Params } from "../common/Navigation";
import { PaymentTitleBar } from "../common/payment/PaymentTitleBar";
import { payWording } from "../common/payment/payWording";
import { type Answer, askHost } from "../common/Requests";
import { tellRefusal } from "../common/refusals";
import { ScreenLife } from "../common/ScreenLife";
import { NetworkErrorView } from "../common/views/NetworkErrorView";
import { NetworkManager } from "../host/NetworkManager";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";

interface Props {
  /** The host's, without `keyPage`. */
  params: Params;
  keyPage: string;
}

/** Life payment has two editions; each community uses one of them. Answers the home of that one. */
async function requestLifePayVersion(params: Params, life: ScreenLife): Promise<Answer<string>> {
  const end = indicate(NetworkManager, true);
  // Leaving ends the indicator at once, without waiting for the answer; `end` then runs again when
  // that comes.
  life.whenClosed(end);
  const address = "tessel-ecommunity-api/outapi/payEdition/getPayEdition";
  const answer = await askHost<string>(address, params, { muteHost: true });
  end();
  // The comparison is strict, so the number 1 gives LifePayPage. A refusal passes through
  // unchanged.
  return answer.ok ? { ...answer, data: answer.data === "1" ? "NewLifePayPage" : "LifePayPage" } : answer;
}

export const LifePayEntry = observer(function LifePayEntry({ params, keyPage }: Props) {
  const [life] = useState(() => new ScreenLife());
  /** The way back and the retry stay while it is asked again. */
  const [hasFailed, setFailed] = useState(false);
  // Made once, so the question keeps the parameters of the first drawing, and a retry repeats it
  // with the same ones.
  const [home] = useState(
    () =>
      new Loaded(
        () => requestLifePayVersion(params, life),
        life.whileOpen(refused => {
          setFailed(true);
          tellRefusal(NetworkManager, refused, payWording);
        }),
      ),
  );
  useEffect(() => {
    home.load();
    return () => life.end();
  }, [home, life]);

  const back = useCallback(() => {
    NetworkManager.backToPrevious(keyPage);
    // Tells React Native that the press is dealt with, so that its default action doesn't follow.
    return true;
  }, [keyPage]);
  const isOpen = Boolean(home.data);
  useEffect(() => {
    // From then on the screens take the back key.
    if (isOpen) return undefined;
    const backKey = BackHandler.addEventListener("hardwareBackPress", back);
    return () => backKey.remove();
  }, [isOpen, back]);

  // Tested before `hasFailed`, which stays true after a retry that succeeds.
  if (home.data)
    return (
      <CommunityStackNavigator
        initialRouteName={home.data}
        initialParams={{ ...params, keyPage }}
        screens={CommunityRouteTable}
      />
    );
  // Until the first answer there is only the host's indicator, though the back key already works.
  if (!hasFailed) return null;
  return (
    <View style={styles.page}>
      <PaymentTitleBar title="生活缴费" color={colours.green} onBack={back} />
      <NetworkErrorView _clickToRefresh={home.load} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
