/*
 * Draws the search bar and, below it, either suggestions or results, depending on whether the
 * field holds text. The text lives in the store: typing changes only the word, and submitting runs
 * the search. Picking a suggestion does both at once. A chosen result goes to `onChoose`, which
 * the catalogue screen also uses for its grid.
 */
import { observer } from "mobx-react";
import { Image, ScrollView, Text, TextInput, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import magnifier from "../../../images/ic_search_gray.png";
import type { DeviceCatalogueEntry } from "../deviceCatalogue";
import { type CatalogueStore, hotSearches } from "./CatalogueStore";

interface Props {
  vm: CatalogueStore;
  onChoose(kind: DeviceCatalogueEntry): void;
}

/** Finds kinds of devices by name. It stands in the place of the whole catalogue. */
export const DeviceSearchView = observer(function DeviceSearchView({ vm, onChoose }: Props) {
  // Taps are let through while the keyboard is up, so a result or suggestion reacts to the first
  // tap instead of merely closing the keyboard.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <View style={styles.box}>
          <Image source={magnifier} />
          <TextInput
            style={styles.field}
            value={vm.searchWord}
            placeholder="搜索电器 品牌"
            placeholderTextColor={colours.grey}
            returnKeyType="search"
            autoFocus
            onChangeText={vm.type}
            onSubmitEditing={vm.search}
          />
        </View>
        <Touch style={styles.cancel} onPress={vm.closeSearch}>
          <Text style={styles.cancelText}>取消</Text>
        </Touch>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {vm.searchWord ? <Results vm={vm} onChoose={onChoose} /> : <HotSearches vm={vm} />}
      </ScrollView>
    </View>
  );
});

/**
 * An observer in its own right, since it reads `found` and `hasNoMatch` itself. Before the first
 * search both are unset, so typed text alone shows nothing.
 */
const Results = observer(function Results({ vm, onChoose }: Props) {
  if (vm.hasNoMatch) return <Text style={styles.nothing}>没有找到相关设备</Text>;
  // Earlier results stay while the text is edited and change with the next submit. After a search
  // for 网关, typing one more letter still lists what 网关 found.
  return vm.found.map((kind, place) => (
    <Touch key={place} style={styles.result} onPress={() => onChoose(kind)}>
      <Image source={magnifier} />
      <Text style={styles.name}>{kind.deviceName}</Text>
    </Touch>
  ));
});

function HotSearches({ vm }: Pick<Props, "vm">) {
  // The word must be set first, because `search` reads it from the store. Setting it also switches
  // the view from suggestions to results.
  const search = (name: string) => {
    vm.type(name);
    vm.search();
  };
  return (
    <>
      <Text style={styles.header}>热门搜索</Text>
      <View style={styles.chips}>
        {hotSearches.map(name => (
          <Touch key={name} style={styles.chip} onPress={() => search(name)}>
            <Text style={styles.name}>{name}</Text>
          </Touch>
        ))}
      </View>
    </>
  );
}

/**
 * The bar grows by the status bar's height and is padded by the same amount, which leaves 44 for
 * its content. On a width of 375 the box takes 275 and the left padding 15, so the cancel button
 * gets the remaining 85.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  bar: {
    height: 44 + ScreenUtil.getAiotStatusBarHeight(),
    paddingTop: ScreenUtil.getAiotStatusBarHeight(),
    paddingLeft: 15,
    flexDirection: "row",
    alignItems: "center",
  },
  box: {
    width: width - 100,
    height: 30,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: colours.groundSoft,
  },
  field: { flex: 1, height: 30, padding: 0, fontSize: 14, color: colours.ink },
  cancel: { flex: 1, height: 44, justifyContent: "center", alignItems: "center" },
  cancelText: { fontSize: 16, color: colours.green },
  result: {
    height: 50,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginHorizontal: 15,
    borderBottomWidth: 0.5,
    borderColor: colours.lineSoft,
  },
  nothing: { marginTop: 60, textAlign: "center", fontSize: 14, color: colours.grey },
  name: { fontSize: 16, color: colours.ink },
  header: { marginTop: 15, marginHorizontal: 15, fontSize: 14, color: colours.grey },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 12, padding: 15 },
  chip: {
    height: 34,
    justifyContent: "center",
    paddingHorizontal: 15,
    borderRadius: 17,
    backgroundColor: colours.groundSoft,
  },
}));
