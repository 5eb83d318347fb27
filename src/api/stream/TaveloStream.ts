import { type JsonObject, toObject } from "@/model/json";
import { type Clock, clock } from "@/platform/clock";
import { openSocket, type Socket } from "@/platform/socket";

import { describeError } from "../errors";
import { settings } from "../settings";
import { Backoff } from "./Backoff";
import { type StreamEvent, toStreamEvent } from "./events";

export enum StreamConnectionState {
  Closed,
  Opened,
  Error,
}

const PONG = '{"type":"pong"}';

/** The cloud pings about twice a minute. When nothing comes for this long, the connection has died unnoticed. */
const LONGEST_SILENCE = 180_000;

/**
 * The stream reconnects after every close until `stop` is called. A stopped stream cannot be started again.
 */
export class TaveloStream {
  state = StreamConnectionState.Closed;
  /** The back-off is turned off while a hub is being set up, so that the hub's first event is not delayed. */
  backoffEnabled = true;
  /** This is called for each connection that stands. */
  onOpened = () => {};
  private stopped = false;
  private sock?: Socket;
  private stopWatching = () => {};
  private readonly backoff: Backoff;

  constructor(
    private readonly accessToken: string,
    private readonly messageHandler: (event: StreamEvent) => void,
    private readonly surroundings: { url?: string; openSocket: typeof openSocket; clock: Clock } = {
      url: settings.WS_ENDPOINT,
      openSocket,
      clock,
    },
  ) {
    this.backoff = new Backoff(surroundings.clock);
  }

  start(): void {
    const { url } = this.surroundings;
    if (this.stopped || !url) return;
    try {
      const sock = this.surroundings.openSocket(url, this.accessToken, {
        onOpen: () => {
          this.setState(StreamConnectionState.Opened);
          this.onOpened();
        },
        onMessage: (text) => this.onMessage(text),
        onError: () => this.setState(StreamConnectionState.Error),
        // A connection that was given up may close when the next one stands already.
        onClose: () => this.sock === sock && this.onClose(),
      });
      this.sock = sock;
      this.watchForSilence();
    } catch {
      // A browser refuses some addresses and tokens, and its error quotes them, so the error is not logged.
      console.error("the event stream cannot be opened");
    }
  }

  stop(): void {
    this.stopped = true;
    this.giveUp();
  }

  private watchForSilence(): void {
    this.stopWatching();
    this.stopWatching = this.surroundings.clock.after(LONGEST_SILENCE, () => this.giveUp());
  }

  /**
   * Counts the connection as closed at once, since a dead one takes long to close. The next one waits for nothing:
   * pauses are there to spare a cloud that closes its streams.
   */
  private giveUp(): void {
    const { sock } = this;
    this.sock = undefined;
    this.stopWatching();
    this.state = StreamConnectionState.Closed;
    this.start();
    sock?.close();
  }

  private onClose(): void {
    this.sock = undefined;
    this.stopWatching();
    this.setState(StreamConnectionState.Closed);
  }

  private setState(state: StreamConnectionState): void {
    if (state === StreamConnectionState.Closed && !this.stopped) {
      const delay = this.backoffEnabled ? this.backoff.nextDuration() : this.backoff.minSeconds;
      this.surroundings.clock.after(delay, () => this.start());
    }
    this.state = state;
  }

  private onMessage(text: string): void {
    if (this.sock) this.watchForSilence();
    const event = this.read(text);
    if (!event) return;
    if (event.type === "ping") this.sock?.send(PONG);
    try {
      this.messageHandler(event);
    } catch (error) {
      console.error(`event "${event.type}" was not handled:`, describeError(error));
    }
  }

  /** A frame that cannot be read is dropped, since the next one may be fine. */
  private read(text: string): StreamEvent | undefined {
    let json: JsonObject | undefined;
    try {
      json = toObject(JSON.parse(text), "event");
      // Only the type is logged, since events reveal what happens in a home.
      if (json.type !== "ping") console.debug("stream event", json.type);
      return toStreamEvent(json);
    } catch (error) {
      console.debug("stream event dropped:", json?.type, describeError(error));
      return undefined;
    }
  }
}
