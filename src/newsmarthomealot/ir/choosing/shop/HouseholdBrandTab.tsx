/*
 * Shows one tab of brands: a search field, the list of matches and, for a moment, a box that
 * confirms the tapped brand. The tab makes its own `HouseholdBrandVm` and loads it on mounting,
 * and `LoadedView` shows the list or the note for a kind without brands. Typing sets the model's
 * `word`, which narrows `houseHoldList`. A tap on a row goes to `confirm`, which sets
 * `currentName` until its time is up.
 */
import { memo, useEffect, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { SearchField } from "../../../../common/textInput/SearchField";
import { EmptyRecordView } from "../../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../../common/views/LoadedView";
import type { IrBrand } from "../../remote/IrBrand";
import type { IrRemoteKind } from "../../remote/IrRemoteKind";
import { HouseholdBrandVm } from "./HouseholdBrandVm";

interface Props {
  /** The screen that holds the tab. */
  page: AIoTBasePage;
  bean: IrRemoteKind;
  tabLabel: string;
}

/** The brands of one kind of appliance that a blaster can control. */
export function HouseholdBrandTab({ page, bean, tabLabel }: Props) {
  // The initialiser runs on the first render only, so the word and the loaded brands outlive later
  // renders. A `page` or `bean` that changes afterwards is not taken up.
  const [vm] = useState(() => new HouseholdBrandVm(page, bean));
  // `void` makes the effect return nothing, as React would take a returned promise for a cleanup
  // function.
  useEffect(() => void page.waitFor(vm.brands.load(), false), []);

  return (
    <View style={styles.tab}>
      <LoadedView
        of={vm.brands}
        empty={
          <EmptyRecordView isAbsolute={false} text={`${tabLabel}控制功能即将上线，届时更新App即可使用`} />
        }
      >
        {() => (
          <>
            <SearchField
              value={vm.word}
              placeholder={`搜索我的${tabLabel}品牌`}
              onChangeText={vm.getHOuseHoldByInputKey}
              style={styles.search}
            />
            <FlatList
              data={vm.houseHoldList}
              renderItem={({ item }) => <BrandRow brand={item} onPress={vm.confirm} />}
              getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
              automaticallyAdjustKeyboardInsets
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.list}
              ListEmptyComponent={<EmptyRecordView isAbsolute={false} text="没有找到相关品牌" />}
            />
            {vm.currentName !== undefined && (
              <View style={styles.layer}>
                <View accessibilityLiveRegion="polite" style={styles.box}>
                  <Text style={styles.sentence}>
                    {`万能遥控器已完美支持${vm.currentName}${tabLabel}的控制`}
                  </Text>
                  <Text style={styles.advice}>请放心购买！</Text>
                </View>
              </View>
            )}
          </>
        )}
      </LoadedView>
    </View>
  );
}

interface RowProps {
  brand: IrBrand;
  onPress(brand: IrBrand): void;
}

/**
 * `memo` spares the rows that stay while the resident types, as long as `brand` and `onPress` are
 * the same objects as before.
 */
const BrandRow = memo(function BrandRow({ brand, onPress }: RowProps) {
  return (
    <Touch style={styles.row} onPress={() => onPress(brand)}>
      <Text numberOfLines={1} style={styles.name}>
        {brand.brandName}
      </Text>
      <Text style={styles.supported}>已支持</Text>
    </Touch>
  );
});

/**
 * The exact height of a row, which `getItemLayout` relies on to place rows without measuring them:
 * row 4 starts at 200. A row of another height would put the list's positions off.
 */
const ROW = 50;

/**
 * `layer` covers the tab but lets touches through, so the list can still be scrolled under the
 * box. At a width of 375 the box is 180 wide and at least about 101 high, and grows with a long
 * name.
 */
const styles = makeStyles(({ width }) => ({
  tab: { flex: 1, backgroundColor: "white" },
  search: { backgroundColor: colours.groundSoft },
  list: { flexGrow: 1 },
  row: {
    height: ROW,
    marginHorizontal: 15,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 0.5,
    borderBottomColor: colours.line,
  },
  name: { flex: 1, fontSize: 16, color: colours.ink },
  supported: { fontSize: 14, color: colours.green },
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    alignItems: "center",
    pointerEvents: "none",
  },
  box: {
    width: 0.48 * width,
    minHeight: 0.27 * width,
    padding: 10,
    justifyContent: "center",
    alignItems: "center",
    gap: 8,
    borderRadius: 8,
    backgroundColor: "rgba(0,0,0,0.75)",
  },
  sentence: { fontSize: 14, lineHeight: 20, color: "white", textAlign: "center" },
  advice: { fontSize: 14, color: colours.green },
}));
