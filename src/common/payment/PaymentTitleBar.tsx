import type { ReactNode } from "react";
import whiteBack from "../../images/leftWhiteIcon.png";
import { CustomNavigator } from "../bars/CustomNavigator";

interface Props {
  title: string;
  onBack(): void;
  /** Left out, the bar lies on whatever is behind it. */
  color?: string;
  /** What stands at the right. */
  right?: ReactNode;
}

/** The white title bar of payment's first screens and cashiers, which hide the stack's header. */
export const PaymentTitleBar = ({ title, onBack, color = "transparent", right }: Props) => (
  <CustomNavigator
    btmBool
    title={title}
    titleColor="white"
    leftIconName={whiteBack}
    outerColor={color}
    callBackLeftClick={onBack}
    rightCustomView={() => right}
  />
);
