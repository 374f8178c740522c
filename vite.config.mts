import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { defineConfig, type Plugin } from "vite";

const at = (path: string): string => fileURLToPath(new URL(path, import.meta.url));

/** What a picture import gives: its 3x file with the size of the 1x one, as the phone bundler tells it. */
const pictures: Plugin = {
  name: "pictures",
  enforce: "pre",
  load(id) {
    if (!/\/src\/.*\.png$/.test(id)) return null;
    // A PNG file tells its size in bytes 16 to 23.
    const header = readFileSync(id).subarray(16, 24);
    const size = `width: ${header.readUInt32BE(0)}, height: ${header.readUInt32BE(4)}`;
    return `import uri from ${JSON.stringify(`${id.replace(/\.png$/, "@3x.png")}?url`)};\nexport default { uri, ${size} };`;
  },
};

const extensions = [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"];

export default defineConfig(({ mode }) => ({
  root: at("simulator/phone"),
  base: "./",
  plugins: [pictures],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: at("simulator/phone/reactNative/index.tsx") },
      // The browser phone never carries a deployment's hosts or secrets.
      { find: "./settings.json", replacement: at("simulator/settings.json") },
    ],
    extensions,
  },
  define: {
    __DEV__: JSON.stringify(mode === "development"),
    global: "globalThis",
    "process.env.NODE_ENV": JSON.stringify(mode),
  },
  experimental: { bundledDev: true },
  server: { port: 5173 },
  build: {
    outDir: at("dist/browser"),
    emptyOutDir: true,
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 5000,
    rolldownOptions: {
      input: [at("simulator/phone/index.html"), at("simulator/phone/frame.html")],
      // Packages mark files for a server that isn't there.
      onLog: (level, log, show) => log.code !== "MODULE_LEVEL_DIRECTIVE" && show(level, log),
    },
  },
}));
