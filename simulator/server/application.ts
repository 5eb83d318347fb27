import { createHash } from "node:crypto";
import { readdir, readFile, stat } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, relative, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".svg": "image/svg+xml",
  ".ico": "image/x-icon",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
  ".mp4": "video/mp4",
  ".wasm": "application/wasm",
};

const COMPRESSED = new Set([".html", ".js", ".css", ".json", ".svg", ".ttf"]);

interface StoredFile {
  type: string;
  etag: string;
  plain: Buffer;
  br?: Promise<Buffer>;
  gzip?: Promise<Buffer>;
}

/** These paths open the application itself, which then reads the rest of the address. */
const OPENS_APPLICATION = /^\/(|index\.html|app\/.*|launch.*|alexa\/.*|widget\/.*|zeel\/.*)$/;
export const opensApplication = (path: string) => OPENS_APPLICATION.test(path);

const HASHED_NAME = /[.-][0-9a-f]{20,}\./;

const squeeze = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (data: Buffer) => promisify(gzip)(data, { level: 9 }),
};

/** The built web application is held in memory. Each file is compressed once, when it is first asked for. */
export class WebApplication {
  #files = new Map<string, StoredFile>();
  #builtAt = 0;

  constructor(
    readonly folder: string,
    readonly compresses = true,
  ) {}

  async answer(request: IncomingMessage, response: ServerResponse, path: string): Promise<boolean> {
    await this.#read();
    const name = opensApplication(path) ? "/index.html" : path;
    // A page of a build that was still being written may ask for files that came after it.
    if (HASHED_NAME.test(name) && !this.#files.has(name)) await this.#read(true);
    const file = this.#files.get(name);
    if (!file) return false;

    const headers: Record<string, string> = {
      "Content-Type": file.type,
      "Cache-Control": HASHED_NAME.test(name) ? "public, max-age=31536000, immutable" : "no-cache",
      ETag: file.etag,
      // The address of a mailed link holds the login code.
      "Referrer-Policy": "no-referrer",
      Vary: "Accept-Encoding",
    };
    if (request.headers["if-none-match"] === file.etag) {
      response.writeHead(304, headers).end();
      return true;
    }
    const encoding = this.compresses && COMPRESSED.has(extname(name)) ? acceptedEncoding(request) : undefined;
    const body = encoding ? await (file[encoding] ??= squeeze[encoding](file.plain)) : file.plain;
    if (encoding) headers["Content-Encoding"] = encoding;
    response.writeHead(200, { ...headers, "Content-Length": String(body.length) });
    response.end(request.method === "HEAD" ? undefined : body);
    return true;
  }

  /** Reads the folder again after a new build; only files found here can be asked for. */
  async #read(again = false) {
    const builtAt = await stat(join(this.folder, "index.html")).then(
      ({ mtimeMs }) => mtimeMs,
      () => 0,
    );
    if (builtAt === 0 || (builtAt === this.#builtAt && !again)) return;
    const entries = await readdir(this.folder, { recursive: true, withFileTypes: true });
    const files = entries
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name));
    const stored = await Promise.all(
      files.map(async (file): Promise<[string, StoredFile]> => {
        const plain = await readFile(file);
        const etag = `"${createHash("sha256").update(plain).digest("hex").slice(0, 20)}"`;
        const type = TYPES[extname(file)] ?? "application/octet-stream";
        return [`/${relative(this.folder, file).split(sep).join("/")}`, { type, etag, plain }];
      }),
    );
    this.#files = new Map(stored);
    this.#builtAt = builtAt;
  }
}

function acceptedEncoding(request: IncomingMessage): "br" | "gzip" | undefined {
  const accepted = String(request.headers["accept-encoding"] ?? "");
  return (["br", "gzip"] as const).find((encoding) => accepted.includes(encoding));
}
