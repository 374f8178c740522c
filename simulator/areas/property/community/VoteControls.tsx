/*
 * Plays the office and the neighbours in the estate's votes, and sets how far the servers' clock
 * is from the phone's. A new question is stored by `votes.ask` and announced by a notification,
 * which leads to that vote when tapped. `CurrentVote` then works on one chosen vote that is
 * neither cancelled nor over. Times are taken as `Date.now()` plus `clockAhead`, so moving the
 * clock may open or end a vote.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { useChosen } from "../../../phone/panel/useChosen";
import { motion } from "./pastVotes";
import { VoteStatus } from "./Votes";

interface Props {
  phone: BrowserPhone;
}

/**
 * Offsets in milliseconds: 600000 is ten minutes. A negative number needs the brackets to serve as
 * a key, and as object keys are strings, the choice is converted back with `Number`.
 */
const clocks = { 0: "right", 600000: "10 minutes ahead", [-600000]: "10 minutes behind" };

/** While the votes are open a tapped message goes to them, otherwise the host opens the one vote. */
function openVote(phone: BrowserPhone, id: number): void {
  phone.host.notify(null);
  // An open list of votes is told the id by an event and stays where it is; from anywhere else the
  // detail page is opened directly.
  if (phone.host.opening?.keyPage === "communityVote") phone.emit("notifyJsToMessage", id);
  else phone.open({ keyPage: "communityVoteDetail", params: { id } });
}

/** The office puts questions, and the neighbours vote. */
export const VoteControls = observer(function VoteControls({ phone }: Props) {
  const { estate, host } = phone;
  return (
    <Section title="Votes" about="new questions, neighbours, the servers' clock">
      <Form
        button="Put it to the vote"
        onSend={({ title }) => {
          // The servers' time goes into the motion, so its dates agree with the clock by which its
          // status is judged. The id is kept for the tap on the notification, which may come much
          // later.
          const { id } = estate.votes.ask(motion(title, title, Date.now() + estate.clockAhead, 7));
          host.notify({ title: "社区投票", text: title, open: () => openVote(phone, id) });
        }}
      >
        <Field title="Question" name="title" defaultValue="中秋晚会是否在广场举办" required />
      </Form>
      <CurrentVote phone={phone} />
      <Choice
        title="Servers' clock"
        options={clocks}
        onChange={ahead => {
          estate.clockAhead = Number(ahead);
        }}
      />
    </Section>
  );
});

const CurrentVote = observer(function CurrentVote({ phone }: Props) {
  const { votes, clockAhead } = phone.estate;
  // A function rather than a value, so a button pressed long after rendering still uses the
  // current time.
  const now = () => Date.now() + clockAhead;
  // Votes that haven't begun stay in the list, so that they can be started early. Ending or
  // cancelling a vote takes it out.
  const [vote, choice] = useChosen(
    votes.all.filter(({ cancelled, endTime }) => !cancelled && now() < endTime),
    ({ id }) => id,
    ({ title }) => title,
  );
  if (!vote) return <p>No vote goes on.</p>;
  // Decides which buttons work. Beginning sets `beginTime` to now, which already counts as open;
  // ending sets `endTime` to now, which already counts as over. Neighbours vote in an open vote
  // only: the first press adds 50 households, plus 3 spoilt papers if the vote has that option,
  // and later presses add fewer once under 50 remain.
  const open = votes.statusOf(vote, now()) === VoteStatus.open;
  return (
    <>
      <Choice title="Vote" {...choice} />
      <button type="button" onClick={() => votes.neighboursVote(vote, 50)} disabled={!open}>
        50 neighbours vote
      </button>
      {open ? (
        <button type="button" onClick={() => votes.endNow(vote, now())}>
          End it now
        </button>
      ) : (
        <button type="button" onClick={() => votes.startNow(vote, now())}>
          Begin it now
        </button>
      )}
      <button type="button" onClick={() => votes.cancel(vote)}>
        Call it off
      </button>
    </>
  );
});
