import { createRef, type ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { aside } from "../../common/indicator";
import { NewestAnswer } from "../../common/NewestAnswer";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { ServerReply } from "../../common/Requests";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { askOpenCamera, type OpenCamera } from "../askCamera";
import { AccessFailedRow } from "../rows/AccessFailedRow";
import { OptionSheet } from "../rows/OptionSheet";
import { XMValueCell } from "../rows/XMValueCell";
import { storageShares } from "./storageShares";
import { XMStorageRingChart } from "./XMStorageRingChart";

interface CameraStorage {
  totalStorage?: string;
  videoStorage?: string;
  imageStorage?: string;
  freeStorage?: string;
  recordStyle?: string | number;
  freeValue?: string;
  videoValue?: string;
  imageValue?: string;
}

interface State {
  /** Missing until the camera has told it. */
  storage?: CameraStorage;
  /** The place in `whenFull`. */
  recordStyle: number;
  /** How often the camera has told its storage: each time the sheet starts anew. */
  readings: number;
  failed: boolean;
}

/** What a camera does when its card is full; it knows each by its place. */
const whenFull = ["循环录像", "停止录像"];
const NOTHING = "0.00K";
const UNKNOWN = "--";

/** The memory card of a camera: how full it is, what happens then, and its formatting. */
export class XMStorageManage extends CommunityBasePage<OpenCamera, State> {
  override titleLabel = { title: "存储管理" };
  override state: State = { recordStyle: 0, readings: 0, failed: false };
  private readonly answers = new NewestAnswer();
  private readonly sheet = createRef<OptionSheet>();

  // The host's tab bar stays as the settings have left it.
  override componentDidMount(): void {
    this.afterOpening(this.load);
  }

  private ask<T = ServerReply>(requestId: XMRequestId, parameters: object = {}) {
    return askOpenCamera<T | null>(this, requestId, { sn: this.params.sn, ...parameters });
  }

  private readonly load = async (): Promise<void> => {
    if (this.life.closed) return;
    const counts = this.answers.ask();
    const answer = await this.waitFor(this.ask<CameraStorage>(XMRequestCode.GET_STORAGE_CONFIG));
    if (!counts(answer.ok)) return;
    this.setState({ failed: !answer.ok });
    if (!answer.ok) return this.tell(answer);
    const storage = answer.data ?? {};
    const recordStyle = String(storage.recordStyle) === "1" ? 1 : 0;
    this.setState(({ readings }) => ({ storage, recordStyle, readings: readings + 1 }));
  };

  private readonly changeRecordStyle = async (recordStyle: number): Promise<void> => {
    const change = { recordStyle: String(recordStyle) };
    const request = this.ask(XMRequestCode.CHANGE_RECORD_STYLE, change);
    const changed = await this.submit(request, { lookAgain: this.load });
    if (!changed) return;
    this.answers.outdate();
    this.setState({ recordStyle });
    this.showToast(changed.data?.desc);
  };

  private readonly format = async (): Promise<void> => {
    const text = "该操作将删除存储卡上的所有文件，是否格式化";
    if (!(await this.asks({ text, danger: true }))) return;
    const done = (formatted: ServerReply | null) => this.showToast(formatted?.desc);
    const request = this.ask(XMRequestCode.FORMAT_STORAGE);
    // It may take minutes, and an iPhone has no way out of a blocked screen.
    await aside(() => this.submit(request, { done, reload: this.load }));
  };

  override renderView(): ReactNode {
    const { storage, recordStyle, readings, failed } = this.state;
    const sizes = storage?.totalStorage === "0.00M" ? {} : storage;
    const size = (name: "totalStorage" | "videoStorage" | "imageStorage" | "freeStorage"): string =>
      sizes ? (sizes[name] ?? NOTHING) : UNKNOWN;
    return (
      <ScrollView style={styles.page}>
        {failed && <AccessFailedRow onRetry={this.load} />}
        <StorageHeader storage={storage} />
        <XMValueCell rowType="1" rowName="存储容量" rowValue={size("totalStorage")} />
        <XMValueCell rowType="1" rowName="录像分区" rowValue={size("videoStorage")} />
        <XMValueCell rowType="1" rowName="图片分区" rowValue={size("imageStorage")} />
        <XMValueCell rowType="1" rowName="剩余容量" rowValue={size("freeStorage")} />
        <XMValueCell
          rowType="2"
          rowName="录像满时"
          rowValue={storage ? whenFull[recordStyle] : UNKNOWN}
          onPress={storage && (() => this.sheet.current?.open())}
        />
        <ActionButton text="格式化" style={styles.format} onPress={this.format} />
        <OptionSheet
          key={readings}
          ref={this.sheet}
          title="录像满时"
          options={whenFull}
          start={recordStyle}
          onChoose={this.changeRecordStyle}
        />
      </ScrollView>
    );
  }
}

const USED = "rgb(74,202,145)";
const FREE = "rgb(230,230,230)";

const StorageHeader = ({ storage }: Pick<State, "storage">) => (
  <View style={styles.header}>
    <XMStorageRingChart
      width={120}
      borderWidth={20}
      percents={storage && storageShares(storage)}
      colors={[USED, FREE]}
    />
    <View style={styles.legend}>
      <LegendLine color={USED} text="已用容量" />
      <LegendLine color={FREE} text="剩余容量" />
    </View>
  </View>
);

const LegendLine = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.legendLine}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <Text style={styles.legendText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    height: 185,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 30,
    marginBottom: 10,
    backgroundColor: "white",
  },
  legend: { gap: 15 },
  legendLine: { flexDirection: "row", alignItems: "center", gap: 8 },
  square: { width: 10, height: 10 },
  legendText: { fontSize: 14, color: colours.ink },
  format: { marginTop: 30, borderRadius: 0 },
});
