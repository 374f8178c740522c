import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { FeebiRequestCode } from "../base/FeebiRequestCode";
import { feibitRequest } from "../base/requests/feibitRequest";
import { sdkRequest } from "../base/requests/sdkRequest";
import type { FeebiFamilyAccount, FeebiMemberRecord } from "./FeebiMemberRecord";

interface Members {
  agreeList?: FeebiMemberRecord[] | null;
  applyList?: FeebiMemberRecord[] | null;
}

/** Who belongs to a house's gateway home: the estate's server knows that, and the gateway whom one could invite. */
export class FamilyMemberService {
  /** The members, and after them those who have applied. */
  async getFamilyMemberList(): Promise<Answer<FeebiMemberRecord[]>> {
    const answer = await feibitRequest<Members | null>("users");
    if (!answer.ok) return answer;
    const { agreeList, applyList } = answer.data ?? {};
    return { ok: true, data: [...listFrom(agreeList), ...listFrom(applyList)], reply: {} };
  }

  agreeFamilyMemberJoin({ userId }: FeebiMemberRecord): Promise<Answer<unknown>> {
    return feibitRequest("user/agree", { applyUserId: userId });
  }

  /** Removes a member, or turns an applicant away. */
  deleteFamilyMember({ userId }: FeebiMemberRecord): Promise<Answer<unknown>> {
    return feibitRequest("user/del", { userId });
  }

  getFamilyAccount(): Promise<Answer<FeebiFamilyAccount[]>> {
    return sdkRequest(FeebiRequestCode.GET_FAMILY_ACCOUNT, {}, { way: "0" });
  }
}
