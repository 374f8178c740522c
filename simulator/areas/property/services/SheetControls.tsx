/*
 * Lets the operator decide on a release sheet for whoever's turn it is. The sheet's status selects
 * the decider, the store moves the sheet on, and the resident's phone is notified of the outcome.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Decision } from "../../../phone/panel/Decision";
import { Section } from "../../../phone/panel/Section";
import { useChosen } from "../../../phone/panel/useChosen";
import { deciders } from "./ReleaseSheets";

/** Owner, office and gate let goods out, or refuse to. */
export const SheetControls = observer(function SheetControls({ phone }: { phone: BrowserPhone }) {
  const { releaseSheets } = phone.estate;
  // A sheet that the owner has agreed to stays in the list, now with the office's turn; refused,
  // released and expired sheets have no decider and leave it.
  const [sheet, choice] = useChosen(
    releaseSheets.all.filter(({ status }) => status in deciders),
    ({ id }) => id,
    ({ items, status }) => `${items} (${deciders[status].role})`,
  );
  const decide = (agreed: boolean, remark?: string) => {
    // The name has to be read before the decision moves the status. Afterwards it would be the
    // next decider's, or, once refused or released, the lookup would find nothing to destructure.
    const { name } = deciders[sheet.status];
    releaseSheets.decide(sheet, agreed, remark);
    phone.host.notify({
      title: "放行申请",
      text: `${sheet.items}：${name}${agreed ? "已同意" : "已拒绝"}`,
      open: () => phone.open({ keyPage: "kfunction_manager_releasepass" }),
    });
  };
  return (
    <Section title="Release sheets" about="owner, office and gate agree or refuse">
      {sheet ? (
        <>
          <Choice title="Release sheet (whose turn it is)" {...choice} />
          <Decision onApprove={() => decide(true)} onRefuse={remark => decide(false, remark)} />
        </>
      ) : (
        <p>No release sheet waits.</p>
      )}
    </Section>
  );
});
