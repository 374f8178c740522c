import type { Host } from "../../host/Host";
import { NearbyDevice } from "../../host/handset/NearbyDevice";

const WRITTEN = "FFF3";
const READINGS = "FFF4";

/** By this the phone says that a reading has arrived. */
const RECEIVED = [0x02, 0x20, 0xdd, 0x02, 0xfd, 0x29, 0x2b];

/** A reading that isn't received is sent again, so often at most. */
const TRIES = 4;
const PAUSE = 1000;

const thermometer = (name: string, address: string) => new NearbyDevice(name, address, [WRITTEN, READINGS]);

/** Two forehead thermometers lie near the phone, one of them switched off, and other things that also send. */
export function placeThermometers({ bluetooth }: Host): void {
  const second = thermometer("e-Thermometer", "C4:A8:28:0B:31:5C");
  second.on = false;
  bluetooth.place(
    new NearbyDevice(undefined, "5E:11:0A:77:40:02"),
    new NearbyDevice("belter_tp scale", "5E:11:0A:77:40:03"),
    thermometer("Belter_TP20A7", "C4:A8:28:0B:20:A7"),
    second,
  );
}

export const thermometersNear = ({ bluetooth }: Host): NearbyDevice[] =>
  bluetooth.devices.filter(device => device.offers.includes(READINGS));

/** Each reading has a number, by which repetitions can be told. */
let readings = 0;

/** The resident holds the connected thermometer to a forehead. */
export function measure(host: Host, degrees: number): void {
  readings = (readings % 255) + 1;
  const hundredths = Math.round(degrees * 100);
  const frame = [
    2,
    0x20,
    0xdd,
    0x0b,
    0xfd,
    1,
    hundredths >> 8,
    hundredths & 0xff,
    0,
    0,
    0,
    0,
    0,
    0,
    readings,
  ];
  for (const device of thermometersNear(host).filter(({ connected }) => connected)) {
    device.write([]);
    send(host, device, frame);
  }
}

function send(host: Host, device: NearbyDevice, frame: number[], tries = TRIES): void {
  const received = device.written.join() === RECEIVED.join();
  if (received || tries === 0 || frame[frame.length - 1] !== readings) return;
  host.bluetooth.send(device, READINGS, frame);
  setTimeout(() => send(host, device, frame, tries - 1), PAUSE);
}
