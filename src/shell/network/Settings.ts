import values from "./settings.json";

/** What differs from deployment to deployment. `tools/settings` writes the file from the build's environment. */
export const settings = values;

export type EnvironmentName = "dev" | "release" | "prerelease" | "test" | "demo";

/** The servers that this build talks to; another environment needs another build. */
export const environment = settings.APP_ENVIRONMENT as EnvironmentName;
