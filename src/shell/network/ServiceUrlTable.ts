import { type EnvironmentName, environment, settings } from "./Settings";

interface Bases {
  smartHome: string;
  community: string;
  backOffice: string;
  /** The host that tells how to upload. */
  upload: string;
  uploadClientId: number;
}

function basesOf(name: EnvironmentName): Bases {
  switch (name) {
    case "dev":
      return {
        smartHome: settings.APP_DEV_HOST,
        community: settings.APP_DEV_HOST,
        backOffice: settings.APP_DEV_HOST,
        upload: settings.APP_DEV_UPLOAD_HOST,
        uploadClientId: 10009,
      };
    case "release":
      return sharing(settings.APP_RELEASE_SMART_HOME_HOST, settings.APP_RELEASE_COMMUNITY_HOST, 969658);
    case "prerelease":
      return sharing(settings.APP_PRERELEASE_SMART_HOME_HOST, settings.APP_PRERELEASE_COMMUNITY_HOST, 969658);
    case "test":
      return {
        ...sharing(settings.APP_TEST_SMART_HOME_HOST, settings.APP_TEST_COMMUNITY_HOST, 10009),
        backOffice: settings.APP_TEST_BACK_OFFICE_HOST,
      };
    case "demo":
      // The demo has a community of its own, and shares the smart home of the environment before release.
      return sharing(settings.APP_PRERELEASE_SMART_HOME_HOST, settings.APP_DEMO_COMMUNITY_HOST, 10009);
    default:
      throw new Error(`No environment is called "${name}"`);
  }
}

const sharing = (smartHome: string, community: string, uploadClientId: number): Bases => ({
  smartHome,
  community,
  backOffice: community,
  upload: community,
  uploadClientId,
});

