/*
 * Serves the members of a house and their temperatures by handing each request to `Household`,
 * which checks the house, the person and the reading. A refusal thrown there ends the request
 * before anything is stored.
 */
import { people } from "../../estate/home/people";
import { pageOf } from "../../estate/replies/pages";
import { timeText } from "../../estate/replies/timeText";
import { answering, Refusal, type Service } from "../../estate/service";

/** Who lives in the resident's houses, and how warm they are. */
export const memberService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/family-member");
  const household = () => state().household;
  const checkUser = (userId: string) => {
    if (userId !== people.resident.hostUserId) throw new Refusal("500", "请重新登录");
  };

  post("/list", ({ pageNo, pageSize, ...house }) => pageOf(household().membersOf(house), pageNo, pageSize));

  // The body names both the house and the person, hence twice. Type 0 registers the resident,
  // which works only while the house has no members.
  post("/refresh", body => {
    checkUser(body.userId);
    household().register(body, body, 0);
  });

  post("/save", body => {
    checkUser(body.createByUserId);
    household().register(body, body, 1);
  });

  post("/delete", ({ id }) => household().remove(id));

  post("/temperature/list", ({ memberId, pageNo, pageSize }) =>
    pageOf(
      household().temperatures.filter(one => one.memberId === memberId),
      pageNo,
      pageSize,
    ),
  );

  // The time is that of the service, not of the phone. "36.5" is accepted, but "36.57" is refused,
  // since `report` wants one decimal.
  post("/temperature/report", ({ memberId, temperature, picUrl }) => {
    household().report(memberId, temperature, timeText(Date.now()), picUrl);
  });
};
