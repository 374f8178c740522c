import type { ComponentProps } from "react";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { ReleaseLogBottomView } from "../ReleaseLogBottomView";

/** One of three actions side by side. */
export const ReleaseDetailBottomView = (
  props: Omit<ComponentProps<typeof ReleaseLogBottomView>, "style">,
) => <ReleaseLogBottomView {...props} style={releaseStyle.bottomDetailContainer} />;
