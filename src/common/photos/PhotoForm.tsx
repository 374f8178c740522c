import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ActionButton } from "../buttons/ActionButton";
import { AlertSelected } from "../sheets/AlertSelected";
import type { FormPhotos } from "./FormPhotos";

interface Props {
  photos: FormPhotos;
  /** While the promise that it returns is open, the form can't be sent again. Without it there is no button. */
  onSubmit?(): unknown;
  /** What the button says. */
  action?: string;
  /** The rows and fields, with a `PhotoSection` among them. */
  children: ReactNode;
}

/** The body of a form with photos: it scrolls, and a button sends it. */
export function PhotoForm({ photos, onSubmit, action = "提交", children }: Props) {
  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        {children}
        {onSubmit && <ActionButton text={action} style={styles.button} onPress={onSubmit} />}
      </ScrollView>
      <AlertSelected ref={photos.sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  button: { marginTop: 30, marginHorizontal: 15 },
});
