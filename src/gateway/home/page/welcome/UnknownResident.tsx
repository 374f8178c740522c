import { View } from "react-native";
import { BackButton } from "../../../../common/bars/BackButton";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { WaitingView } from "../../../../common/views/WaitingView";

interface Props {
  /** The host was asked in vain. */
  hasFailed: boolean;
  onBack(): void;
  onRetry(): void;
}

/** The host hasn't told who the resident is, or not yet. */
export function UnknownResident({ hasFailed, onBack, onRetry }: Props) {
  return (
    <View style={{ flex: 1, paddingTop: ScreenUtil.getTopHeight(), backgroundColor: "white" }}>
      <BackButton goBack={onBack} />
      {hasFailed ? <NetworkErrorView _clickToRefresh={onRetry} /> : <WaitingView />}
    </View>
  );
}
