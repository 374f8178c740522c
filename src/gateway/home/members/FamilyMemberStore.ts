import { Loaded } from "../../../common/Loaded";
import { PagedList } from "../../../common/lists/PagedList";
import type { Answer } from "../../../common/Requests";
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

  agreeFamilyMemberJoin(applicant: FeebiMemberRecord): Promise<boolean> {
    return this.change(this.model.agreeFamilyMemberJoin(applicant));
  }

  async deleteFamilyMember(person: FeebiMemberRecord): Promise<boolean> {
    return this.change(this.model.deleteFamilyMember(person), () =>
      this.familyMembers.remove(row => row === person),
    );
  }

  private async change(request: Promise<Answer<unknown>>, show?: () => void): Promise<boolean> {
    const { ok } = await request;
    if (ok) show?.();
    return ok;
  }
}
