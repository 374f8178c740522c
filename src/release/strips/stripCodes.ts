import type { Code } from "./ReleaseStrip";

interface Mark {
  label: string;
  colour: string;
}

/** What somebody is to a house, or to the estate. */
export const ReleaseStripUserType = {
  tenant: 1,
  owner: 2,
  family: 3,
  office: 4,
  gate: 5,
  manager: 12,
  staff: 13,
} as const;

const { tenant, owner, family, office, gate, manager, staff } = ReleaseStripUserType;

export const roleLabels: Record<string, string> = {
  [tenant]: "租客",
  [owner]: "业主",
  [family]: "家属",
  [office]: "物业",
  [gate]: "门卫",
  [manager]: "管理员",
  [staff]: "员工",
};

const roleColours: Record<string, string> = {
  [tenant]: "rgb(57,141,238)",
  [owner]: "rgb(15,205,161)",
  [family]: "rgb(66,189,86)",
  [manager]: "rgb(15,205,161)",
  [staff]: "rgb(66,189,86)",
};

/** How a strip and its log show a person's role: only those that somebody has in a house. */
export const roleMark = (type: Code): Mark | undefined =>
  type in roleColours ? { label: roleLabels[type], colour: roleColours[type] } : undefined;

/** What the approver of somebody's strip is to the house; nothing where the applicant could be that person. */
export function approverRole(applicant: Code): number | undefined {
  const role = Number.parseInt(String(applicant), 10);
  if (role <= 10 && role !== owner) return owner;
  return role > 10 && role !== manager ? manager : undefined;
}

/** The states that a screen has to know. The server puts all of them into words. */
export const ReleaseStripStatus = { awaitsApproval: 1 } as const;

/** The states in which the applicant may edit a strip and take it back, each with its colour. */
const changeable: Record<string, string> = {
  [ReleaseStripStatus.awaitsApproval]: "rgb(37,210,170)",
  3: "rgb(57,141,238)",
  5: "rgb(255,197,0)",
};

export const statusColour = (status: Code): string => changeable[status] ?? "rgb(170,170,170)";

export const isChangeable = (status: Code): boolean => String(status) in changeable;

const blue = "rgb(72,112,164)";
const agreed = { label: "同意", colour: blue };
const refused = { label: "拒绝", colour: "rgb(241,102,33)" };

/** What happened, by the type of a log's entry. A comment has no mark. */
const steps: Record<string, Mark> = {
  1: { label: "发起申请", colour: blue },
  2: agreed,
  3: refused,
  4: agreed,
  5: refused,
  6: agreed,
  7: refused,
  9: { label: "撤回申请", colour: blue },
  10: { label: "修改申请", colour: blue },
};

export const stepMark = (type: Code): Mark | undefined => steps[type];
