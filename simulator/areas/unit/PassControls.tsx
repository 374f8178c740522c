import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { useState } from "react";
import { communityName } from "../../host/houses";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { isPending, type PassControl, PassStatus, PassType, type StoredPass } from "./Passes";

interface Props {
  phone: BrowserPhone;
}

const kinds: Record<number, string> = {
  [PassType.entryAndExit]: "going out",
  [PassType.returnHome]: "coming home",
  [PassType.returnToWork]: "travelling to work",
};

const models: Record<string, string> = {
  0: "passes for going out",
  1: "travelling to work",
  2: "neither",
};
const demands: Record<string, string> = { 0: "needed", 1: "not needed" };

/** The office decides about passes, and how each community controls who comes and goes. */
export const PassControls = ({ phone }: Props) => (
  <Section title="Passes" about="the office decides, the communities' rules">
    <Decision phone={phone} />
    <Rules phone={phone} />
  </Section>
);

const Rules = observer(function Rules({ phone }: Props) {
  const { controls } = phone.estate.passes;
  const communities = Object.keys(controls);
  const [chosen, choose] = useState(communities[0]);
  const control = controls[chosen];
  const rule = (title: string, field: keyof PassControl, options: Record<string, string>) => (
    <Choice
      title={title}
      options={options}
      value={String(control[field])}
      onChange={value => runInAction(() => Object.assign(control, { [field]: Number(value) }))}
    />
  );
  return (
    <>
      <Choice
        title="Rules of"
        options={Object.fromEntries(communities.map(unitId => [unitId, communityName(unitId)]))}
        value={chosen}
        onChange={choose}
      />
      {rule("Residents apply for", "controlModel", models)}
      {rule("Photo of the face", "needPic", demands)}
      {rule("Identity card", "authRealname", demands)}
    </>
  );
});

/** The passes that wait, or can run out. */
const Decision = observer(function Decision({ phone }: Props) {
  const { passes } = phone.estate;
  const [chosen, choose] = useState("");
  const open = passes.all.filter(
    pass =>
      isPending(pass) ||
      (pass.entryRecordStatus === PassStatus.valid && pass.passType !== PassType.returnToWork),
  );
  const pass = open.find(({ id }) => String(id) === chosen) ?? open[0];
  if (!pass) return <p>No pass waits or is valid.</p>;
  /** The phone hears that the office has decided, and the list of journeys follows. */
  const tell = (text: string) => {
    const keyPage = pass.passType === PassType.returnToWork ? "returnWork" : "certificate";
    phone.host.notify({
      title: "出入登记",
      text: `${pass.name}的申请${text}`,
      open: () => phone.open({ keyPage }),
    });
    phone.emit("refreshPageState");
  };
  const nameOf = (one: StoredPass) =>
    `${isPending(one) ? "waits" : "valid"}: ${one.name}, ${kinds[one.passType]}`;
  return (
    <>
      <Choice
        title="Pass"
        options={Object.fromEntries(open.map(one => [one.id, nameOf(one)]))}
        value={String(pass.id)}
        onChange={choose}
      />
      {isPending(pass) ? (
        <Form
          button="Refuse it"
          onSend={({ reason }) => {
            passes.refuse(pass, reason);
            tell("未通过");
          }}
        >
          <button
            type="button"
            onClick={() => {
              passes.approve(pass);
              tell("已通过");
            }}
          >
            Approve it
          </button>
          <Field title="Why not" name="reason" defaultValue="证明材料不清晰" />
        </Form>
      ) : (
        <button type="button" onClick={() => passes.expire(pass)}>
          Let it run out
        </button>
      )}
    </>
  );
});
