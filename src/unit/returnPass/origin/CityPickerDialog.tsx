/*
 * Lets the resident pick a province and a city on two wheels side by side. The state lives in
 * `CityChoice`: turning the province wheel resets the city and loads new cities, and `Cities`
 * shows whichever record is current. Confirming hands over the finished text, while cancelling or
 * tapping outside only closes the sheet.
 */
import { observer } from "mobx-react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { PickerSheet } from "../../../common/pickers/PickerSheet";
import { Wheel } from "../../../common/pickers/Wheel";
import { Touch } from "../../../common/Touch";
import { WaitingView } from "../../../common/views/WaitingView";
import { device } from "../../../phone/device";
import type { CityChoice } from "./CityChoice";
import { ProvinceList } from "./ProvinceList";

interface Props {
  choice: CityChoice;
  /** Told the province and the city, "广东省-广州市". */
  onSureClick(text: string): void;
}

/**
 * Keeps the order of `ProvinceList`, because the wheel reports a place that is used as an index
 * there.
 */
const provinceNames = ProvinceList.map(({ provinceName }) => provinceName);

/** A province and one of its cities, chosen on wheels. */
export const CityPickerDialog = observer(function CityPickerDialog({ choice, onSureClick }: Props) {
  const { text } = choice;
  const take = () => {
    // The text is undefined while cities are loading, so confirming then does nothing and the
    // sheet stays open. After a failed load it is the province alone, which can be confirmed.
    if (text === undefined) return;
    choice.hide();
    onSureClick(text);
  };
  return (
    <PickerSheet
      visible={choice.isOpen}
      title={choice.title}
      onCancel={choice.hide}
      onSure={take}
      onOutsideTap={choice.hide}
    >
      <Wheel
        {...look()}
        accessibilityLabel="省份"
        entries={provinceNames}
        selected={choice.province}
        onSelect={(_, place) => choice.onProvinceSelected(place)}
      />
      <View style={look()}>
        <Cities choice={choice} />
      </View>
    </PickerSheet>
  );
});

const Cities = observer(function Cities({ choice }: Pick<Props, "choice">) {
  const { data, hasFailed, load } = choice.cities;
  // Tested before `data`, as a first load that failed has none either and would otherwise show the
  // waiting view with no way to retry.
  if (hasFailed)
    return (
      <Touch style={styles.retry} onPress={load}>
        <Text style={styles.retryText}>加载失败，点击重试</Text>
      </Touch>
    );
  if (!data) return <WaitingView />;
  return (
    <Wheel
      {...look()}
      accessibilityLabel="城市"
      entries={data.map(({ cityName }) => cityName)}
      selected={choice.city}
      onSelect={(_, place) => choice.onCitySelected(place)}
    />
  );
});

/**
 * Called at each drawing, so the width comes from the device as it is then; two halves fill it.
 */
const look = () => ({
  isLoop: false,
  width: device().width / 2,
  height: 220,
  defaultFontSize: 16,
  selectedColor: colours.ink,
});

const styles = StyleSheet.create({
  retry: { flex: 1, justifyContent: "center", alignItems: "center" },
  retryText: { fontSize: 14, color: colours.grey },
});
