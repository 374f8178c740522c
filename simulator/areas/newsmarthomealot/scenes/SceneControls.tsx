/*
 * Shows a form with what can happen in the resident's first joined home, and makes the chosen one
 * happen. The title is all that links the shown choice to the happening that is run.
 */
import { observer } from "mobx-react";
import { people } from "../../../estate/home/people";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { followHome } from "../followHome";
import { type Happening, happeningsIn } from "./running/happenings";

/** What can happen now in the first home that the resident has joined. */
function happenings({ estate }: BrowserPhone): Happening[] {
  const joined = estate.home.groups.find(({ members }) =>
    members.some(({ userId }) => userId === people.resident.userId),
  );
  return joined ? happeningsIn(estate, joined) : [];
}

/** What sets off automations. */
export const SceneControls = observer(function SceneControls({ phone }: { phone: BrowserPhone }) {
  followHome(phone);
  // The title is both key and label, so titles must differ within a home: equal ones would merge
  // into one choice.
  const titles = Object.fromEntries(happenings(phone).map(({ title }) => [title, title]));
  return (
    <Section title="Scenes" about="sensors, panel keys, gates">
      <Form
        button="Let it happen"
        onSend={({ happening }) => {
          // The list is built anew on sending, so a choice that has since gone does nothing.
          happenings(phone)
            .find(({ title }) => title === happening)
            ?.happen();
          phone.tellPushes();
        }}
      >
        <Choice title="At home" name="happening" options={titles} />
      </Form>
    </Section>
  );
});
