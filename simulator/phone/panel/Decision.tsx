import { Field } from "./Field";
import { Form } from "./Form";

interface Props {
  /** What stands in the field for the reason at first. */
  reason?: string;
  /** Whether nobody may refuse without one. */
  required?: boolean;
  onApprove(): void;
  onRefuse(reason: string): void;
}

/** Lets somebody approve what was asked for, or refuse it with a reason. */
export const Decision = ({ reason, required, onApprove, onRefuse }: Props) => (
  <Form button="Refuse it" onSend={fields => onRefuse(fields.reason)}>
    <button type="button" onClick={onApprove}>
      Approve it
    </button>
    <Field title="Why not" name="reason" defaultValue={reason} required={required} />
  </Form>
);
