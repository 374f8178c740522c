import type { FormEvent, ReactNode } from "react";

interface Props {
  button: string;
  disabled?: boolean;
  /** Gets the fields by their names. */
  onSend(fields: Record<string, string>): void;
  children: ReactNode;
}

/** Fields of the control panel that take effect together. */
export const Form = ({ button, disabled, onSend, children }: Props) => {
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    onSend(Object.fromEntries(new FormData(event.currentTarget)) as Record<string, string>);
  };
  return (
    <form onSubmit={send}>
      {children}
      <button type="submit" disabled={disabled}>
        {button}
      </button>
    </form>
  );
};
