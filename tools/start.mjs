// @ts-check
// `npm start`: the browser phone.
import { bin, prepare } from "./prepare.mjs";

prepare();
bin("vite", "--open");
