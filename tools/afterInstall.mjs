// npm runs this as "dependencies" whenever packages have changed, and as "postinstall" after an installation without
// names.
import { collectLicenses } from "./collectLicenses.mjs";
import { rememberInstallation } from "./install.mjs";
import { mendLibraries } from "./mendLibraries.mjs";

collectLicenses();
mendLibraries();
rememberInstallation();
