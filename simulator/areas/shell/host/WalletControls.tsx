import { observer } from "mobx-react";
import { permissions, uploads } from "../../../host/Handset";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Either } from "../../../phone/panel/Either";
import { Section } from "../../../phone/panel/Section";

export const WalletControls = observer(function WalletControls({ phone }: { phone: BrowserPhone }) {
  const { handset } = phone.host;
  return (
    <Section title="Wallets and photos" about="WeChat, the album">
      <Either
        title="WeChat"
        yes="installed"
        no="not installed"
        value={handset.hasWechat}
        onChange={installed => handset.setWechat(installed)}
      />
      <Either
        title="Android tells a WeChat payment"
        yes="twice, also by event"
        no="once"
        value={handset.wechatEvents}
        onChange={sent => handset.setWechatEvents(sent)}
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
