import { Loaded } from "../../../common/Loaded";
import { PagedList } from "../../../common/lists/PagedList";
import { listFrom } from "../../../common/replies";
import { FamilyMemberService } from "./FamilyMemberService";
import type { FeebiMemberRecord } from "./FeebiMemberRecord";

/** The people of a house's gateway home, and those who could be invited. */
export class FamilyMemberStore {
  private readonly model = new FamilyMemberService();

  readonly familyMembers = new PagedList<FeebiMemberRecord>(
    async () => {
      const answer = await this.model.getFamilyMemberList();
      return answer.ok ? answer.data : undefined;
    },
    { whole: true, key: ({ userId }) => userId },
  );

  readonly inviteFamilyMembers = new Loaded(async () => {
    const answer = await this.model.getFamilyAccount();
    return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
  });

  async agreeFamilyMemberJoin(applicant: FeebiMemberRecord): Promise<boolean> {
    const { ok } = await this.model.agreeFamilyMemberJoin(applicant);
    return ok;
  }

  /** Removes a member, or turns an applicant away. */
  async deleteFamilyMember(person: FeebiMemberRecord): Promise<boolean> {
    const { ok } = await this.model.deleteFamilyMember(person);
    if (ok) this.familyMembers.remove(row => row === person);
    return ok;
  }
}
