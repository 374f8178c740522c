/*
 * Lets the operator of the simulator play the property office for one open service order at a
 * time. The outer component picks an order from those still open, and the inner one changes it
 * through the shared order store and then notifies the resident's phone. Each action changes the
 * order first and tells afterwards, because the notice quotes the newest entry of the order's log.
 */
import { observer } from "mobx-react";
import { fenOf } from "../../../estate/replies/money";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { useChosen } from "../../../phone/panel/useChosen";
import { ProjectType, type StoredOrder } from "./ServiceOrders";
import { staff } from "./staff";

interface Props {
  phone: BrowserPhone;
}

/** The functions in which residents follow their orders. Praise needs no work. */
const functions: Record<number, [keyPage: string, title: string]> = {
  [ProjectType.repair]: ["kfunction_manager_repair", "报修"],
  [ProjectType.publicRepair]: ["kfunction_manager_repair", "公区报修"],
  [ProjectType.complaint]: ["kfunction_manager_complaint", "投诉"],
  [ProjectType.report]: ["kfunction_manager_report", "报事"],
};

/**
 * Works only for project types that have an entry in the table above; for praise the lookup would
 * throw. The filter on the list keeps such orders away. The detail is cut to 12 characters.
 */
const titleOf = ({ projectType, transMap, detail }: StoredOrder): string =>
  `${functions[projectType][1]} ${transMap.projectSecondType} ${detail.slice(0, 12)}`;

/** The property office works on what residents have asked for. */
export const OrderControls = observer(function OrderControls({ phone }: Props) {
  const { serviceOrders } = phone.estate;
  // Finished, closed and withdrawn orders are no longer open, so they drop out of the choice as
  // soon as their status changes.
  const [order, choice] = useChosen(
    serviceOrders.all.filter(one => one.projectType in functions && serviceOrders.isOpen(one)),
    ({ id }) => id,
    titleOf,
  );
  // The key gives each order its own mounted form, so fees typed for one order don't stay in the
  // fields for the next.
  return (
    <Section title="Service orders" about="the office accepts, finishes, closes">
      {order ? (
        <>
          <Choice title="Order" {...choice} />
          <Work key={order.id} phone={phone} order={order} />
        </>
      ) : (
        <p>No order waits.</p>
      )}
    </Section>
  );
});

/** The office takes up an order, finishes it, perhaps for a fee, or closes it. */
const Work = observer(function Work({ phone, order }: Props & { order: StoredOrder }) {
  const { serviceOrders } = phone.estate;
  // Reads the last log entry, so it must run after the store has noted the change; before that it
  // would repeat older news or find an empty log.
  const tell = () => {
    const { id, projectType, transMap, processAndReviewDTOList: log } = order;
    phone.host.notify({
      title: "物业服务中心",
      text: `${transMap.projectSecondType}：${log[log.length - 1].content}`,
      open: () => phone.open({ keyPage: functions[projectType][0], detailId: String(id) }),
    });
  };
  const accept = () => {
    // The person the resident asked for comes first; the first of the staff steps in only where
    // none is set.
    serviceOrders.accept(order, order.expectPersonName ?? staff[0].userName);
    tell();
  };
  const finish = ({ human, material }: Record<string, string>) => {
    // An order that nobody has accepted yet is accepted first, so it gets a name and a log entry
    // for that step. The resident then receives two notices.
    if (serviceOrders.isWaiting(order)) accept();
    // The fields hold yuan, the store counts in fen. With 8000 and 2050 fen the order awaits a
    // payment of 10050; with zero for both it awaits only the resident's confirmation.
    serviceOrders.finish(order, fenOf(human), fenOf(material));
    tell();
  };
  const close = () => {
    serviceOrders.close(order);
    tell();
  };
  return (
    <>
      <button type="button" disabled={!serviceOrders.isWaiting(order)} onClick={accept}>
        Accept it
      </button>
      <Form button="Finish it" onSend={finish}>
        <Field title="Labour, yuan" name="human" type="number" min={0} step={0.01} defaultValue={0} />
        <Field title="Material, yuan" name="material" type="number" min={0} step={0.01} defaultValue={0} />
      </Form>
      <button type="button" onClick={close}>
        Close it as needless
      </button>
    </>
  );
});
