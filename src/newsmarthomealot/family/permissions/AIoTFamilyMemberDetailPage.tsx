/*
 * Shows a member's card above two pages of switches, one for devices and one for everything else.
 * A single store, made from the route's parameters, serves both pages; it loads once the screen
 * has mounted and passes refused changes back as toasts.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { PersonCard } from "../members/PersonCard";
import { DevicePermissions } from "./DevicePermissions";
import { MemberPermissionStore, type Permissions } from "./MemberPermissionStore";
import { OtherPermissions } from "./OtherPermissions";
import { PermissionPages } from "./PermissionPages";

/** What a member of a family group may use; its leader switches each item. */
export class AIoTFamilyMemberDetailPage extends AIoTBasePage<Params & Permissions> {
  /**
   * Field initialisers run right after the base constructor, so `params` must be set by then, both
   * here and for the store.
   */
  override titleLabel = {
    title: `${this.params.member.username}的权限管理`,
    subTitle: this.params.groupInfo.groupName,
  };
  override bottomLine = { hidden: true };
  private readonly store = new MemberPermissionStore(
    this.params,
    // Also after leaving: the leader counts on what they have changed.
    ({ desc }) => this.showToast(desc),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.store.load();
  }

  override renderView(): ReactNode {
    // `identity` is compared as text, so 0 and "0" both mean the leader, and a missing one means
    // an ordinary member.
    const { member } = this.params;
    return (
      <View style={styles.page}>
        <PersonCard person={member} leads={String(member.identity) === "0"} />
        <PermissionPages
          pages={[
            { title: "设备权限", page: <DevicePermissions store={this.store} /> },
            { title: "其他权限", page: <OtherPermissions store={this.store} /> },
          ]}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
