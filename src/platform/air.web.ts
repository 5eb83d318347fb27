// A browser has no Bluetooth advertisements or Wi-Fi networks, so the simulator stands in for the radio
// between phone and hubs.

interface Message {
  /** An answer carries the number of its question. A message that a hub sends by itself has none. */
  question?: number;
  value?: unknown;
  error?: string;
}

const waiting = new Map<number, (answer: Message) => void>();
const listeners = new Set<(message: never) => void>();
let questions = 0;
let opening: Promise<WebSocket> | undefined;

function receive(message: Message) {
  if (message.question === undefined) return listeners.forEach((listener) => listener(message as never));
  waiting.get(message.question)?.(message);
  waiting.delete(message.question);
}

function open(): Promise<WebSocket> {
  return new Promise((resolve, reject) => {
    const socket = new WebSocket(`${location.origin.replace(/^http/, "ws")}/hub/air`);
    socket.onopen = () => resolve(socket);
    socket.onmessage = ({ data }) => receive(JSON.parse(String(data)) as Message);
    socket.onclose = () => {
      opening = undefined;
      const error = "the simulator does not answer";
      reject(new Error(error));
      for (const question of waiting.keys()) receive({ question, error });
    };
  });
}

export async function askAir<Answer = void>(type: string, members: object = {}): Promise<Answer> {
  const socket = await (opening ??= open());
  const question = (questions += 1);
  const { value, error } = await new Promise<Message>((resolve) => {
    waiting.set(question, resolve);
    socket.send(JSON.stringify({ ...members, type, question }));
  });
  if (error) throw new Error(error);
  return value as Answer;
}

export const onAir = <Heard>(listener: (message: Heard) => void): void => void listeners.add(listener);
