import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import successPicture from "../../images/add_device_success.png";
import { type BindingRoom, isBound } from "./HouseBindingStore";

/** Which of the two cards is shown, if any. */
export class BindingCards {
  showBindDialog = false;
  showBindSuccess = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  offer(): void {
    this.showBindDialog = true;
  }

  /** A house has been bound, or released. */
  tell(bound: boolean): void {
    this.showBindSuccess = bound;
  }

  closeDialog(): void {
    this.showBindDialog = false;
    this.showBindSuccess = false;
  }
}

interface Props {
  cards: BindingCards;
  roomSource: BindingRoom[];
  onSelectIndex(place: number): unknown;
  /** The way to what a bound house offers. */
  onPress(): void;
}

/** The certified houses to bind one of them, and the good news that one is bound. */
export const HouseBindingListView = observer(function HouseBindingListView(props: Props) {
  const { cards, roomSource, onSelectIndex, onPress } = props;
  const { showBindDialog, showBindSuccess, closeDialog } = cards;
  const bindOperate = (place: number) => {
    closeDialog();
    return onSelectIndex(place);
  };
  const gotoKnow = () => {
    closeDialog();
    onPress();
  };
  return (
    <ModalFrame visible={showBindDialog || showBindSuccess} dim={colours.shade} onOutsideTap={closeDialog}>
      {showBindSuccess ? (
        <View style={styles.card}>
          <Image source={successPicture} resizeMode="contain" style={styles.picture} />
          <Text style={styles.success}>绑定成功</Text>
          <Text style={styles.offer}>{"开启小区联动\n享受家居社区一体化服务"}</Text>
          <Touch style={styles.foot} onPress={gotoKnow}>
            <Text style={styles.know}>前往了解</Text>
          </Touch>
        </View>
      ) : (
        <View style={styles.card}>
          <Text style={styles.title}>请先绑定您在物业认证的房屋</Text>
          {roomSource.length > 0 ? (
            <ScrollView style={styles.rows}>
              {roomSource.map((room, place) => (
                <HouseRow key={room.addressNum} room={room} onPress={() => bindOperate(place)} />
              ))}
            </ScrollView>
          ) : (
            <Text style={[styles.rows, styles.nothing]}>您暂无物业认证房屋</Text>
          )}
          <Touch style={styles.foot} onPress={closeDialog}>
            <Text style={styles.cancel}>取消</Text>
          </Touch>
        </View>
      )}
    </ModalFrame>
  );
});

const HouseRow = observer(function HouseRow({ room, onPress }: { room: BindingRoom; onPress(): unknown }) {
  const bound = isBound(room);
  return (
    <View style={styles.row}>
      <View style={styles.house}>
        <Text style={styles.building}>{room.buildingName}</Text>
        <Text style={styles.village}>{room.village}</Text>
      </View>
      <Touch
        accessibilityLabel={`${room.buildingName}${bound ? "已绑定" : "绑定"}`}
        hitSlop={8}
        style={[styles.button, bound && styles.bound]}
        onPress={onPress}
      >
        <Text style={[styles.buttonText, bound && styles.boundText]}>{bound ? "已绑定" : "绑定+"}</Text>
      </Touch>
    </View>
  );
});

const styles = makeStyles(() => ({
  card: { width: 270, height: 216, borderRadius: 8, alignItems: "center", backgroundColor: "white" },
  title: { marginVertical: 15, fontSize: 16, color: colours.ink },
  rows: { flex: 1, alignSelf: "stretch" },
  nothing: { paddingTop: 30, fontSize: 14, color: colours.grey, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, paddingVertical: 8 },
  house: { flex: 1, marginRight: 10 },
  building: { fontSize: 14, color: colours.ink },
  village: { marginTop: 3, fontSize: 12, color: colours.grey },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
  },
  bound: { borderColor: colours.greySoft },
  buttonText: { fontSize: 12, color: colours.green },
  boundText: { color: colours.grey },
  foot: {
    height: 44,
    alignSelf: "stretch",
    borderTopWidth: 1,
    borderColor: colours.lineSoft,
    justifyContent: "center",
    alignItems: "center",
  },
  cancel: { fontSize: 16, color: colours.greyDeep },
  know: { fontSize: 16, color: colours.green },
  picture: { width: 90, height: 64, marginTop: 14 },
  success: { marginTop: 6, fontSize: 16, color: colours.green },
  offer: { flex: 1, marginTop: 6, fontSize: 13, lineHeight: 20, color: colours.grey, textAlign: "center" },
}));
