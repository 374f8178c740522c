/*
 * Turns the store's groups into list sections that load and fail independently, so one failure
 * leaves the others usable.
 */
import { observer } from "mobx-react";
import type { MemberPermissionStore, PermissionSection } from "./MemberPermissionStore";
import { PermissionList } from "./PermissionList";

/** Sensors that guard the home, automations, and what the member may add. */
export const OtherPermissions = observer(function OtherPermissions({
  store,
}: {
  store: MemberPermissionStore;
}) {
  return (
    <PermissionList
      isChanging={store.isChanging}
      sections={store.groupData.map(section => ({
        title: section.groupName,
        items: section.items.data ?? [],
        // The section itself goes along: it holds both the request to send and the list to reload.
        onChange: item => store.change(item, section),
        ...noteOf(section.items),
      }))}
    />
  );
});

function noteOf({ data, hasFailed, load }: PermissionSection["items"]) {
  // Failure comes first, as only this note carries a retry.
  if (hasFailed) return { note: "加载失败，点击重试", retry: load };
  return { note: data ? "该分组暂无选项" : "加载中…" };
}
