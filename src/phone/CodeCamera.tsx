import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { AppState, View } from "react-native";
import { useCameraDevice, useCameraPermission } from "react-native-vision-camera";
import { CodeScanner, type TargetBarcodeFormat } from "react-native-vision-camera-barcode-scanner";

export interface CodeCameraProps {
  /** Gets the text of each code that the camera sees, again and again while it sees it. */
  onCode(text: string): void;
}

const every: TargetBarcodeFormat[] = ["all-formats"];

/** The rear camera's live picture, which reads codes. It fills its box, and rests while nobody looks at it. */
export function CodeCamera({ onCode }: CodeCameraProps) {
  const { hasPermission, canRequestPermission, requestPermission } = useCameraPermission();
  const camera = useCameraDevice("back");
  const inFront = useInFront();

  useEffect(() => {
    if (canRequestPermission) requestPermission();
  }, [canRequestPermission, requestPermission]);

  if (!hasPermission || !camera) return <View style={{ flex: 1, backgroundColor: "black" }} />;
  return (
    <CodeScanner
      style={{ flex: 1 }}
      isActive={inFront}
      barcodeFormats={every}
      onBarcodeScanned={codes => {
        for (const { rawValue } of codes) if (rawValue) onCode(rawValue);
      }}
      // The picture stays black; the resident can only go back.
      onError={() => {}}
    />
  );
}

/** Whether the screen is on top and the app is open. */
function useInFront(): boolean {
  const [open, setOpen] = useState(AppState.currentState !== "background");
  useEffect(() => {
    const listening = AppState.addEventListener("change", state => setOpen(state !== "background"));
    return () => listening.remove();
  }, []);
  return useIsFocused() && open;
}
