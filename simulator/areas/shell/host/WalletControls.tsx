/*
 * Draws the panel section that decides how the simulated handset treats WeChat and photos. Each
 * `Setting` is given the handset and the name of one of its fields, so this component keeps no
 * state of its own. The option keys are the field's values, and the texts beside them are what the
 * panel shows.
 */
import { observer } from "mobx-react";
import { permissions, uploads } from "../../../host/handset/Handset";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Section } from "../../../phone/panel/Section";
import { Setting } from "../../../phone/panel/Setting";

/**
 * `observer` draws the section again when an observable that it read while rendering has changed.
 */
export const WalletControls = observer(function WalletControls({ phone }: { phone: BrowserPhone }) {
  const { handset } = phone.host;
  return (
    <Section title="Wallets and photos" about="WeChat, the album">
      <Setting
        title="WeChat"
        of={handset}
        field="hasWechat"
        options={{ true: "installed", false: "not installed" }}
      />
      <Setting
        title="Android tells a WeChat payment"
        of={handset}
        field="wechatEvents"
        options={{ true: "twice, also by event", false: "once" }}
      />
      <Setting title="Photos permission" of={handset} field="photos" options={permissions} />
      <Setting title="Android's storage permission" of={handset} field="storage" options={permissions} />
      <Setting title="Photos that are uploaded" of={handset} field="uploads" options={uploads} />
    </Section>
  );
});
