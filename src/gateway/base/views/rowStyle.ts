/** A row of the information screen: of one height, whatever it holds, and with a line beneath. */
export const rowStyle = {
  paddingTop: 0,
  paddingBottom: 0,
  enableLineTop: false,
  style: { height: 48, backgroundColor: "white" },
};
