import { useEffect } from "react";
import { NetworkManager } from "../host/NetworkManager";

/** Stands in for a function whose screens aren't built yet: it says so and leads back to the host. */
export function ComingSoon({ keyPage }: { keyPage: string }): null {
  useEffect(() => {
    NetworkManager.logErrorMsg({ desc: "该功能即将上线" });
    NetworkManager.backToPrevious(keyPage);
  }, [keyPage]);
  return null;
}
