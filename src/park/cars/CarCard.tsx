/*
 * Draws one plate as a card with its mark, the estate, a note and at most one button. `plateCard`
 * decides from the plate what these are and whether the card may be deleted. The card itself keeps
 * no state and sends nothing: taps and swipes go to the callbacks with the whole plate, so a page
 * can give the same functions to all its cards.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { RowLine } from "../../common/rows/RowLine";
import { SwipeToDelete } from "../../common/rows/SwipeToDelete";
import { Touch } from "../../common/Touch";
import type { CarPlate } from "../CarPlate";
import { type PlateMark, plateCard } from "./plateCard";

interface Props {
  /**
   * Its text may be missing, in which case the headline stays empty.
   */
  plate: CarPlate;
  /** The estate's name. */
  unitName?: string;
  /** Applies for the plate's monthly card. */
  onApply(plate: CarPlate): void;
  /** Pays for that card. */
  onPay(plate: CarPlate): void;
  /**
   * The result is passed on to `SwipeToDelete`, so a handler may return a promise.
   */
  onDelete(plate: CarPlate): unknown;
}

/** A plate with the state of its monthly card. One without a card slides to the left and can be deleted. */
export const CarCard = observer(function CarCard({ plate, unitName, onApply, onPay, onDelete }: Props) {
  // `deletable` may be undefined, which disables the sliding just as false does.
  const { mark, note, action, deletable } = plateCard(plate);
  // The button's text also decides what it does. "去缴费" on a plate without `isApply` leads to
  // `onPay`, while "申请月租车" leads to `onApply`. If `plateCard` words the latter differently, this
  // comparison must follow, or the button would go to payment.
  const press = plate.isApply || action === "申请月租车" ? onApply : onPay;
  return (
    <SwipeToDelete style={styles.place} disabled={!deletable} onDelete={() => onDelete(plate)}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.plate}>
            {plate.plate}
          </Text>
          {mark && <Mark {...mark} />}
        </View>
        <Text numberOfLines={1} style={styles.estate}>
          {unitName}
        </Text>
        <RowLine />
        <View style={styles.foot}>
          <Text numberOfLines={1} style={styles.note}>
            {note}
          </Text>
          {action && (
            <Touch style={styles.button} onPress={() => press(plate)}>
              <Text style={styles.buttonText}>{action}</Text>
            </Touch>
          )}
        </View>
      </View>
    </SwipeToDelete>
  );
});

/**
 * A stamp takes precedence over the coloured text. The text then serves as the picture's
 * accessibility label, and the colour isn't used.
 */
const Mark = ({ text, colour, stamp }: PlateMark) =>
  stamp ? (
    <Image accessibilityLabel={text} source={stamp} style={styles.stamp} />
  ) : (
    <Text style={[styles.mark, { color: colour }]}>{text}</Text>
  );

/**
 * The stamp lies outside the row's flow and takes no width from the plate. The right margin of
 * `estate` keeps a long name out of the corner beneath it. `foot` has a minimum height, so a card
 * without a button is as tall as one with it.
 */
const styles = StyleSheet.create({
  // The round corners are cut here: behind those of the card the delete button would show.
  place: { marginTop: 12, marginHorizontal: 15, borderRadius: 6, overflow: "hidden" },
  card: { paddingHorizontal: 15, backgroundColor: "white" },
  head: { height: 52, flexDirection: "row", alignItems: "center" },
  plate: { flex: 1, fontSize: 20, fontWeight: "bold", color: colours.ink },
  mark: { marginLeft: 10, fontSize: 14 },
  stamp: { position: "absolute", top: 6, right: 0 },
  estate: { marginBottom: 12, marginRight: 70, fontSize: 14, color: colours.greyDeep },
  foot: { minHeight: 48, flexDirection: "row", alignItems: "center" },
  note: { flex: 1, fontSize: 13, color: colours.grey },
  button: {
    height: 30,
    marginLeft: 10,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: colours.green,
  },
  buttonText: { fontSize: 14, color: "white" },
});
