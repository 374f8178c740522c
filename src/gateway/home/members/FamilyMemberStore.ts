import { Loaded } from "../../../common/Loaded";
import { PagedList } from "../../../common/lists/PagedList";
import { listed, listFrom } from "../../../common/replies";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { mayHaveGateway } from "../../base/houseKnown";
import { feibitRequest } from "../../base/requests/feibitRequest";
import { sdkRequest } from "../../base/requests/sdkRequest";
import type { FeebiFamilyAccount, FeebiMemberRecord } from "./FeebiMemberRecord";

interface Members {
  agreeList?: FeebiMemberRecord[] | null;
  applyList?: FeebiMemberRecord[] | null;
}

/** The people of a house's gateway home, whom the estate's server knows, and those whom the gateway would invite. */
export class FamilyMemberStore {
  /** `ids` names a house other than the one that the gateway's home shows. */
  constructor(private readonly ids?: object) {}

  /** The members, and after them those who have applied. */
  readonly familyMembers = new PagedList<FeebiMemberRecord>(
    async () => {
      if (!this.ids && !(await mayHaveGateway())) return [];
      const answer = await feibitRequest<Members | null>("users", {}, { ids: this.ids });
      return answer.ok
        ? [...listFrom(answer.data?.agreeList), ...listFrom(answer.data?.applyList)]
        : undefined;
    },
    { whole: true, key: ({ userId }) => userId },
  );

  readonly inviteFamilyMembers = new Loaded(() =>
    listed(sdkRequest<FeebiFamilyAccount[]>(FeebiRequestCode.GET_FAMILY_ACCOUNT, {}, { way: "0" })),
  );

  /** The gateway's SDK doesn't take whom to invite, so no row sends this. */
  async inviteFamilyMember(_: FeebiFamilyAccount): Promise<boolean> {
    const { ok } = await sdkRequest(FeebiRequestCode.INVITE_FAMILY_MEMBER, {}, { way: "0" });
    return ok;
  }

  async agreeFamilyMemberJoin({ userId }: FeebiMemberRecord): Promise<boolean> {
    const { ok } = await feibitRequest("user/agree", { applyUserId: userId }, { ids: this.ids });
    return ok;
  }

  /** Removes a member, or turns an applicant away. */
  async deleteFamilyMember({ userId }: FeebiMemberRecord): Promise<boolean> {
    const { ok } = await feibitRequest("user/del", { userId }, { ids: this.ids });
    if (ok) this.familyMembers.remove(row => row.userId === userId);
    return ok;
  }
}
