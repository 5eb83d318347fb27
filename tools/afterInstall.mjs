// npm runs this after each installation.
import { collectLicenses } from "./collectLicenses.mjs";
import { mendLibraries } from "./mendLibraries.mjs";

collectLicenses();
mendLibraries();
