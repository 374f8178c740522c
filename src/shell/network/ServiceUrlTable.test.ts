import { serviceUrls } from "./ServiceUrlTable";
import { settings } from "./Settings";

const hostsOf = (environment: Parameters<typeof serviceUrls>[0]) => {
  const { DEVICE_URL, CAR_URL, URL_WY2_QINIU } = serviceUrls(environment);
  const host = (address: string | number) => new URL(String(address)).host;
  return {
    smartHome: host(DEVICE_URL.deviceList),
    community: host(CAR_URL.PayCards),
    backOffice: host(CAR_URL.CarBillDetail),
    upload: host(URL_WY2_QINIU.getQiniuToken),
    client: URL_WY2_QINIU.ClientId,
  };
};

test("each environment leads to its own hosts", () => {
  const dev = hostsOf("dev");
  expect([dev.community, dev.backOffice]).toEqual([dev.smartHome, dev.smartHome]);
  expect(dev.upload).not.toBe(dev.smartHome);

  expect(hostsOf("test").backOffice).not.toBe(hostsOf("test").community);
  for (const name of ["release", "prerelease", "demo"] as const)
    expect(hostsOf(name)).toMatchObject({
      backOffice: hostsOf(name).community,
      upload: hostsOf(name).community,
    });

  const { smartHome, community } = hostsOf("release");
  expect([`https://${smartHome}/`, `https://${community}/`]).toEqual([
    settings.APP_RELEASE_SMART_HOME_HOST,
    settings.APP_RELEASE_COMMUNITY_HOST,
  ]);
  expect(hostsOf("demo").smartHome).toBe(hostsOf("prerelease").smartHome);
  const clients = (["release", "prerelease", "dev", "test", "demo"] as const).map(
    name => hostsOf(name).client,
  );
  expect(clients).toEqual([969658, 969658, 10009, 10009, 10009]);
  expect(() => serviceUrls("live" as "dev")).toThrow("live");
});
