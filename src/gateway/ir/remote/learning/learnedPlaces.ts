import { listFrom } from "../../../../common/replies";
import { FeebiIrDeviceModel } from "../../remotes/FeebiIrDeviceModel";
import type { FeebiIrRemote } from "../../remotes/FeebiIrRemote";
import { FeebiIrKeyModel } from "../keys/FeebiIrKeyModel";
import { typeDigit } from "./FeebiIrCodeModel";

/**
 * Where the repeater keeps what remotes of this kind have learned, as far as the server tells. They share its memory: a
 * code in a place that is taken would overwrite that of another remote.
 */
export async function learnedPlaces(remote: FeebiIrRemote): Promise<string[]> {
  const remotes = await new FeebiIrDeviceModel().getIrDevices(remote.deviceNo);
  if (!remotes.ok) return [];
  const alike = listFrom(remotes.data).filter(other => typeDigit(other) === typeDigit(remote));
  const answers = await Promise.all(alike.map(other => new FeebiIrKeyModel().getIrKeysFromServer(other)));
  return answers.flatMap(keys =>
    keys.ok ? listFrom(keys.data).map(({ codeValue }) => String(codeValue)) : [],
  );
}
