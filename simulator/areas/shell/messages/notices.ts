/*
 * Serves the web pages to which the message links lead: a water notice and a contact page that
 * link to each other, a survey that shows the parameters it received, and a page that takes long
 * to load.
 */
import { webPage as page } from "../../../estate/replies/webPage";
import type { Service } from "../../../estate/service";

/** Pages that the property office publishes. */
export const notices: Service = app => {
  app.get("/notice/water", context =>
    context.html(
      page(
        "停水通知",
        `<p>各位业主：</p>
         <p>因二次供水水箱年度清洗，本小区将于明日 <b>9:00 至 17:00</b> 暂停供水，请提前储水，并关好水龙头。</p>
         <p><a href="/notice/contact">联系物业服务中心</a></p>`,
      ),
    ),
  );
  app.get("/notice/contact", context =>
    context.html(
      page(
        "物业服务中心",
        `<p>前台每天 8:00 至 22:00 有人值守。</p><p><a href="/notice/water">返回通知</a></p>`,
      ),
    ),
  );
  app.get("/survey", context => {
    // Names and values both come from the address, so both are escaped before they go into the
    // HTML.
    const fields = Object.entries(context.req.query()).map(
      ([name, value]) => `<li>${safe(name)}：${safe(value)}</li>`,
    );
    return context.html(
      page("物业服务满意度调查", `<p>感谢您的参与。本页收到：</p><ul>${fields.join("")}</ul>`),
    );
  });
  app.get("/notice/slow", async context => {
    // Holds back the whole reply for five seconds, so the screen has nothing to show until then.
    await new Promise(resolve => setTimeout(resolve, 5000));
    return context.html(page("年度财务公示", "<p>本页用了五秒钟才打开。</p>"));
  });
};

/**
 * "<" becomes "&#60;". One pass handles all four signs, so the "&" of a new entity is not escaped
 * again.
 */
const safe = (text: string): string => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);
