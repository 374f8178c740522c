/*
 * Draws the camera section of the control panel straight from the `CameraSdk` in the estate's
 * state. The settings and buttons change that state or open the gateway's screens, and as an
 * observer the section redraws when a camera or the pairing mode changes. The form at the end
 * changes no state: it only emits the event that the product hears from the host.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { change } from "../../phone/panel/change";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { Setting } from "../../phone/panel/Setting";
import { useChosen } from "../../phone/panel/useChosen";
import { reaches } from "./Camera";
import { pairings } from "./CameraSdk";

/** What the cameras around the phone do, and the gateway's screens for them, which no home leads to yet. */
export const CameraControls = observer(function CameraControls({ phone }: { phone: BrowserPhone }) {
  const sdk = phone.estate.cameras;
  // Chosen by serial, because a name can be changed and need not be unique. Without any camera
  // there is nothing to choose, hence the check before the camera's own controls.
  const [camera, choice] = useChosen(
    sdk.cameras,
    ({ sn }) => sn,
    ({ name }) => name,
  );
  // Forgetting clears only `loggedIn`. The camera keeps its password, and refuses requests until
  // `LOGININ_XMDEVICE` brings the right one.
  return (
    <Section title="Cameras" about="pairing, passwords, the gateway's cameras">
      <Setting title="Camera in pairing mode" of={sdk} field="pairing" options={pairings} />
      <button type="button" onClick={() => phone.open({ route: "XMAddCameraPage", params: {} })}>
        Add it to the gateway
      </button>
      {camera && (
        <>
          <Choice title="Camera" {...choice} />
          <p>{camera.password ? `Its password is ${camera.password}` : "It has no password"}</p>
          <Setting title="It answers" of={camera} field="reach" options={reaches} />
          <button
            type="button"
            disabled={!camera.password || !camera.loggedIn}
            onClick={() => change(camera, { loggedIn: false })}
          >
            Forget its password
          </button>
          <button
            type="button"
            onClick={() => {
              // The screen gets the serial twice, as `sn` and as `deviceNo`.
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
