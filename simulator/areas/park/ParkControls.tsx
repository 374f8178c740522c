import { observer } from "mobx-react";
import { useState } from "react";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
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
          carPark.letOut(plate, Number(money), 80);
          phone.host.notify({
            title: "停车缴费",
            text: `${plate}已离场，停车费${money}元`,
            open: () => phone.open({ keyPage: "MyCarView" }),
          });
        }}
      >
        <Field
          title="Car at the barrier"
          name="plate"
          defaultValue="粤A66B08"
          suggestions={carPark.plates.map(({ plate }) => plate)}
          required
        />
        <Field title="Yuan" name="money" type="number" step="0.01" min="0" defaultValue="12.5" required />
      </Form>
    </Section>
  );
});

const Application = observer(function Application({ phone }: Props) {
  const { carPark } = phone.estate;
  const [chosen, choose] = useState("");
  const waiting = carPark.plates.filter(({ useState: state }) => state === CardState.waiting);
  const plate = waiting.find(one => one.plate === chosen) ?? waiting[0];
  if (!plate) return <p>Nobody waits for a monthly card.</p>;
  const tell = (text: string) =>
    phone.host.notify({ title: "月租车", text, open: () => phone.open({ keyPage: "MyCarView" }) });
  return (
    <Form
      button="Refuse it"
      onSend={({ reason }) => {
        carPark.refuse(plate, reason);
        tell(`${plate.plate}的月租申请未通过`);
      }}
    >
      <Choice
        title="Application for a card"
        options={Object.fromEntries(waiting.map(one => [one.plate, one.plate]))}
        value={plate.plate}
        onChange={choose}
      />
      <button
        type="button"
        onClick={() => {
          carPark.approve(plate);
          tell(`${plate.plate}的月租申请已通过，请缴费`);
        }}
      >
        Approve it
      </button>
      <Field title="Why not" name="reason" defaultValue="车位已满，请下月再申请" />
    </Form>
  );
});
