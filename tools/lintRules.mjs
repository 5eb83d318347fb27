// These are the project's own lint rules, which oxlint doesn't have.
import { dirname, relative, resolve, sep } from "node:path";
import { fileURLToPath } from "node:url";

const SOURCES = resolve(fileURLToPath(import.meta.url), "../../src");

/** A storey is the folder directly under src/, or ".." for a path outside it. */
const storeyOf = (path) => relative(SOURCES, path).split(sep)[0];

/**
 * The import restrictions match "@/…" paths, so a relative path must not leave its folder and get around
 * them.
 */
const relativeStaysInside = {
  create(context) {
    const check = ({ source }) => {
      if (typeof source?.value !== "string" || !source.value.startsWith(".")) return;
      const from = storeyOf(context.filename);
      const to = storeyOf(resolve(dirname(context.filename), source.value));
      // Tests take the cloud's records from the simulator.
      const isTestsOwn = to === ".." && /\.test\.tsx?$/.test(context.filename);
      if (from === ".." || from === to || isTestsOwn) return;
      context.report({ node: source, message: `This path leaves ${from}/. Write it as "@/${to}/…".` });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};

const isChainLink = (node) => node?.type === "MemberExpression" || node?.type === "CallExpression";
const before = (link) => link.object ?? link.callee;
const mayBeSkipped = (link) => isChainLink(link) && (link.optional || mayBeSkipped(before(link)));

/** `list?.[useIndex()]` calls the hook only sometimes, which the rules of hooks overlook. */
const noHookInOptionalChain = {
  create: (context) => ({
    CallExpression(call) {
      if (!/^use[A-Z]/.test(call.callee.name ?? "")) return;
      for (let node = call; node.parent && !node.type.includes("Function"); node = node.parent)
        if (mayBeSkipped(node.parent) && before(node.parent) !== node)
          return context.report({
            node: call,
            message: "`?.` can skip this hook. Call it on a line of its own.",
          });
    },
  }),
};

export default {
  meta: { name: "house" },
  rules: { "relative-stays-inside": relativeStaysInside, "no-hook-in-optional-chain": noHookInOptionalChain },
};
