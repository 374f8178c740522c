import { observer } from "mobx-react";
import { people } from "../../../estate/home/people";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { happeningsIn } from "./running/happenings";

/** What sets off automations in the first home that the resident has joined. */
export const SceneControls = observer(function SceneControls({ phone }: { phone: BrowserPhone }) {
  // The servers' state can't be followed. What changes it are requests, and these can.
  void phone.requests.length;
  const joined = phone.estate.home.groups.find(({ members }) =>
    members.some(({ userId }) => userId === people.resident.userId),
  );
  const happenings = joined ? happeningsIn(phone.estate, joined) : [];
  const titles = Object.fromEntries(happenings.map(({ title }) => [title, title]));
  return (
    <Section title="Scenes" about="sensors, panel keys, gates">
      <Form
        button="Let it happen"
        disabled={!joined}
        onSend={({ happening }) => {
          happenings.find(({ title }) => title === happening)?.happen();
          phone.tellPushes();
        }}
      >
        <Choice title="At home" name="happening" options={titles} />
      </Form>
    </Section>
  );
});
