import { type HostCallback, hostModule } from "./hostModule";

/** Pushed messages on an iPhone, where the host keeps the last one for the smart home. */
export interface NativePushManagerModule {
  /** Answers the kept `SmartHomePushMessage`, or null. */
  getSmartHomeNotifyCacheCallBack(answer: HostCallback): void;
  clearSmartHomeNotifyCache(): void;
  /** Has messages for this smart-home user reach this phone. */
  setJPushTagsWithAiotUserId(userId: string): void;
}

export const NativePushManager = hostModule<NativePushManagerModule>("NativePushManager");
