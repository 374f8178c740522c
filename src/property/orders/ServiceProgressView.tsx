import { DetailCard } from "../details/DetailCard";
import { ProgressList, type ServiceProcessEntry } from "../details/ProgressList";

interface Props {
  /** The newest first. */
  processArray?: readonly ServiceProcessEntry[];
  title?: string;
}

/** What has become of an order; nothing before there is anything to tell. */
export function ServiceProgressView({ processArray = [], title = "处理进度" }: Props) {
  if (processArray.length === 0) return null;
  return (
    <DetailCard title={title}>
      <ProgressList entries={processArray} />
    </DetailCard>
  );
}
