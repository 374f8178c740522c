/*
 * Draws what the host lays over the functions: a page chosen by its kind, a notification and a
 * question. Everything shown comes from the host's state, and an empty field draws nothing. The
 * controls answer by calling the host, its handset or the question itself, and the changed state
 * then redraws the observers.
 */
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
  // The three are independent of each other, so a question can stand while a page and a
  // notification are showing.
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
                  // The picked day is written into the question itself, so it is already there
                  // when an answer is chosen. The input keeps its own text and takes question.day
                  // only as its first value; clearing it writes an empty string.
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

/**
 * The frame shared by the host's pages. Its back arrow sets the host's page to null, so whatever
 * lies beneath shows again. It needs no observer, since its title and children are made by the
 * component that uses it.
 */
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
  // One page serves both directions: the button asks for the opposite of the present state, so a
  // logged-out resident sends login(true) and a logged-in one login(false).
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

/**
 * The network that the handset has joined gets the tick, the others the title of their hotspot if
 * they have one. Names serve as keys and must therefore differ.
 */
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

/**
 * A box is ticked only for "granted"; any other stored decision shows as unticked. Unticking the
 * camera stores "never_ask_again", ticking it stores "granted". The location is a plain yes or no
 * and is handed over as it is, and the storage permission appears on Android alone.
 */
const SettingsPage = observer(function SettingsPage({ host }: Props) {
  const { handset } = host;
  return (
    <Page host={host} title="应用权限">
      <Permission
        title="相机"
        granted={handset.camera === "granted"}
        onChange={granted => handset.setCamera(decided(granted))}
      />
      <Permission
        title="照片"
        granted={handset.photos === "granted"}
        onChange={granted => handset.setPhotos(decided(granted))}
      />
      {isAndroid() && (
        <Permission
          title="存储空间"
          granted={handset.storage === "granted"}
          onChange={granted => handset.setStorage(decided(granted))}
        />
      )}
      <Permission
        title="位置"
        granted={handset.locatable}
        onChange={granted => handset.setLocatable(granted)}
      />
    </Page>
  );
});

/** After a decision in its settings the phone never asks by itself. */
const decided = (granted: boolean) => (granted ? "granted" : "never_ask_again");

interface PermissionProps {
  title: string;
  granted: boolean;
  /**
   * Gets the state that the box is to have, not the one it had.
   */
  onChange(granted: boolean): void;
}

/**
 * The tick follows the granted property and not the click, so it moves only once the handset has
 * taken the change and the settings page is drawn again.
 */
const Permission = ({ title, granted, onChange }: PermissionProps) => (
  <label>
    {title}
    <input type="checkbox" checked={granted} onChange={event => onChange(event.target.checked)} />
  </label>
);
