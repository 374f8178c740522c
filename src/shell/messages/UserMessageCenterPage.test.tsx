import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, open, pass, tap } from "../../../test/kit";

const messageCentre = { keyPage: "MyMSgCenter" };
const pages = ({ requests }: { requests: { url: string; body?: unknown }[] }) =>
  requests
    .filter(({ url }) => url.endsWith("queryMsgList"))
    .map(({ body }) => (body as { pageNo: number }).pageNo);

test("a resident reads a message, and the host opens it", async () => {
  const phone = open(messageCentre);
  expect(screen.getByText("暂无最新消息")).toBeTruthy();
  await pass(100);

  await tap("物业费缴费成功");
  expect(phone.estate.messages["xid-1001"][1].isView).toBe("1");
  expect(JSON.parse(callsOf(phone, "MessageCenterManager.dealMessageInfo")[0][0] as string)).toMatchObject({
    reqId: "message-2",
    isView: "1",
  });
});
