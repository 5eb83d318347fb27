import { finish, quick, report } from "./checks.mjs";
import { install } from "./install.mjs";

await install();
finish(await Promise.all(quick.map(report)));
