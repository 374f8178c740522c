import { Animated } from "react-native";

interface Place {
  scale: number;
  /** From the middle of the screen. */
  x: number;
  y: number;
}

const LARGEST = 4;
const whole: Place = { scale: 1, x: 0, y: 0 };

/** How far a picture is enlarged and moved. It never leaves the frame that it fills when whole. */
export class Zoom {
  private readonly scale = new Animated.Value(1);
  private readonly x = new Animated.Value(0);
  private readonly y = new Animated.Value(0);
  private start = whole;
  private now = whole;

  readonly style = { transform: [{ translateX: this.x }, { translateY: this.y }, { scale: this.scale }] };

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {}

  get enlarged(): boolean {
    return this.now.scale > 1;
  }

  /** A gesture begins; what follows is measured from here. */
  begin(): void {
    this.start = this.now;
  }

  drag(dx: number, dy: number): void {
    const { scale, x, y } = this.start;
    this.show({ scale, x: x + dx, y: y + dy });
  }

  /** Enlarges by a factor around a point, given from the middle of the screen. */
  pinch(factor: number, at: { x: number; y: number }): void {
    const scale = Math.min(LARGEST, Math.max(1, this.start.scale * factor));
    const grown = scale / this.start.scale;
    this.show({
      scale,
      x: at.x + (this.start.x - at.x) * grown,
      y: at.y + (this.start.y - at.y) * grown,
    });
  }

  private show({ scale, x, y }: Place): void {
    const within = (offset: number, size: number) => {
      const most = ((scale - 1) * size) / 2;
      return Math.min(most, Math.max(-most, offset));
    };
    this.now = { scale, x: within(x, this.width), y: within(y, this.height) };
    this.scale.setValue(this.now.scale);
    this.x.setValue(this.now.x);
    this.y.setValue(this.now.y);
  }
}
