/**
 * Holds the provinces on offer, each with the code that `CityChoice` sends to ask for its cities.
 * A province is chosen by its place in the list and not by its code, so the wheel and the list
 * must keep the same order.
 */
export interface Province {
  /** Its administrative division code. */
  value: number;
  /**
   * Shown on the wheel and used as the front part of the chosen text.
   */
  provinceName: string;
}

/**
 * Places count from 0, so place 2 is 河北省 with code 130000. The first entry is where the dialog
 * starts each time it opens, and `CityChoice` reads it on construction, so the list can't be
 * empty.
 */
export const ProvinceList: readonly Province[] = [
  { value: 110000, provinceName: "北京市" },
  { value: 120000, provinceName: "天津市" },
  { value: 130000, provinceName: "河北省" },
  { value: 140000, provinceName: "山西省" },
  { value: 150000, provinceName: "内蒙古自治区" },
  { value: 210000, provinceName: "辽宁省" },
  { value: 220000, provinceName: "吉林省" },
  { value: 230000, provinceName: "黑龙江省" },
  { value: 310000, provinceName: "上海市" },
  { value: 320000, provinceName: "江苏省" },
  { value: 330000, provinceName: "浙江省" },
  { value: 340000, provinceName: "安徽省" },
  { value: 350000, provinceName: "福建省" },
  { value: 360000, provinceName: "江西省" },
  { value: 370000, provinceName: "山东省" },
  { value: 410000, provinceName: "河南省" },
  { value: 420000, provinceName: "湖北省" },
  { value: 430000, provinceName: "湖南省" },
  { value: 440000, provinceName: "广东省" },
  { value: 450000, provinceName: "广西壮族自治区" },
  { value: 460000, provinceName: "海南省" },
  { value: 500000, provinceName: "重庆市" },
  { value: 510000, provinceName: "四川省" },
  { value: 520000, provinceName: "贵州省" },
  { value: 530000, provinceName: "云南省" },
  { value: 540000, provinceName: "西藏自治区" },
  { value: 610000, provinceName: "陕西省" },
  { value: 620000, provinceName: "甘肃省" },
  { value: 630000, provinceName: "青海省" },
  { value: 640000, provinceName: "宁夏回族自治区" },
  { value: 650000, provinceName: "新疆维吾尔自治区" },
  { value: 710000, provinceName: "台湾省" },
  { value: 810000, provinceName: "香港特别行政区" },
  { value: 820000, provinceName: "澳门特别行政区" },
];
