/*
 * Draws the car park's part of the control panel and turns what is done there into calls on
 * `phone.estate.carPark`. An approval, a refusal or an exit goes to the car park first and then
 * through `tell`, which sends the phone a notification that leads to MyCarView. Both components
 * are observers, so they follow changes to the observable state they read while rendering.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Decision } from "../../phone/panel/Decision";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { useChosen } from "../../phone/panel/useChosen";
import { CardState } from "./CarPark";

interface Props {
  phone: BrowserPhone;
}

/** The car park's office decides about monthly cards, and the guard lets cars out. */
export const ParkControls = observer(function ParkControls({ phone }: Props) {
  const { carPark } = phone.estate;
  return (
    <Section title="Car park" about="monthly cards, the barrier">
      <Application phone={phone} />
      <Form
        button="Let it out"
        onSend={({ plate, money }) => {
          // Form values arrive as text, so the sum is converted here, while the notification below
          // repeats it just as it was typed.
          carPark.letOut(plate, Number(money), 80);
          tell(phone, "停车缴费", `${plate}已离场，停车费${money}元`);
        }}
      >
        <Field
          title="Car at the barrier"
          name="plate"
          defaultValue="粤A66B08"
          suggestions={carPark.plates.map(({ plate }) => plate)}
          required
        />
        <Field
          title="It pays, yuan"
          name="money"
          type="number"
          step="0.01"
          min="0"
          defaultValue="12.5"
          required
        />
      </Form>
    </Section>
  );
});

const tell = (phone: BrowserPhone, title: string, text: string): void =>
  phone.host.notify({ title, text, open: () => phone.open({ keyPage: "MyCarView" }) });

const Application = observer(function Application({ phone }: Props) {
  const { carPark } = phone.estate;
  // `useState` here is a field of the plate that holds its card's state, not React's hook. Plates
  // in any other state are left out of the choice.
  const [plate, choice] = useChosen(
    carPark.plates.filter(({ useState }) => useState === CardState.waiting),
    one => one.plate,
    one => one.plate,
  );
  // This check has to stay below `useChosen`, because React needs the same hooks to run in the
  // same order on each render, even when nobody waits.
  if (!plate) return <p>Nobody waits for a monthly card.</p>;
  return (
    <>
      <Choice title="Application for a monthly card" {...choice} />
      <Decision
        reason="车位已满，请下月再申请"
        onApprove={() => {
          carPark.approve(plate);
          tell(phone, "月租车", `${plate.plate}的月租申请已通过，请缴费`);
        }}
        onRefuse={reason => {
          carPark.refuse(plate, reason);
          tell(phone, "月租车", `${plate.plate}的月租申请未通过`);
        }}
      />
    </>
  );
});
