/*
 * Shows an alert as a modal dialog in a React root of its own, apart from the tree of the screens.
 * Each call adds an element to the body and takes over the back key; pressing a button undoes both
 * and then runs that button's action. The call itself returns at once, so a result reaches the
 * caller only through onPress.
 */
import type { CSSProperties } from "react";
import { createRoot } from "react-dom/client";
import type { AlertButton, AlertStatic } from "react-native";
import { BackHandler } from "./backKey";

/** The phone's own alert: it lies over everything the screens draw, and only its buttons close it. */
export const Alert: Pick<AlertStatic, "alert"> = {
  alert(title, message, buttons = [{ text: "OK" }]) {
    const place = document.body.appendChild(document.createElement("div"));
    const root = createRoot(place);
    // Answering true takes the key, so handlers registered earlier are not asked.
    const backKey = BackHandler.addEventListener("hardwareBackPress", () => true);
    const press = ({ onPress }: AlertButton) => {
      // All is cleared before onPress runs, so an action that opens another alert or throws leaves
      // nothing of this one behind.
      backKey.remove();
      root.unmount();
      place.remove();
      onPress?.();
    };
    root.render(
      <dialog ref={dialog => dialog?.showModal()} onCancel={event => event.preventDefault()} style={look.box}>
        {title && <strong style={look.title}>{title}</strong>}
        {message && <p style={look.message}>{message}</p>}
        <div style={look.buttons}>
          {buttons.map(button => (
            <button key={button.text} type="button" style={look.button} onClick={() => press(button)}>
              {button.text}
            </button>
          ))}
        </div>
      </dialog>,
    );
  },
};

const look: Record<string, CSSProperties> = {
  box: {
    boxSizing: "border-box",
    width: 290,
    padding: "22px 10px 10px",
    border: 0,
    borderRadius: 14,
    boxShadow: "0 0 0 100vmax rgb(0 0 0 / 40%)",
    lineHeight: 1.5,
  },
  title: { display: "block", padding: "0 12px 8px", fontSize: 18 },
  message: { margin: 0, padding: "0 12px 12px", fontSize: 15, color: "#555", whiteSpace: "pre-line" },
  buttons: { display: "flex", flexWrap: "wrap", justifyContent: "flex-end" },
  button: {
    padding: "10px 12px",
    border: 0,
    background: "none",
    fontFamily: "inherit",
    fontSize: 15,
    fontWeight: 500,
    color: "#007aff",
    cursor: "pointer",
  },
};
