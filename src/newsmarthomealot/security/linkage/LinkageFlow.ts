import type { OpenScreen, RouteName } from "../../../common/Navigation";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import { HouseBinder } from "../../family/houses/HouseBinder";
import { HouseBindingStore } from "../../family/houses/HouseBindingStore";
import { type LabFuncItem, type Linkage, type Service, ServiceTag } from "./LabFuncItem";
import { Dialog, type LinkageDialogs } from "./LinkageDialogs";
import type { LinkageStore } from "./LinkageStore";

interface Surroundings {
  screen: AIoTBasePage;
  initVm: HomeInitStore;
  linkVM: LinkageStore;
  /** Opens a screen with what is added for that opening alone. */
  readonly open: OpenScreen;
  /** Asks how far all rows have got. Settles when that is known, or can't be had. */
  askStates(): Promise<unknown>;
  /** Sends the owner's consent. Answers whether the service runs now. */
  start(service: Service): Promise<boolean>;
}

const LINKAGE_PAGES: Record<Linkage, RouteName> = {
  [ServiceTag.carPark]: "AIotCarPage",
  [ServiceTag.entranceGuard]: "AIotDoorPage",
};

/**
 * Leads the owner of a home to a service of the estate: a house is bound, the consent given, the service's own screen
 * opened.
 */
export class LinkageFlow {
  readonly roomVM = new HouseBindingStore();
  private binder?: HouseBinder;
  private dialogs: LinkageDialogs | null = null;
  /** What the resident is on the way to. */
  private service: Service = ServiceTag.alarmPush;
  private states: Promise<unknown> = Promise.resolve();

  constructor(private readonly around: Surroundings) {}

  readonly requestStatus = (): void => {
    this.states = this.around.askStates();
  };

  /** A screen that was opened from here has changed something. */
  readonly followChange = (): void => {
    this.around.linkVM.outdate();
    this.requestStatus();
  };

  /** Whether a row's state is known: nobody is asked to allow what runs already. Pressing a failed row asks anew. */
  async isStateKnown(row: LabFuncItem): Promise<boolean> {
    const retries = row.hasFailed;
    if (retries) this.requestStatus();
    await this.around.screen.waitFor(this.states);
    return !retries && !row.hasFailed;
  }

  /** The dialogs and what their buttons do. */
  readonly steps = {
    ref: (dialogs: LinkageDialogs | null) => {
      this.dialogs = dialogs;
    },
    houses: () => this.roomVM.roomListSource,
    onSelectIndex: (place: number) => {
      this.dialogs?.closeDialog();
      return this.binder?.press(place);
    },
    onPressBindRoomSucceed: () => this.show(Dialog.consent),
    onAuthAgree: async (service: Service) => {
      this.dialogs?.closeDialog();
      if (await this.around.start(service)) this.show(Dialog.serviceRuns);
      // The answer may have got lost, and the service run all the same.
      else this.requestStatus();
    },
    onRead: (page: RouteName) => {
      this.dialogs?.closeDialog();
      this.around.open(page, { viewCallback: () => this.show(Dialog.consent) });
    },
  };

  /** Takes the user's houses, and which one belongs to the home. */
  takeHouses({ ...group }: FamilyGroupRecord): void {
    const { screen, initVm } = this.around;
    const { roomVM } = this;
    roomVM.takeHouses(initVm.currentAuthHouseList, group);
    // The home's own record follows when the homes are loaded again, so the binder writes into a copy.
    const onChange = (bound: boolean) => bound && this.show(Dialog.houseBound);
    this.binder = new HouseBinder({ screen, roomVM, groupInfo: group, onChange });
    if (!roomVM.roomState) this.binder.learnStates();
  }

  /** The next step towards a service. */
  async go(service: Service): Promise<void> {
    const { roomVM, around, binder } = this;
    const { linkVM, open } = around;
    this.service = service;
    if (!roomVM.roomState && !(await binder?.knowsStates())) return;
    if (!roomVM.roomState) {
      this.show(Dialog.houses);
    } else if (service !== ServiceTag.alarmPush && linkVM.runs(service)) {
      open(LINKAGE_PAGES[service], { reloadData: this.followChange });
    } else {
      this.show(Dialog.consent);
    }
  }

  private show(dialog: Dialog): void {
    this.dialogs?.showDialog(dialog, this.service);
  }
}
