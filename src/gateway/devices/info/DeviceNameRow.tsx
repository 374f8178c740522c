import { useState } from "react";
import { toast } from "../../../common/indicator";
import { oneAtATime } from "../../../common/oneAtATime";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { NetworkManager } from "../../../host/NetworkManager";
import { rowStyle } from "../../base/views/rowStyle";

/** In characters. Names that came about elsewhere may be longer. */
export const NAME_LIMIT = 10;

interface Props {
  name: string;
  /** Answers whether the device has the name now. */
  onSave(name: string): Promise<boolean>;
}

/** The device's name. The keyboard's own key saves it. */
export function DeviceNameRow({ name, onSave }: Props) {
  const [text, setText] = useState(name);
  const [save] = useState(() =>
    oneAtATime(async (typed: string, how: Props["onSave"]) => {
      if (await how(typed)) setText(typed);
    }),
  );
  const type = (typed: string) => {
    setText(typed);
    if (!typed) toast(NetworkManager, "请输入设备名称");
  };
  // A device can't be without a name.
  const submit = () => (text.trim() && text !== name ? save(text, onSave) : setText(name));
  return (
    <TextInputRow
      title="设备名称"
      placeholder={`请输入设备名称(最多${NAME_LIMIT}个字)`}
      maxLength={NAME_LIMIT}
      textInputValue={text}
      enableLineTop={false}
      style={rowStyle.style}
      onChangeText={type}
      onClearText={() => setText("")}
      onSubmitEditing={submit}
    />
  );
}
