import { useState } from "react";
import { fenOf } from "../../../estate/money";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { ProjectType, type ServiceOrders, type StoredOrder } from "./ServiceOrders";
import { staff } from "./staff";

interface Props {
  phone: BrowserPhone;
  orders: ServiceOrders;
}

/** The functions in which residents follow their orders. Praise needs no work. */
const functions: Record<number, [keyPage: string, title: string]> = {
  [ProjectType.repair]: ["kfunction_manager_repair", "报修"],
  [ProjectType.publicRepair]: ["kfunction_manager_repair", "公区报修"],
  [ProjectType.complaint]: ["kfunction_manager_complaint", "投诉"],
  [ProjectType.report]: ["kfunction_manager_report", "报事"],
};

const titleOf = ({ projectType, transMap, detail }: StoredOrder): string =>
  `${functions[projectType][1]} ${transMap.projectSecondType} ${detail.slice(0, 12)}`;

/** The office takes up an order, finishes it, perhaps for a fee, or closes it. */
export function OrderControls({ phone, orders }: Props) {
  const [chosen, choose] = useState("");
  const open = orders.all.filter(order => order.projectType in functions && orders.isOpen(order));
  const order = open.find(({ id }) => String(id) === chosen) ?? open[0];
  if (!order) return <p>No order waits.</p>;

  const tell = () => {
    const { id, projectType, transMap, processAndReviewDTOList: log } = order;
    phone.host.notify({
      title: "物业服务中心",
      text: `${transMap.projectSecondType}：${log[log.length - 1].content}`,
      open: () => phone.open({ keyPage: functions[projectType][0], detailId: String(id) }),
    });
  };
  const accept = () => {
    orders.accept(order, order.expectPersonName ?? staff[0].userName);
    tell();
  };
  const finish = ({ human, material }: Record<string, string>) => {
    if (orders.isWaiting(order)) accept();
    orders.finish(order, fenOf(human), fenOf(material));
    tell();
  };
  const close = () => {
    orders.close(order);
    tell();
  };
  return (
    <>
      <Choice
        title="Order"
        options={Object.fromEntries(open.map(one => [one.id, titleOf(one)]))}
        value={String(order.id)}
        onChange={choose}
      />
      <button type="button" disabled={!orders.isWaiting(order)} onClick={accept}>
        Accept it
      </button>
      <Form key={order.id} button="Finish it" onSend={finish}>
        <Field title="Labour, yuan" name="human" type="number" min={0} step={0.01} defaultValue={0} />
        <Field title="Material, yuan" name="material" type="number" min={0} step={0.01} defaultValue={0} />
      </Form>
      <button type="button" onClick={close}>
        Close it as needless
      </button>
    </>
  );
}
