import { observer } from "mobx-react";
import { permissions, uploads } from "../../../host/Handset";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Section } from "../../../phone/panel/Section";

const installations = { yes: "installed", no: "not installed" };
const reports = { both: "twice, also by event", once: "once" };

export const WalletControls = observer(function WalletControls({ phone }: { phone: BrowserPhone }) {
  const { handset } = phone.host;
  return (
    <Section title="Wallets and photos" about="WeChat, the album">
      <Choice
        title="WeChat"
        options={installations}
        value={handset.hasWechat ? "yes" : "no"}
        onChange={installed => handset.setWechat(installed === "yes")}
      />
      <Choice
        title="Android hears of WeChat"
        options={reports}
        value={handset.wechatEvents ? "both" : "once"}
        onChange={told => handset.setWechatEvents(told === "both")}
      />
      <Choice
        title="Photos permission"
        options={permissions}
        value={handset.photos}
        onChange={permission => handset.setPhotos(permission)}
      />
      <Choice
        title="Android's storage permission"
        options={permissions}
        value={handset.storage}
        onChange={permission => handset.setStorage(permission)}
      />
      <Choice
        title="Photos that are uploaded"
        options={uploads}
        value={handset.uploads}
        onChange={outcome => handset.setUploads(outcome)}
      />
    </Section>
  );
});
