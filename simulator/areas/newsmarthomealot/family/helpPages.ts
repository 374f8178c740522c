import { webPage } from "../../../estate/replies/webPage";
import type { Service } from "../../../estate/service";

/** The help site: a short page for each topic. */
export const helpPages: Service = app => {
  app.get("/smart-home/:page", context => {
    const number = Number.parseInt(context.req.param("page"), 10);
    if (!(number >= 1 && number <= 12)) return context.notFound();
    return context.html(
      webPage("智能家居帮助", `<p>这是帮助中心的第${number}篇。如仍有疑问，请联系物业服务中心。</p>`),
    );
  });
};
