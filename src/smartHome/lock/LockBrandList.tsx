/*
 * Lists the brands under a header and hands the chosen one back whole, so that the caller needn't
 * look it up again.
 */
import { ScrollView, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { MenuRow } from "../../common/rows/MenuRow";
import type { LockBrand } from "./typeList";

interface Props {
  /**
   * `type` serves as the key of a row, so it must differ from brand to brand.
   */
  brands: readonly LockBrand[];
  onChoose(brand: LockBrand): void;
}

/** The brands of locks whose waking is explained. */
export const LockBrandList = ({ brands, onChoose }: Props) => (
  <ScrollView>
    <Text style={styles.header}>支持的品牌列表</Text>
    {brands.map(brand => (
      <MenuRow key={brand.type} name={brand.name} onPress={() => onChoose(brand)} />
    ))}
  </ScrollView>
);

const styles = makeStyles(() => ({
  header: {
    height: 44,
    lineHeight: 44,
    paddingLeft: 15,
    fontSize: 16,
    color: colours.grey,
    backgroundColor: colours.ground,
  },
}));
