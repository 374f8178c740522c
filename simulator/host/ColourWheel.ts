import type { ColourWheelRequest, WheelColour } from "../../src/host/AIoTManager";
import type { HostCallback } from "../../src/host/hostModule";

/** The ring of colours, as parts of the wheel's diameter. The wheel's picture is drawn to the same measures. */
const INNER = 0.24;
const OUTER = 0.455;

/** The host's colour wheel: tells the colour at a point of it. */
export class ColourWheel {
  private diameter = 0;

  tell(request: ColourWheelRequest, answer: HostCallback): void {
    const data = this.colourAt(request);
    if (data) answer(null, JSON.stringify({ code: "200", data }));
    else answer(JSON.stringify({ code: "-1", desc: "不在色盘内" }));
  }

  /** Nothing where the point lies outside the ring. */
  private colourAt(request: ColourWheelRequest): WheelColour | undefined {
    if (request.isCreate === 1) {
      this.diameter = request.width;
      return { hue: 0, sat: 0, r: 255, g: 255, b: 255 };
    }
    const x = request.x / this.diameter - 0.5;
    const y = request.y / this.diameter - 0.5;
    const radius = Math.hypot(x, y);
    if (!(radius >= INNER && radius <= OUTER)) return undefined;
    const hue = (Math.atan2(y, x) / (2 * Math.PI) + 1) % 1;
    const sat = (radius - INNER) / (OUTER - INNER);
    return { hue, sat, r: part(hue, sat, 5), g: part(hue, sat, 3), b: part(hue, sat, 1) };
  }
}

/** One part of a colour of full value, from 0 to 255; `offset` is 5 for red, 3 for green, 1 for blue. */
function part(hue: number, sat: number, offset: number): number {
  const place = (offset + hue * 6) % 6;
  return 255 * (1 - sat * Math.max(0, Math.min(place, 4 - place, 1)));
}
