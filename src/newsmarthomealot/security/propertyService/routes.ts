/*
 * Ties the route names of the property service to their screens and titles. Screens open each
 * other by these names, as the test opens AIoTSecurityServicesPage, so a renamed key needs its
 * callers changed too.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTPrivacyProtectionProvisions } from "./AIoTPrivacyProtectionProvisions";
import { AIoTPropertyVisitProtocol } from "./AIoTPropertyVisitProtocol";
import { AIoTSecurityServicesDetailPage } from "./AIoTSecurityServicesDetailPage";
import { AIoTSecurityServicesDocument } from "./AIoTSecurityServicesDocument";
import { AIoTSecurityServicesPage } from "./AIoTSecurityServicesPage";

/**
 * The satisfies clause checks the entries against RouteTable and still keeps the exact keys in the
 * type.
 */
export const propertyServiceRoutes = {
  AIoTSecurityServicesPage: { screen: () => AIoTSecurityServicesPage, title: "小区安全服务" },
  AIoTSecurityServicesDetailPage: { screen: () => AIoTSecurityServicesDetailPage, title: "服务详情" },
  AIoTSecurityServicesDocument: {
    screen: () => AIoTSecurityServicesDocument,
    title: "小区安全服务使用帮助",
  },
  AIoTPrivacyProtectionProvisions: {
    screen: () => AIoTPrivacyProtectionProvisions,
    title: "Corvane家居隐私保护条款",
  },
  AIoTPropertyVisitProtocol: { screen: () => AIoTPropertyVisitProtocol, title: "小区物业访问协议" },
} satisfies RouteTable;
