import type { ReactNode } from "react";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { PageLoading } from "../../../common/web/PageLoading";
import { PageView } from "../../../phone/PageView";

interface WebViewParams extends Params {
  url?: string;
  title?: string;
}

/** A page of the web under a smart-home title bar. Back leaves it, whatever links were followed. */
export class WebViewPage extends AIoTBasePage<WebViewParams> {
  override titleLabel = { title: this.params.title ?? "" };
  override bottomLine = { hidden: true };
  private readonly loading = new PageLoading(this);

  override renderView(): ReactNode {
    const { params, loading } = this;
    return <PageView spinner uri={params.url} onLoadStart={loading.begin} onLoadEnd={loading.end} />;
  }
}
