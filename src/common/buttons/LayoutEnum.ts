/** How a `LayoutButton` arranges its title lines and its picture. */
export const LayoutEnum = Object.freeze({
  titleOnly: 0,
  picOnly: 1,
  titleLeft: 2,
  titleRight: 3,
  titleTop: 4,
  TitleBtm: 5,
});

export type LayoutEnum = (typeof LayoutEnum)[keyof typeof LayoutEnum];
