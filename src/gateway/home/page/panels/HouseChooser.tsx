import { observer } from "mobx-react";
import { useEffect } from "react";
import { FlatList, Pressable, View } from "react-native";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { isAndroid } from "../../../../phone/device";
import { HouseRow } from "../../../../smartHome/start/HouseRow";
import type { GatewayHome } from "../stores/GatewayHome";
import { feebiSmartHomeStyle as styles } from "./feebiSmartHomeStyle";
import tick from "./images/room_choose.png";

/** The resident's houses, dropped down from the head, which stays uncovered. With one house there is nothing to choose. */
export const HouseChooser = observer(function HouseChooser({ home }: { home: GatewayHome }) {
  const { houseVm, initVm } = home;
  const { house, isShowHouseList } = houseVm.houseBean;
  const houses = initVm.iBean.houseList ?? [];
  const visible = isShowHouseList && houses.length > 1;
  useEffect(() => {
    // The host wants to know; what it answers is of no use here.
    if (visible && isAndroid()) DevovuVazaroz.isSmartHomePage(() => {});
  }, [visible]);
  const close = () => houseVm.setHouseDialogState(false);
  return (
    <ModalFrame
      visible={visible}
      animationType="fade"
      style={{ justifyContent: "flex-start", alignItems: "stretch" }}
    >
      {/* The layer begins under the phone's status bar, so the head left free is the whole one. */}
      <Pressable
        accessibilityLabel="关闭"
        style={{ height: ScreenUtil.getStateBarHeight() }}
        onPress={close}
      />
      <View style={styles.chooserRest}>
        <FlatList
          style={styles.chooserList}
          contentContainerStyle={styles.chooserRows}
          bounces={false}
          data={houses}
          extraData={house}
          keyExtractor={({ rid }) => rid}
          renderItem={({ item }) => (
            <HouseRow
              name={[item.building_name, item.room_name].join("")}
              isChosen={item.rid === house?.rid}
              tick={tick}
              onPress={() => home.onSelectResult(item)}
            />
          )}
        />
        <Pressable accessibilityLabel="关闭" style={styles.chooserBelow} onPress={close} />
      </View>
    </ModalFrame>
  );
});
