import { hostModule } from "./hostModule";

export interface MessageCenterManagerModule {
  /** Opens what a message points to. An iPhone takes a record, Android the message's JSON text. */
  dealMessageInfo(message: { parameters: object } | string): void;
}

export const MessageCenterManager = hostModule<MessageCenterManagerModule>("MessageCenterManager");
