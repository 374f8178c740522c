import { parsed } from "../common/replies";
import type { ScreenLife } from "../common/ScreenLife";

/** An alarm as the host tells of it: which terminal has raised it, and when. */
export interface Alarm {
  title?: string;
  time?: number;
}

/** Runs a step at each alarm of these gateways. The other ones' come by the same event, and name the gateway. */
export const whenAlarmed = (life: ScreenLife, step: (alarm?: Alarm) => void): void => {
  life.listen("notifyJS", push => {
    const alarm = push && (parsed(push.message) as (Alarm & { From?: string }) | undefined);
    if (!alarm?.From) step(alarm);
  });
};