/** The full addresses of an environment's services, in the groups by which screens name them. */
export function serviceUrls(name: EnvironmentName) {
  const bases = basesOf(name);
  const service = (base: string, prefix: string) => (path: string) => base + prefix + path;
  const permissions = service(bases.smartHome, "tessel-permission-management");
  const property = service(bases.community, "velt-server-api");
  const automate = service(bases.smartHome, "tessel-automate-service");
  const devices = service(bases.smartHome, "tessel-device-management");
  const shadow = service(bases.smartHome, "tessel-shadow-service");
  const community = service(bases.community, "tessel-ecommunity-api");
  const locks = service(bases.smartHome, "tessel-smarthome-device-manage");
  const parking = service(bases.community, "tessel-parkcloud-server");
  const backOfficeParking = service(bases.backOffice, "tessel-parkcloud-server");
  const messages = service(bases.smartHome, "tessel-message-service");
  const fusion = service(bases.smartHome, "tessel-smarthome-data-fusion");
  const app = service(bases.community, "tessel-app-api");
  const smartHomeCommunity = service(bases.smartHome, "tessel-ecommunity-api");
  const images = service(bases.community, "tessel-img-center");

  return {
    /** The satisfaction rating. */
    URL: {
      addSatisfaction: permissions("/app/addSatisfaction"),
    },
    /** Devices, rooms, gateways, device state and control, alarm records, infrared remotes, Wi-Fi locks, rings. */
    DEVICE_URL: {
      createDevGroup: devices("/app/device/createDevGroup"),
      updateDevGroup: devices("/app/device/updateDevGroup"),
      deleteDevGroup: devices("/app/device/delDevGroup"),
      queryDevGroups: devices("/app/device/queryDevGroupList"),
      deviceList: devices("/app/device/queryDevice"),
      deviceDetail: devices("/app/device/getDevDetail"),
      deviceSetGroup: devices("/app/device/appointDevGroup"),
      deviceUpdateName: devices("/app/device/updateDevName"),
      deviceDelete: devices("/app/device/delDevById"),
      allotDevicePermission: permissions("/app/allotDevicePermission"),
      bindGateway: devices("/app/device/bindGateway"),
      getDeviceInfo: devices("/app/device/getDevDetail"),
      searchDevices: shadow("/app/shadow/update"),
      getNewDevices: devices("/app/device/obtainNewDevice"),
      getDevStateCount: devices("/app/device/getDevStateCount"),
      updateDevDeploy: devices("/app/device/updateDevDeploy"),
      getAlarmRecords: shadow("/app/shadow/getAlarmRecords"),
      getAlarmRecord: shadow("/app/shadow/getAlarmRecord"),
      removeAlarmRecord: shadow("/app/shadow/removeAlarmRecord"),
      createVirtualDev: devices("/app/v1.0/device/app/virtual/createVirtualDev"),
      updateButtonName: devices("/app/v1.0/device/app/virtual/updateButtonName"),
      acquireState: shadow("/app/shadow/acquireState"),
      acquireDeviceState: shadow("/app/shadow/acquireDeviceState"),
      thirdAcquireDeviceState: shadow("/app/shadow/thirdAcquireDeviceState"),
      acquireDevicePropertyRecord: shadow("/app/shadow/acquireDevicePropertyRecord"),
      skipWifi: locks("/app/v1.0/device/skipWifi"),
      wifiLockGetTempPassword: locks("/app/v1.0/device/getTempPassword"),
      wifiLockInvalidTempPassword: locks("/app/v1.0/device/disableTemPW"),
      wifiLockDeleteUserById: locks("/app/v1.0/user/deleteUserById"),
      wifiLockAddUser: locks("/app/v1.0/user/addUser"),
      wifiLockGetControlResult: locks("/app/v1.0/device/getControlResult"),
      wifiLockUpdateUserById: locks("/app/v1.0/user/updateUserById"),
      wifiLockUserList: locks("/app/v1.0/user/list"),
      wifiLockRemoteModifyPwW: locks("/app/v1.0/user/remoteModifyPW"),
      getVirtualByDev: devices("/app/v1.0/device/app/virtual/getVirtualByDev"),
      getBrandIndex: devices("/app/v1.0/device/app/virtual/getBrandIndex"),
      getButtonsByDev: devices("/app/v1.0/device/app/virtual/getButtonsByDev"),
      virtualDeviceReportState: shadow("/app/shadow/virtualDeviceReportState"),
      virtualDeviceControl: shadow("/app/shadow/virtualDeviceControl"),
      getIrDatas: shadow("/app/shadow/getIrDatas"),
      manualMatch: shadow("/app/shadow/manualMatch"),
      confirmControlCode: shadow("/app/shadow/confirmControlCode"),
      updateDevicePosition: devices("/app/device/updateDevicePosition"),
      confirmMatch: shadow("/app/shadow/confirmMatch"),
      queryDeviceAlarmSound: devices("/app/v1.0/device/app/queryDeviceRing"),
      setDeviceAlarmSocund: devices("/app/v1.0/device/app/createDeviceRing"),
      queryDeviceStatusRecord: shadow("/app/shadow/acquireStatusRecord"),
    },
    /** Family groups, members, invitations, the user mapping, location, linkage rights, feedback. */
    GRUOP_URL: {
      createGroup: permissions("/app/createGroup"),
      findMapRelation: permissions("/app/findMapRelation"),
      getInviteNoticeByInviteId: permissions("/app/getInviteNoticeByInviteId"),
      getInquireNoticeNumber: messages("/app/message/getMessageLogCount"),
      getInviteNotice: permissions("/app/getInviteNotice"),
      inviteUser: permissions("/app/inviteUser"),
      getGroupDetail: permissions("/app/getGroupDetail"),
      getGroupNumbers: permissions("/app/getGroupNumbers"),
      removeGroupUser: permissions("/app/removeGroupUser"),
      quitGroup: permissions("/app/quitGroup"),
      delGroup: permissions("/app/delGroup"),
      createGroupSample: permissions("/app/createGroupSample"),
      updateFamilyGroupName: permissions("/app/updateFamilyGroupName"),
      isAgreeJoinGroup: permissions("/app/isAgreeJoinGroup"),
      searchUser: permissions("/app/searchUser"),
      sendLocation: permissions("/app/reportLocation"),
      deviceupdate: shadow("/app/shadow/update"),
      updateUserInfo: permissions("/app/updateAppUser"),
      bindingFamilyGroup: permissions("/app/bindingFamilyGroup"),
      cancelBindingFamilyGroup: permissions("/app/cancelBindingFamilyGroup"),
      findIsAllBinding: permissions("/app/findIsAllBinding"),
      findIsRunning: permissions("/app/findIsRunning"),
      isRunService: permissions("/app/isRunService"),
      findMorePermissionInGroup: permissions("/app/findMorePermissionInGroup"),
      addFeedBack: permissions("/app/addFeedBack"),
      allotAutomatePermission: permissions("/app/allotAutomatePermission"),
      allotMorePermission: permissions("/app/allotMorePermission"),
      cancelParkLinkage: permissions("/app/cancelParkLinkage"),
      cancelEntranceGuardLinkage: permissions("/app/cancelEntranceGuardLinkage"),
      queryServiceAuthStatus: permissions("/app/findIsRunning"),
      authParkServiceStatus: permissions("/app/cancelParkLinkage"),
      authEntranceGuardServiceStatus: permissions("/app/cancelEntranceGuardLinkage"),
    },
    /** Scenes and automations, message logs, double control, execution records, linkage, alarm statistics. */
    SCENE_URL: {
      createScene: automate("/app/v1.0/automatic/app/createAutomatic"),
      updateScene: automate("/app/v1.0/automatic/app/updateAutomatic"),
      getSceneDetail: automate("/app/v1.0/automatic/app/automaticDetail"),
      controlScene: automate("/app/v1.0/automatic/app/execAutomatic"),
      getAllScene: automate("/app/v1.0/automatic/app/queryAutomaticList"),
      setLinkageState: automate("/app/v1.0/automatic/app/updateAutomaticState"),
      deleteDevScene: automate("/app/v1.0/automatic/app/automaticDel"),
      securityList: automate("/app/v1.0/automatic/app/securityList"),
      getMessageLogList: messages("/app/message/getMessageLogList"),
      pushReadStatus: messages("/app/message/pushReadStatus"),
      isJoinFamily: permissions("/app/isJoinFamily"),
      bindSceneAuto: automate("/app/v1.0/automatic/app/bindSceneAuto"),
      delSceneAuto: automate("/app/v1.0/automatic/app/delSceneAuto"),
      querySceneAuto: automate("/app/v1.0/automatic/app/querySceneAuto"),
      queryAutoRecordList: automate("/app/v1.0/automatic/app/queryAutoRecordList"),
      autoSnapshotDetail: automate("/app/v1.0/automatic/app/autoSnapshotDetail"),
      delOneAutoRecord: automate("/app/v1.0/automatic/app/delOneAutoRecord"),
      delAutoRecord: automate("/app/v1.0/automatic/app/delAutoRecord"),
      getPlateListByUnitIdAndPhone: fusion("/app/plate/v1.0/getPlateListByUnitIdAndPhone"),
      getGarageLinkage: automate("/app/v1.0/automatic/app/getGarageLinkage"),
      getGateLinkage: automate("/app/v1.0/automatic/app/getGateLinkage"),
      queryDoubleControlStatus: automate("/app/v1.0/automatic/app/getBilateralState"),
      queryDoubleControlList: automate("/app/v1.0/automatic/app/queryBilateralAutoList"),
      createDoubleControl: automate("/app/v1.0/automatic/app/createBilateralAuto"),
      updateDoubleControl: automate("/app/v1.0/automatic/app/updateBilateralAuto"),
      deleteDoubleControl: automate("/app/v1.0/automatic/app/delBilateralAuto"),
      updateDoubleControlStatus: automate("/app/v1.0/automatic/app/updateBilateralAutoState"),
      updateAllDoubleControlStatus: automate("/app/v1.0/automatic/app/updateBilateralStateBatch"),
      getDeviceAlarmStatData: fusion("/app/deviceData/v1.0/getDeviceAlarmStatData"),
      getSecurityAutoState: automate("/app/v1.0/automatic/app/getSecurityAutoState"),
      updateSecurityAutoState: automate("/app/v1.0/automatic/app/updateSecurityAutoState"),
      getSceneTemplateList: fusion("/app/scene/v1.0/getSceneTemplateList"),
    },
    /** The community units of a resident. */
    COMMUNITY_URL: {
      queryunit: community("/outapi/switchapi/app/wygl/queryunit"),
    },
    /** Prepayment, second edition. */
    PREPAY_URL: {
      queryPrePayment: community("/outapi/fee/prepay/due/match/v2"),
      queryPrePayPromAndEc: community("/outapi/prom/match"),
      getPrePayMoney: community("/outapi/wy/payment/calcOrderFee"),
    },
    /** Arrears, second edition. */
    UNPAY_URL: {
      unPayList: community("/outapi/fee/replace-pay/query"),
      queryUnPayPromAndEc: community("/outapi/prom/match"),
      getUnPayMoney: community("/outapi/wy/payment/calcOrderFee"),
      doPrePay: community("/outapi/wy/payment/doPrePay"),
      unPayListType: community("/outapi/fee/replace-pay/type"),
      queryPayResult: community("/outapi/wy/payment/queryPayResult"),
    },
    /** Payment records, second edition. */
    PAYRECORD_URL: {
      getPayRecord: community("/outapi/arreceive/rechis/list"),
      getPayRecordDetail: community("/outapi/arreceive/rechis/detail"),
    },
    /** Pass vouchers: an app service that is reached through the smart home's host. */
    CERTIFICATE_URL: {
      AddPassVoucher: smartHomeCommunity("/outapi/ncov/pass-voucher/add"),
    },
    /** The resident's door cards. */
    HOUSEAUTH_URL: {
      PropertyRequestGetUserCardWithRight: community("/outapi/switchapi/app/door/getUserCardWithRight"),
    },
    /** Plates, the default car, car parks, monthly cards and their bills. */
    CAR_URL: {
      AccessRequestGetUserPlateList: backOfficeParking("/outapi/switchapi/tesselApp/getUserPlateList"),
      AccessRequestDeleteCarNumber: backOfficeParking("/outapi/switchapi/tesselApp/delUserPlate"),
      AccessRequestAddCarNumber: parking("/outapi/switchapi/tesselApp/pkapp_bind_plate"),
      ShopRequestGetUserConfig: app("/app/main/getUserConfig"),
      ShopRequestSetUserConfig: app("/app/main/setUserConfig"),
      GetPayParkList: parking("/outapi/switchapi/tesselApp/pkapp_get_park"),
      PayCards: parking("/outapi/switchapi/tesselApp/pkapp_open_card"),
      App_get_user_plate_list: parking("/outapi/switchapi/tesselApp/pkapp_get_user_plate_list"),
      App_recharge_card: parking("/outapi/switchapi/tesselApp/pkapp_recharge_card"),
      App_get_monthcard_change: parking("/outapi/switchapi/tesselApp/pkapp_get_monthcard_change"),
      CarBillLsit: backOfficeParking("/outapi/switchapi/tesselApp/getMonthcardChange"),
      CarBillDetail: backOfficeParking("/outapi/switchapi/tesselApp/getPlateOrderDetail"),
    },
    /** The bank details of a community. */
    BANK_INFO: {
      FindBankcardInfo: community("/outapi/switchapi/app/wyfw/findBankcardInfo"),
    },
    /** Image upload. */
    URL_WY2_QINIU: {
      getQiniuToken: `${bases.upload}velt-server-api/outapi/veltapi/custapp/common/upload/config`,
      getQiniuTokenTwo: images("/outapi/oss/getTokenAndDomain"),
      /** A number that goes with upload requests, not an address. */
      ClientId: bases.uploadClientId,
    },
    /** The property platform: fees, bills, coupons, prepayment, orders. */
    URL_WY2_PAY: {
      promEcCount: property("/outapi/veltapi/custapp/prom/ec/count"),
      promList: property("/outapi/veltapi/custapp/prom/list"),
      replacePay: property("/outapi/veltapi/custapp/fee/replace-pay/query"),
      payList: property("/outapi/veltapi/custapp/arreceive/rechis/list"),
      payDetail: property("/outapi/veltapi/custapp/arreceive/rechis/detail"),
      billDate: property("/outapi/veltapi/custapp/fee/bill/date"),
      billPage: property("/outapi/veltapi/custapp/fee/bill/page"),
      prepayParamsQuery: property("/outapi/veltapi/custapp/fee/prepay/params/query"),
      promQuery: property("/outapi/veltapi/custapp/prom/query"),
      prepayMatch: property("/outapi/veltapi/custapp/fee/prepay/due/match"),
      promMatch: property("/outapi/veltapi/custapp/prom/match"),
      payWay: property("/outapi/veltapi/custapp/switchapi/app/wygl/unit/bankdetail"),
      doPrePay: property("/outapi/veltapi/custapp/wy/payment/doPrePay"),
      doServPrePay: property("/outapi/veltapi/custapp/wy/payment/doServPrePay"),
      queryPayResult: property("/outapi/veltapi/custapp/wy/payment/queryPayResult"),
    },
    /** The property platform: notices, release sheets, visitors, service orders, dictionaries. */
    URL_WY2_SERVICE: {
      custappNotice: property("/outapi/veltapi/custapp/notice/getPage"),
      releaseSheetList: property("/outapi/veltapi/custapp/visitor/releaseScrip/list"),
      releaseSheetAdd: property("/outapi/veltapi/custapp/visitor/releaseScrip/operation"),
      releaseSheetDetail: property("/outapi/veltapi/custapp/visitor/releaseScrip"),
      releaseSheetCheck: property("/outapi/veltapi/custapp/visitor/releaseScrip/examine"),
      visitorList: property("/outapi/veltapi/custapp/visitor/list"),
      visitorDetail: property("/outapi/veltapi/custapp/visitor/{id}"),
      visitorAdd: property("/outapi/veltapi/custapp/visitor/add"),
      custappServiceList: property("/outapi/veltapi/custapp/service/list"),
      custappServiceAdd: property("/outapi/veltapi/custapp/service/add"),
      custappServiceDetail: property("/outapi/veltapi/custapp/service/detail"),
      custappServiceProcess: property("/outapi/veltapi/custapp/service/process"),
      serviceUserList: property("/outapi/veltapi/custapp/common/userListByUnit"),
      exceptTime: property("/outapi/veltapi/custapp/service/exceptTime"),
      dictItemList: property("/outapi/veltapi/custapp/common/dict/itemList"),
    },
  };
}

/** The addresses of this build's environment. */
export const ServiceUrlTable = serviceUrls(environment);
