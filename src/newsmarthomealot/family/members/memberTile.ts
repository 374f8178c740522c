import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/** The tiles of a group's people, three or four in a line. */
export const memberTile = makeStyles(({ width }) => ({
  tile: { width: (width - 20) / (width < 350 ? 3 : 4), height: 112, alignItems: "center", paddingTop: 12 },
  picture: { width: 50, height: 50 },
  name: { maxWidth: "90%", marginTop: 6, fontSize: 14, lineHeight: 18, color: colours.ink },
  awaited: { fontSize: 12, lineHeight: 16, color: colours.green },
  mark: { position: "absolute", top: 2, left: "50%", marginLeft: 12 },
  cross: { width: 22, height: 22 },
}));
