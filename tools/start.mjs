// @ts-check
// `npm start`: the browser phone.
import { bin, prepare } from "./prepare.mjs";

await prepare();
bin("vite", "--open");
