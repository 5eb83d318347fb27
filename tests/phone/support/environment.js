const PhoneEnvironment = require("@react-native/jest-preset/jest/react-native-env");
const { require: requireTypeScript } = require("tsx/cjs/api");
const WebSocket = require("ws");

/** Runs outside the sandbox: one simulator for each test file, and the machine's own network. */
module.exports = class extends PhoneEnvironment {
  timers = new Set();
  sockets = new Set();
  isOver = false;

  async setup() {
    await super.setup();
    const { startSimulator } = requireTypeScript("../../../simulator/server/index.ts", __filename);
    this.simulator = await startSimulator({ port: 0 });
    const { url } = this.simulator;
    Object.assign(this.global.process.env, {
      EXPO_PUBLIC_API_ENDPOINT: `${url}/api`,
      EXPO_PUBLIC_WS_ENDPOINT: `${url.replace("http", "ws")}/stream`,
      EXPO_PUBLIC_STATUS_PAGE_ENDPOINT: `${url}/status-page`,
      EXPO_PUBLIC_HUB_ENDPOINT: `${url}/hub`,
      EXPO_PUBLIC_HUB_SECURE_ENDPOINT: `${url}/hub`,
      EXPO_PUBLIC_APP_LINK_HOST: url,
    });
    this.global.machine = { url, ...this.network() };
    for (const name of ["setTimeout", "setInterval"]) this.global[name] = this.remembering(this.global[name]);
  }

  // An application never ends by itself, so whatever it waits for is cut off when its test file is done.

  network() {
    const { sockets } = this;
    const unlessOver = (promise) => promise.finally(() => this.isOver && new Promise(() => {}));
    return {
      fetch: (url, options) =>
        String(url).startsWith(this.simulator.url)
          ? unlessOver(fetch(url, options))
          : Promise.reject(new TypeError("Network request failed")),
      WebSocket: class extends WebSocket {
        constructor(...given) {
          super(...given);
          sockets.add(this);
        }
      },
    };
  }

  remembering =
    (start) =>
    (...given) => {
      const timer = start(...given);
      if (this.isOver) clearTimeout(timer);
      else this.timers.add(timer);
      return timer;
    };

  handleTestEvent({ name }) {
    if (name !== "run_finish") return;
    this.isOver = true;
    for (const timer of this.timers) clearTimeout(timer);
    for (const socket of this.sockets)
      socket
        .removeAllListeners()
        .on("error", () => {})
        .terminate();
  }

  async teardown() {
    await this.simulator?.close();
    await super.teardown();
  }
};
