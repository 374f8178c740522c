/*
 * Gives each door a setting tied to its `answer`, which `Doors.open` reads when a command arrives.
 * A change therefore counts for later commands, while a report already on its timer still comes.
 */
import { observer } from "mobx-react";
import { communityName } from "../../../host/houses";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Section } from "../../../phone/panel/Section";
import { Setting } from "../../../phone/panel/Setting";
import { answers } from "./Doors";

/** What each door makes of a command from afar. */
export const DoorControls = observer(function DoorControls({ phone }: { phone: BrowserPhone }) {
  const { doors } = phone.estate;
  return (
    <Section title="Doors of the estate" about="whether they open, and say so">
      {doors.all.map(door => (
        <Setting
          key={door.deviceId}
          title={`${communityName(door.unitId)}${door.deviceName}`}
          of={door}
          field="answer"
          options={answers}
        />
      ))}
    </Section>
  );
});
