import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { useState } from "react";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { reaches } from "./Camera";
import { pairings } from "./CameraSdk";

/** What the cameras around the phone do, and the gateway's screens for them, which no home leads to yet. */
export const CameraControls = observer(function CameraControls({ phone }: { phone: BrowserPhone }) {
  const sdk = phone.estate.cameras;
  const [chosen, choose] = useState("");
  const camera = sdk.find(chosen) ?? sdk.cameras[0];
  return (
    <Section title="Cameras" about="pairing, passwords, the gateway's cameras">
      <Choice
        title="Camera in pairing mode"
        options={pairings}
        value={sdk.pairing}
        onChange={pairing => runInAction(() => Object.assign(sdk, { pairing }))}
      />
      <button type="button" onClick={() => phone.open({ route: "XMAddCameraPage", params: {} })}>
        Add it to the gateway
      </button>
      {camera && (
        <>
          <Choice
            title="Camera"
            options={Object.fromEntries(sdk.cameras.map(({ sn, name }) => [sn, name]))}
            value={camera.sn}
            onChange={choose}
          />
          <p>{camera.password ? `Its password is ${camera.password}` : "It has no password"}</p>
          <Choice
            title="It answers"
            options={reaches}
            value={camera.reach}
            onChange={reach => runInAction(() => Object.assign(camera, { reach }))}
          />
          <button
            type="button"
            disabled={!camera.password || !camera.loggedIn}
            onClick={() => runInAction(() => Object.assign(camera, { loggedIn: false }))}
          >
            Forget its password
          </button>
          <button
            type="button"
            onClick={() => {
              const { sn, name } = camera;
              phone.open({ route: "XMModifyCameraInfo", params: { sn, deviceName: name, deviceNo: sn } });
            }}
          >
            Its gateway settings
          </button>
        </>
      )}
      <Form button="Send" onSend={({ message }) => phone.emit("refreshCameraState", { message })}>
        <Choice
          title="The host's camera pages close"
          name="message"
          options={{ 1: "to the home", 2: "to a list" }}
        />
      </Form>
    </Section>
  );
});
