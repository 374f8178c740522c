/*
 * Tells which automations a passing car or person would set off, without running them. Both
 * requests describe a passer and name an automation type; linkagesIn then searches the group's
 * scenes and leaves the matching to isFor.
 */
import { AutomationType } from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { membership } from "../../../estate/home/SmartHome";
import { answering, type Service } from "../../../estate/service";
import { isFor, type Passer } from "../scenes/running/passings";

/** The automations that run when a resident or one of their cars passes a gate of the community. */
export const linkages: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/getGarageLinkage", ({ userId, familyGroup, mobile, communityId, carLicense }) =>
    linkagesIn(userId, familyGroup, AutomationType.CAR_PARK, { mobile, communityId, carLicense }),
  );

  // No plate is passed on here, as a gate is passed by a person.
  post("/getGateLinkage", ({ userId, familyGroup, mobile, communityId }) =>
    linkagesIn(userId, familyGroup, AutomationType.ENTRANCE, { mobile, communityId }),
  );

  // Gives one entry per matching condition, so an automation with two matches appears twice. The
  // type is read from the condition's first attribute, which therefore has to exist.
  const linkagesIn = (userId: string, familyGroup: string, type: number, passer: Passer) =>
    membership(state().home, userId, familyGroup)
      .group.scenes.filter(({ automaticType }) => automaticType === type)
      .flatMap(({ automaticId, automaticName, triggerConditions }) =>
        triggerConditions
          .filter(condition => isFor(condition, passer))
          .map(({ triggerDevAttrs: [{ statusValue }] }) => ({
            type: String(statusValue),
            linkageAutoId: automaticId,
            automaticName,
          })),
      );
};
