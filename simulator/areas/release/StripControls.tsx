/*
 * Draws a panel that applies for release strips on behalf of other people and decides about the
 * open ones. Both parts act on the estate's `releaseStrips` and then notify the phone, whose
 * notification opens the strip concerned. As observers, the components draw anew when the strips
 * change, so a new strip appears among those to decide and a settled one leaves.
 */
import { observer } from "mobx-react";
import { housings } from "../../host/houses";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Decision } from "../../phone/panel/Decision";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { useChosen } from "../../phone/panel/useChosen";
import { approverOf, mover, neighbour, nextToDecide, partner } from "./peopleOfStrips";
import { dayOf, isOpen, type StoredStrip } from "./ReleaseStrips";

interface Props {
  phone: BrowserPhone;
}

/** Who may ask for the resident's approval, and for which house. */
const applicants = {
  family: { user: partner, house: housings.owner[0] },
  tenant: { user: neighbour, house: housings.owner[1] },
  staff: { user: mover, house: housings.official[0] },
};

const DAY = 24 * 3_600_000;

function tell(phone: BrowserPhone, strip: StoredStrip, text: string): void {
  const opening = { keyPage: "releaseStripDetail", params: { id: strip.id } };
  phone.host.notify({ title: "放行条", text, open: () => phone.open(opening) });
}

/** Neighbours ask for release strips, and whoever's turn it is decides about them. */
export const StripControls = observer(function StripControls({ phone }: Props) {
  const { releaseStrips } = phone.estate;
  return (
    <Section title="Release strips" about="who applies, who decides">
      <Form
        button="Apply for a strip"
        onSend={({ who, items }) => {
          const { user, house } = applicants[who as keyof typeof applicants];
          // The goods go out tomorrow: a day is added first, and `dayOf` then cuts the time to
          // local midnight.
          const wish = { items, reason: "搬家", images: [], releaseDateStamp: dayOf(Date.now() + DAY) };
          const strip = releaseStrips.apply(wish, { user, house, owner: approverOf(house) });
          tell(phone, strip, `${user.name}申请放行${items}，请您审批`);
        }}
      >
        <Choice
          title="Who applies"
          name="who"
          options={{ family: "the family", tenant: "a tenant", staff: "the estate's staff" }}
        />
        <Field title="Goods" name="items" defaultValue="衣柜一个" required />
      </Form>
      <OpenStrip phone={phone} />
    </Section>
  );
});

const OpenStrip = observer(function OpenStrip({ phone }: Props) {
  const { releaseStrips } = phone.estate;
  // Only strips that still await a decision are offered; one that is let out, refused or withdrawn
  // drops out of the choice.
  const [strip, choice] = useChosen(
    releaseStrips.all.filter(isOpen),
    ({ id }) => id,
    one => `${one.items} (${nextToDecide(one).name})`,
  );
  if (!strip) return <p>No strip waits.</p>;
  // Taken before the decision, because agreeing hands the turn on and the message has to name the
  // one who decided.
  const by = nextToDecide(strip);
  const decide = (agreed: boolean, content = "") => {
    // The result depends on the stage: a strip the owner has agreed to, status 2, becomes 4 when
    // the office agrees and 5 when it refuses.
    releaseStrips.decide(strip, agreed, by, { content });
    tell(phone, strip, `${by.name}${agreed ? "同意" : "拒绝"}放行${strip.items}`);
  };
  return (
    <>
      <Choice title="Strip (whose turn it is)" {...choice} />
      <Decision
        reason="物品与登记不符"
        required
        onApprove={() => decide(true)}
        onRefuse={reason => decide(false, reason)}
      />
    </>
  );
});
