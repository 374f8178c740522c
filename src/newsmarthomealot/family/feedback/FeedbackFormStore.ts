import { runInAction } from "mobx";
import { LocalStore, stored } from "../../../common/LocalStore";
import { makeStore } from "../../../common/makeStore";
import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import { allowedText, type TextField } from "./fieldRules";

const SAVED_FORM = "AloTComplaintUploadForm";
const COUNTED = 500;

const emptyForm = {
  complaintContent: "",
  /** 1 an idea, 2 a severe defect. */
  complaintType: 1,
  /** Stars, 0 for none. */
  productScore: 0,
  contactName: "",
  contactPhone: "",
  contactEmail: "",
};

type Form = typeof emptyForm;

const comments = ["未评价", "非常不满意", "不满意", "一般", "满意", "非常满意"];

/** What a resident has to say about the smart home. Until it has been sent the phone keeps it. */
export class FeedbackFormStore implements Form {
  complaintContent = emptyForm.complaintContent;
  complaintType = emptyForm.complaintType;
  productScore = emptyForm.productScore;
  contactName = emptyForm.contactName;
  contactPhone = emptyForm.contactPhone;
  contactEmail = emptyForm.contactEmail;

  /** Whose form it is, also when it closes because they log out. */
  private readonly userId = aiotUserId();
  private isSending = false;

  constructor() {
    makeStore(this, { plain: ["userId", "isSending"] });
  }

  /** More characters than that are sent, too. */
  get complaintCounter(): string {
    return `${this.complaintContent.length}/${COUNTED}`;
  }

  get productScoreComment(): string {
    return comments[this.productScore];
  }

  type(field: TextField, typed: string): void {
    this[field] = allowedText(field, typed);
  }

  setType(type: number): void {
    this.complaintType = type;
  }

  rate(stars: number): void {
    this.productScore = stars;
  }

  /** Meanwhile the phone keeps no copy, which would come back and be sent again. */
  async requestComplainUploadForm(): Promise<Answer<unknown>> {
    const { complaintContent, complaintType, productScore, contactName, contactPhone, contactEmail } = this;
    this.isSending = true;
    LocalStore.multiRemove([SAVED_FORM]);
    const answer = await post(ServiceUrlTable.GRUOP_URL.addFeedBack, {
      userId: this.userId,
      content: complaintContent,
      type: complaintType,
      ...(productScore >= 1 && { satisfaction: productScore }),
      ...(contactName.trim() && { named: contactName }),
      ...(contactPhone.trim() && { mobile: contactPhone }),
      ...(contactEmail.trim() && { email: contactEmail }),
    });
    this.isSending = false;
    if (answer.ok) runInAction(() => Object.assign(this, emptyForm));
    return answer;
  }

  async saveComplainUploadFormCache(): Promise<void> {
    if (this.isSending) return;
    const form = Object.fromEntries(Object.keys(emptyForm).map(name => [name, this[name as keyof Form]]));
    await LocalStore.saveData(SAVED_FORM, { ...form, userId: this.userId });
  }

  /** A form that another user of the phone has left stays theirs. */
  async readComplainUploadFormCache(): Promise<void> {
    await LocalStore.inquireData<Partial<Form> & { userId?: string }>(SAVED_FORM, value => {
      const { userId = this.userId, ...form } = stored(value) ?? {};
      if (userId === this.userId) runInAction(() => Object.assign(this, form));
    });
  }
}
