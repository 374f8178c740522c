/*
 * Stands in for the home with a way back and an error view; tapping that view calls `onRetry`. It
 * keeps no state, so its parent has to replace it once a retry succeeds.
 */
import { View } from "react-native";
import { BackButton } from "../../../../common/bars/BackButton";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";

interface Props {
  onBack(): void;
  onRetry(): void;
}

/** The host hasn't told who the resident is. */
export function FailedStart({ onBack, onRetry }: Props) {
  return (
    <View style={{ flex: 1, paddingTop: ScreenUtil.getTopHeight(), backgroundColor: "white" }}>
      <BackButton goBack={onBack} />
      <NetworkErrorView _clickToRefresh={onRetry} />
    </View>
  );
}
