// This file enforces which folders may import which. Each message says what to do instead.

const SUBSYSTEMS = [
  "control",
  "appliance_control",
  "energy",
  "tariffs",
  "automation",
  "energy_automation",
  "blufi",
  "setup",
  "appliance_setup",
  "partner_setup",
  "homes",
  "settings",
];

const CHAIN = ["i18n", "model", "api", "navigation", "store"];

const anyOf = (names) => `^@/(${names.join("|")})(/|$)`;

const toolkit = {
  name: "react-native",
  importNames: ["Text", "Alert", "Platform"],
  message:
    "Take texts from @/ui/text, dialogs from @/platform/alert and the phone's kind from @/platform/phone: the toolkit's own do nothing, or the wrong thing, in a browser.",
};

const unusedInBrowser = "The browser's bundle leaves this out (metro.config.js).";

const paths = [
  toolkit,
  { name: "react-native", importNames: ["InteractionManager"], message: unusedInBrowser },
  { name: "react", importNames: ["lazy"], message: "Take lazyScreen or lazyView from @/ui/stack." },
  {
    name: "@react-navigation/stack",
    importNames: ["createStackNavigator"],
    message: "Take createStack from @/ui/stack.",
  },
];

const above = (names, message) => ({ regex: anyOf(names), message });

/** The patterns match everything in these subsystems except the folders that they open to others. */
const allBut = (names, open) =>
  names.flatMap((name) => [
    `@/${name}`,
    `@/${name}/**`,
    ...open.flatMap((folder) => [`!@/${name}/${folder}`, `!@/${name}/${folder}/**`]),
  ]);

const privateFolders = (names) => ({
  group: allBut(names, ["state", "shared"]),
  message:
    "A subsystem's screens are private. Call an opener from its shared/, or take the screen by name from @/navigation/screens.",
});

const noApp = {
  group: allBut(["app"], []),
  message:
    "Nobody imports app/. Take a screen by name from @/navigation/screens, and a service from @/store/services.",
};

const restrict = (files, patterns, refused = paths) => ({
  files,
  rules: { "no-restricted-imports": ["error", { paths: refused, patterns }] },
});

const chainOverrides = CHAIN.map((name, index) =>
  restrict(
    [`src/${name}/**`],
    [
      above(
        [...CHAIN.slice(index + 1), "ui", "app", ...SUBSYSTEMS],
        `${name}/ stands below this. Let the caller hand it in: @/store/services for actions, a registered callback for the rest.`,
      ),
    ],
  ),
);

const subsystemOverrides = SUBSYSTEMS.flatMap((name) => [
  restrict([`src/${name}/**`], [privateFolders(SUBSYSTEMS.filter((other) => other !== name)), noApp]),
  restrict(
    [`src/${name}/state/**`],
    [
      {
        group: [
          "@/ui/**",
          "@/app/**",
          ...allBut(SUBSYSTEMS, ["state"]),
          "../*/**",
          "!../state/**",
          "!**/simulator/**",
        ],
        message: "State knows no views. Move the rule into state/ or model/, and let the view call it.",
      },
    ],
  ),
  restrict(
    [`src/${name}/shared/**`],
    [
      privateFolders(SUBSYSTEMS),
      noApp,
      {
        group: ["../*/**", "!../state/**", "!../shared/**", "!**/simulator/**"],
        message: "What others may use rests on no private folder: move the piece into shared/.",
      },
    ],
  ),
]);

const lacking = (wayOut) => `The phone's engine lacks this. ${wayOut}`;

/** These rules forbid what works in a browser but throws on a phone, and that the types don't catch. */
const phoneEngine = {
  files: ["src/**"],
  excludeFiles: ["**/*.web.*", "**/*.test.*"],
  rules: {
    "no-restricted-globals": [
      "error",
      { name: "crypto", message: lacking("Take random bytes from @/platform/random.") },
      ...["window", "document", "navigator", "location", "localStorage", "sessionStorage", "indexedDB"].map(
        (name) => ({ name, message: lacking("Use it in the web half of a facility in platform/.") }),
      ),
      ...["Buffer", "FinalizationRegistry"].map((name) => ({ name, message: lacking("Do without it.") })),
    ],
    "no-restricted-properties": [
      "error",
      ...["FlatList", "SectionList"].map((property) => ({
        object: "Animated",
        property,
        message: unusedInBrowser,
      })),
      { property: "toSorted", message: lacking("Sort a copy: [...list].sort(…).") },
      ...["RelativeTimeFormat", "PluralRules", "ListFormat", "Segmenter", "DisplayNames", "Locale"].map(
        (property) => ({
          object: "Intl",
          property,
          message: lacking("It has Collator, DateTimeFormat and NumberFormat."),
        }),
      ),
    ],
  },
};

export default {
  plugins: ["typescript", "unicorn", "oxc", "import", "react", "promise"],
  jsPlugins: ["./tools/lintRules.mjs"],
  categories: { correctness: "error" },
  options: { typeAware: true },
  ignorePatterns: ["dist", "node_modules", ".expo", ".cache"],
  rules: {
    "house/no-hook-in-optional-chain": "error",
    "house/relative-stays-inside": "error",
    "import/no-cycle": ["error", { ignoreTypes: false }],
    "import/no-self-import": "error",
    "typescript/no-floating-promises": "error",
    "typescript/no-misused-promises": ["error", { checksVoidReturn: false }],
    "typescript/no-explicit-any": "error",
    "react/rules-of-hooks": "error",
    "no-restricted-imports": ["error", { paths }],
    eqeqeq: ["error", "always", { null: "ignore" }],
    "no-restricted-properties": [
      "error",
      ...["it", "test", "describe"].map((object) => ({
        object,
        property: "only",
        message: "It hides the other tests of its file.",
      })),
    ],
  },
  overrides: [
    phoneEngine,
    // These tests mock React Native's own modules and inspect the calls of their methods.
    {
      files: ["tests/phone/**"],
      rules: { "no-restricted-imports": "off", "typescript/unbound-method": "off" },
    },
    restrict(
      ["src/platform/**"],
      [
        {
          regex: "^@/",
          message: "A facility of the phone knows nothing of ours: let the caller hand it in.",
        },
      ],
      [],
    ),
    ...chainOverrides,
    restrict(
      ["src/ui/**", "src/assets/**"],
      [
        above(["app", ...SUBSYSTEMS], "The kit knows no feature: take it as a parameter."),
        above(["store"], "Only ui/bound/ reads the store; the other folders take values as parameters."),
      ],
    ),
    restrict(
      ["src/ui/bound/**"],
      [above(["app", ...SUBSYSTEMS], "The kit knows no feature: take it as a parameter.")],
    ),
    // Only this folder may use React Native's own `Text`.
    restrict(["src/ui/text/**"], [above(["store", "app", ...SUBSYSTEMS], "The kit knows no feature.")], []),
    ...subsystemOverrides,
    {
      files: ["simulator/**"],
      rules: {
        "no-restricted-imports": [
          "error",
          {
            patterns: [
              {
                regex: "^(@/|(\\.\\./)+src/)",
                allowTypeImports: true,
                message:
                  "The simulator may know the application's types, never its functions: else both sides share one mistake.",
              },
            ],
          },
        ],
      },
    },
  ],
};
