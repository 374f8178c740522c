import { useState } from "react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { deciders, type ReleaseSheets } from "./ReleaseSheets";

interface Props {
  phone: BrowserPhone;
  sheets: ReleaseSheets;
}

/** Owner, office and gate let goods out, or refuse to. */
export function SheetControls({ phone, sheets }: Props) {
  const [chosen, choose] = useState("");
  const open = sheets.all.filter(({ status }) => status in deciders);
  const sheet = open.find(({ id }) => String(id) === chosen) ?? open[0];
  if (!sheet) return <p>No release sheet waits.</p>;

  const decide = (agreed: boolean, remark?: string) => {
    const { name } = deciders[sheet.status];
    sheets.decide(sheet, agreed, remark);
    phone.host.notify({
      title: "放行申请",
      text: `${sheet.items}：${name}${agreed ? "已同意" : "已拒绝"}`,
      open: () => phone.open({ keyPage: "kfunction_manager_releasepass" }),
    });
  };
  return (
    <>
      <Choice
        title="Release sheet"
        options={Object.fromEntries(
          open.map(({ id, status, items }) => [id, `${items} (${deciders[status].role})`]),
        )}
        value={String(sheet.id)}
        onChange={choose}
      />
      <button type="button" onClick={() => decide(true)}>
        Agree to it
      </button>
      <Form button="Refuse it" onSend={({ remark }) => decide(false, remark)}>
        <Field title="Why not" name="remark" />
      </Form>
    </>
  );
}
