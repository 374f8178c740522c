import { CustomRadiusBtn } from "../../common/buttons/CustomRadiusBtn";
import type { Code } from "./ReleaseStrip";
import { statusColour } from "./stripCodes";

/** How far a strip has come, in the server's words. */
export function StatusPill({ status, text }: { status: Code; text: string }) {
  const colour = statusColour(status);
  return <CustomRadiusBtn btnName={text} btnStyle={{ backgroundColor: colour, borderColor: colour }} />;
}
