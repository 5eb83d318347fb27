// The import directions of the house. Each message names the way out.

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

const above = (names, message) => ({ regex: anyOf(names), message });

/** Everything of these subsystems but the folders that they open to others. */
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
  group: allBut(["app"], ["shared"]),
  message:
    "Only app/ knows app/. Use @/app/shared, or take what you need from @/store/services, which app/ fills at start.",
};

const restrict = (files, patterns, paths = [toolkit]) => ({
  files,
  rules: { "no-restricted-imports": ["error", { paths, patterns }] },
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

export default {
  plugins: ["typescript", "unicorn", "oxc", "import", "react", "promise"],
  categories: { correctness: "error" },
  options: { typeAware: true },
  ignorePatterns: ["dist", "node_modules", ".expo", ".cache"],
  rules: {
    "import/no-cycle": ["error", { ignoreTypes: false }],
    "import/no-self-import": "error",
    "typescript/no-floating-promises": "error",
    "typescript/no-misused-promises": ["error", { checksVoidReturn: false }],
    "typescript/no-explicit-any": "error",
    "react/rules-of-hooks": "error",
    "no-restricted-imports": ["error", { paths: [toolkit] }],
    eqeqeq: ["error", "always", { null: "ignore" }],
  },
  overrides: [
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
      ["src/ui/**"],
      [
        above(["app", ...SUBSYSTEMS], "The kit knows no feature: take it as a parameter."),
        above(["store"], "Only ui/bound/ reads the store; the other folders take values as parameters."),
      ],
    ),
    restrict(
      ["src/ui/bound/**"],
      [above(["app", ...SUBSYSTEMS], "The kit knows no feature: take it as a parameter.")],
    ),
    // The one place that draws the toolkit's own text.
    restrict(["src/ui/text/**"], [above(["store", "app", ...SUBSYSTEMS], "The kit knows no feature.")], []),
    ...subsystemOverrides,
    restrict(["src/app/shared/**"], [privateFolders(SUBSYSTEMS), noApp]),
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
