/*
 * Lets the panel play the other people around the homes. A neighbour's application goes to the
 * resident's own house, and each open application of the resident gets a form that answers it for
 * the other house's manager. The last two controls send events to the phone, one of them after
 * changing the shared state.
 */
import { observer } from "mobx-react";
import { people, ROOM } from "../../../estate/home/people";
import { houseOf } from "../../../host/houses";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { change } from "../../../phone/panel/change";
import { Either } from "../../../phone/panel/Either";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { person } from "../register/HomeRegister";
import { answerApplication, applyTo } from "./happenings";

const TENANT = 1;

/** Who wants to use whose gateway, and what the host says of it. */
export const MemberControls = observer(function MemberControls({ phone }: { phone: BrowserPhone }) {
  const homes = phone.estate.gatewayHomes;
  const { userId = "" } = phone.host.account.params;
  // Status 1 is an application without an answer, while `acts` counts 2 as membership. Several
  // houses can be open at once, so each gets its own form under its room code.
  const applied = homes.registers.filter(register => register.statusOf(userId) === 1);
  return (
    <Section title="ZigBee homes" about="who applies, whether they are offered, the greeting">
      <button type="button" onClick={() => applyTo(phone, ROOM, person(people.neighbour, TENANT))}>
        A neighbour applies
      </button>
      {applied.map(({ roomCode }) => (
        <Form
          key={roomCode}
          button="Answer"
          onSend={({ answer }) => answerApplication(phone, roomCode, answer === "yes")}
        >
          <Choice
            title={`The resident's application to ${houseOf(roomCode)?.address}`}
            name="answer"
            options={{ yes: "is accepted", no: "is refused" }}
          />
        </Form>
      ))}
      <Either
        title="In this community they are"
        yes="offered"
        no="not offered"
        value={homes.offered}
        onChange={offered => {
          // The state changes before the event goes out, so that a screen which reads `offered` on
          // hearing it finds the new value.
          change(homes, { offered });
          phone.emit("onRefreshPermission", offered ? 1 : 0);
        }}
      />
      <Form button="Greet" onSend={({ greeting }) => phone.emit("updateChickenMessage", greeting)}>
        <Field title="New greeting" name="greeting" defaultValue="今天降温，出门记得添衣。" required />
      </Form>
    </Section>
  );
});
