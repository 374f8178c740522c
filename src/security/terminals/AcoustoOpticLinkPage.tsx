/*
 * Lists a gateway's terminals other than the siren itself and lets the resident switch, for each,
 * whether the siren sounds with it. load asks the SDK for the terminals and link sends a switch's
 * change, both through securityRequest; they share the list, where isaomrel "1" on a row means
 * linked. With no terminals, the empty view leads through addDevice to the scanner, and the
 * listener set on mounting loads the list again once a terminal is added.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { mayUse, scanner } from "../../common/permissions";
import { listFrom } from "../../common/replies";
import { RowLine } from "../../common/rows/RowLine";
import { CommonNoDataView } from "../../common/views/CommonNoDataView";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { ImageSwitch } from "../../common/widgets/ImageSwitch";
import { SmartHomeProvider } from "../../host/GatewayKitConstants";
import { NetworkManager } from "../../host/NetworkManager";
import noDevice from "../alarm/images/noDevice.png";
import { SecurityBasePage } from "../SecurityBasePage";
import type { SecurityTerminal } from "../SecurityGateway";
import { SHRequestCode } from "../SHRequestCode";
import { securityRequest } from "../securityRequest";
import { backToSiren, type SirenParams } from "./SirenParams";

interface LinkParams extends SirenParams {
  /** More than 1: back leads to the siren's own screen. */
  backPageNums?: number;
}

/** For which terminals' alarms a siren sounds. */
export class AcoustoOpticLinkPage extends SecurityBasePage<LinkParams> {
  override titleLabel = { title: "联动设备" };

  /**
   * load takes no page number, since one answer holds all the terminals there are to show.
   */
  private readonly list = new PagedList<SecurityTerminal>(() => this.load(), {
    whole: true,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.waitFor(this.list.reload());
    this.life.listen("addIThinkTerminalNotification", this.list.reload);
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  private async load(): Promise<SecurityTerminal[] | undefined> {
    const { gatewayId, currDevice } = this.params;
    const ask = (code: SHRequestCode) => securityRequest<SecurityTerminal[] | undefined>(code, { gatewayId });
    let answer = await ask(SHRequestCode.GET_LINKPAGE_TERMINALS);
    // The SDK may list none to link though there are some.
    if (answer.ok && !answer.data?.length) answer = await ask(SHRequestCode.GET_TERMINAL_BY_GATEWAY_ID);
    // A failure gives undefined, which is not the same as an empty list. Rows without sn go, as sn
    // is their key and what link sends, and so does the siren: with siren S1 and terminals S1, S2
    // and one without sn, S2 alone is left.
    return answer.ok ? listFrom(answer.data).filter(({ sn }) => sn && sn !== currDevice.sn) : undefined;
  }

  private async link({ sn: subSn }: SecurityTerminal, on: boolean): Promise<void> {
    const { gatewayId, currDevice } = this.params;
    // Both codes succeed unless the SDK names a status other than "OK", so a reply without a
    // status counts as well.
    const code = on ? SHRequestCode.ADD_LINKPAGE_TERMINAL : SHRequestCode.DELETE_LINKPAGE_TERMINAL;
    const request = securityRequest(code, { gatewayId, mainSn: currDevice.sn, subSn });
    const { list } = this;
    // Copies the one row with its new state and keeps the others as the same objects.
    const shown = (row: SecurityTerminal) => (row.sn === subSn ? { ...row, isaomrel: on ? "1" : "0" } : row);
    // The list is read when this runs, not when the switch was touched, so what has changed there
    // meanwhile is kept.
    const done = () => runInAction(() => (list.listDataSource = list.listDataSource.map(shown)));
    await this.submit(request, { text: on ? "关联失败" : "取消关联失败", done, reload: list.reload });
  }

  private readonly addDevice = async (): Promise<void> => {
    const openAppSettings = () => NetworkManager.gotoAppSysDetailActivity();
    const mayScan = mayUse({ ...scanner(NetworkManager), openAppSettings });
    // Nothing opens unless scanning is allowed.
    if (!(await this.life.until(mayScan))) return;
    const { gatewayId: id } = this.params;
    this.openFresh("DevicesAddScan", { id, forProvider: SmartHomeProvider.ITHINK, hasAcoustoOptic: true });
  };

  override handleBackPress(): void {
    // A missing backPageNums counts as 1 and leads one screen back; 2 leads to the siren.
    if ((this.params.backPageNums ?? 1) > 1) backToSiren(this.props.navigation);
    else this.stepBack();
  }

  /** One screen back, wherever the header's button leads. */
  override onBackAndroid(): boolean {
    return false;
  }

  override renderView(): ReactNode {
    // With three terminals, lines stand under places 0 and 1 but not under the last; with none,
    // the hint is left out too.
    const { length } = this.list.listDataSource;
    return (
      <PagedListView
        list={this.list}
        keyExtractor={({ sn }) => sn}
        head={length > 0 && <Text style={styles.hint}>{HINT}</Text>}
        row={(terminal, place) => (
          <View style={styles.row}>
            <View style={styles.content}>
              <Text numberOfLines={2} style={styles.name}>
                {terminal.name}
              </Text>
              <ImageSwitch
                accessibilityLabel={terminal.name}
                switchState={terminal.isaomrel === "1"}
                onSwitchStateListener={on => this.link(terminal, on)}
              />
            </View>
            {place < length - 1 && <RowLine start={15} />}
          </View>
        )}
        end=""
        empty={
          <CommonNoDataView
            imageuRL={noDevice}
            startText="您当前暂无智能设备，快去"
            middleText="添加设备"
            endText="吧"
            middleTextClick={this.addDevice}
          />
        }
      />
    );
  }
}

const HINT =
  "声光报警器手动配对成功后，如下启用的设备联动才能生效，可以联动报警。若尚未设置配对，请先前往“手动配对”页面进行配对设置";

/**
 * The name may shrink, so a long one wraps to a second line instead of pushing the switch off the
 * row.
 */
const styles = StyleSheet.create({
  hint: { padding: 15, fontSize: 14, lineHeight: 21, color: colours.grey },
  row: { backgroundColor: "white" },
  content: {
    minHeight: 50,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    gap: 15,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: colours.ink },
});
