import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { isAndroid } from "../../../src/phone/device";
import type { Host } from "../../host/Host";
import { hotspots, networks } from "../../host/handset/Handset";
import { resident } from "../resident";

interface Props {
  host: Host;
}

/** Pages of the host and of the phone over the functions, and the phone's questions over everything. */
export const HostOverlay = observer(function HostOverlay({ host }: Props) {
  const { page, question, notification } = host;
  return (
    <>
      {page?.kind === "login" && <LoginPage host={host} />}
      {page?.kind === "wifi" && <WifiPage host={host} />}
      {page?.kind === "settings" && <SettingsPage host={host} />}
      {page?.kind === "device" && (
        <Page host={host} title={page.title}>
          <div className="view">实时画面</div>
          <p>编号：{page.detail}</p>
        </Page>
      )}
      {page?.kind === "plain" && (
        <Page host={host} title={page.title}>
          {page.detail && <p>{page.detail}</p>}
          {page.actions?.map(({ text, run }) => (
            <button type="button" key={text} className="main" onClick={run}>
              {text}
            </button>
          ))}
        </Page>
      )}
      {notification && (
        <button
          type="button"
          key={notification.text}
          className="notification"
          onClick={() => notification.open()}
          onAnimationEnd={() => host.notify(null)}
        >
          <strong>{notification.title ?? "智能家居"}</strong>
          {notification.text}
        </button>
      )}
      {question && (
        <div className="question" role="alertdialog" aria-label={question.text}>
          <div>
            <p>{question.text}</p>
            {question.day !== undefined && (
              <input
                type="date"
                min={question.firstDay}
                aria-label={question.text}
                defaultValue={question.day}
                onChange={event => {
                  question.day = event.target.value;
                }}
              />
            )}
            {question.answers.map(answer => (
              <button type="button" key={answer} onClick={() => question.choose(answer)}>
                {answer}
              </button>
            ))}
          </div>
        </div>
      )}
    </>
  );
});

const Page = ({ host, title, children }: Props & { title: string; children: ReactNode }) => (
  <section className="page" aria-label={title}>
    <h2>
      <button type="button" aria-label="返回" onClick={() => host.showPage(null)}>
        ‹
      </button>
      {title}
    </h2>
    {children}
  </section>
);

const LoginPage = observer(function LoginPage({ host }: Props) {
  const { loggedIn } = host.account;
  return (
    <Page host={host} title={loggedIn ? "我的" : "登录"}>
      <p>{loggedIn ? `${resident.realName}，${resident.telephone}` : "登录后，家里的一切都在手边。"}</p>
      <button type="button" className="main" onClick={() => host.login(!loggedIn)}>
        {loggedIn ? "退出登录" : `用 ${resident.telephone} 登录`}
      </button>
    </Page>
  );
});

const WifiPage = observer(function WifiPage({ host }: Props) {
  return (
    <Page host={host} title="WLAN">
      {networks.map(name => (
        <button type="button" key={name} onClick={() => host.joinWifi(name)}>
          {name}
          <span>{name === host.handset.wifi ? "✓" : hotspots[name]?.title}</span>
        </button>
      ))}
    </Page>
  );
});

const SettingsPage = observer(function SettingsPage({ host }: Props) {
  const { handset } = host;
  return (
    <Page host={host} title="应用权限">
      <label>
        相机
        <input
          type="checkbox"
          checked={handset.camera === "granted"}
          onChange={event => handset.setCamera(event.target.checked ? "granted" : "never_ask_again")}
        />
      </label>
      <label>
        照片
        <input
          type="checkbox"
          checked={handset.photos === "granted"}
          onChange={event => handset.setPhotos(event.target.checked ? "granted" : "never_ask_again")}
        />
      </label>
      {isAndroid() && (
        <label>
          存储空间
          <input
            type="checkbox"
            checked={handset.storage === "granted"}
            onChange={event => handset.setStorage(event.target.checked ? "granted" : "never_ask_again")}
          />
        </label>
      )}
      <label>
        位置
        <input
          type="checkbox"
          checked={handset.locatable}
          onChange={event => handset.setLocatable(event.target.checked)}
        />
      </label>
    </Page>
  );
});
