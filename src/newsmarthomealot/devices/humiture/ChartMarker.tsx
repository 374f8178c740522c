/*
 * Draws a vertical line at the touched time and a dot on each given curve. The touched place is
 * state, not a prop, and the class never sets it itself: whoever holds the instance does, which
 * spares the chart around it a redraw.
 */
import { Component } from "react";
import { View } from "react-native";
import type { ChartPlot } from "../../../common/chart/ChartPlot";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import type { Place, Series } from "./HumiturePlot";

interface Props {
  plot: ChartPlot;
  /** The curves that get a dot, by colour. */
  series: [Series, string][];
}

/**
 * Half of it is taken off both coordinates to centre a dot: at x 100 it reaches from 95 to 105.
 */
const DOT = 10;

/** Marks the touched time. It is drawn anew by itself, so that it keeps up with a finger. */
export class ChartMarker extends Component<Props, { place?: Place }> {
  override state: { place?: Place } = {};

  override render() {
    const { plot, series } = this.props;
    const { place } = this.state;
    // Nothing is drawn before the first touch, or once the place is cleared.
    if (!place) return null;
    return (
      <>
        <View style={[styles.line, { left: place.x - 0.5, top: plot.top, height: plot.bottom - plot.top }]} />
        {series.map(([name, color]) => (
          <View
            key={name}
            style={[
              styles.dot,
              { left: place.x - DOT / 2, top: place[name] - DOT / 2, backgroundColor: color },
            ]}
          />
        ))}
      </>
    );
  }
}

const styles = makeStyles(() => ({
  line: { position: "absolute", width: 1, backgroundColor: colours.greySoft },
  dot: {
    position: "absolute",
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: "white",
    boxShadow: "0 1px 3px rgba(0,0,0,0.3)",
  },
}));
