/*
 * Lets the user of the panel act as the property office. `OpenPass` offers the passes about which
 * something can still be decided, changes them through `Passes`, and then tells the phone. `Rules`
 * edits the controls of one community, which `passService` consults when somebody applies. Both
 * read the estate's observable state and are observers, so they follow changes that come from the
 * screens as well.
 */
import { observer } from "mobx-react";
import { communityName } from "../../host/houses";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Decision } from "../../phone/panel/Decision";
import { Section } from "../../phone/panel/Section";
import { Setting } from "../../phone/panel/Setting";
import { useChosen } from "../../phone/panel/useChosen";
import { isPending, PassStatus, PassType } from "./Passes";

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
/**
 * Here 0 is the strict setting and 1 the lenient one; `checkComplete` in the pass service tests
 * for 0 in the same way.
 */
const demands: Record<string, string> = { 0: "needed", 1: "not needed" };

/** The office decides about passes, and how each community controls who comes and goes. */
export const PassControls = ({ phone }: Props) => (
  <Section title="Passes" about="the office decides, the communities' rules">
    <OpenPass phone={phone} />
    <Rules phone={phone} />
  </Section>
);

const Rules = observer(function Rules({ phone }: Props) {
  const { controls } = phone.estate.passes;
  // The chosen item is a pair of `unitId` and rules, of which only the rules are needed here;
  // `choice` holds the props for the picker. The pattern relies on there being a chosen pair.
  const [[, control], choice] = useChosen(
    Object.entries(controls),
    ([unitId]) => unitId,
    ([unitId]) => communityName(unitId),
  );
  return (
    <>
      <Choice title="Rules of" {...choice} />
      <Setting title="Residents apply for" of={control} field="controlModel" options={models} />
      <Setting title="Photo of the face" of={control} field="needPic" options={demands} />
      <Setting title="Identity card" of={control} field="authRealname" options={demands} />
    </>
  );
});

/** The passes that wait, or can run out. */
const OpenPass = observer(function OpenPass({ phone }: Props) {
  const { passes } = phone.estate;
  // Waiting passes of every kind are offered, but valid ones only if they can run out. An approved
  // pass for going out therefore stays in the list with another button, while an approved journey
  // to work leaves it.
  const [pass, choice] = useChosen(
    passes.all.filter(
      one =>
        isPending(one) ||
        (one.entryRecordStatus === PassStatus.valid && one.passType !== PassType.returnToWork),
    ),
    ({ id }) => id,
    one => `${isPending(one) ? "waits" : "valid"}: ${one.name}, ${kinds[one.passType]}`,
  );
  // This return has to stay below `useChosen`, since React needs the same hooks in the same order
  // at each rendering.
  if (!pass) return <p>No pass waits or is valid.</p>;
  /** The phone hears that the office has decided, and the list of journeys follows. */
  const tell = (text: string) => {
    // Journeys to work have their own page, so the notification has to open the one that shows
    // this pass.
    const keyPage = pass.passType === PassType.returnToWork ? "returnWork" : "certificate";
    phone.host.notify({
      title: "出入登记",
      text: `${pass.name}的申请${text}`,
      open: () => phone.open({ keyPage }),
    });
    // Sent after the pass has changed, so a screen that loads its data again on this event gets
    // the new status.
    phone.emit("refreshPageState");
  };
  return (
    <>
      <Choice title="Pass" {...choice} />
      {isPending(pass) ? (
        <Decision
          reason="证明材料不清晰"
          onApprove={() => {
            // Approve first, then tell. `tell` keeps the `pass` of this rendering, so it still
            // names the right person when the approved pass drops out of the list.
            passes.approve(pass);
            tell("已通过");
          }}
          onRefuse={reason => {
            // The reason is stored on the pass as `failReason`, while the notification says only
            // that the application failed.
            passes.refuse(pass, reason);
            tell("未通过");
          }}
        />
      ) : (
        <button type="button" onClick={() => passes.expire(pass)}>
          Let it run out
        </button>
      )}
    </>
  );
});
