interface Phone {
  records: readonly object[];
  onRecord: (listener: (entry: object) => void) => void;
  set: (facility: never, value: never) => void;
  send: (what: never, value: never) => void;
}

type Order = { type: "set"; facility: never; value: never } | { type: "send"; what: never; value: never };

/** Any other server answers this address with an HTML page, or not at all. */
async function isServedByPanel(): Promise<boolean> {
  try {
    const reply = await fetch("/panel/api/phone");
    return reply.ok && Boolean(reply.headers.get("content-type")?.includes("json"));
  } catch {
    return false;
  }
}

async function connect({ records, onRecord, set, send }: Phone): Promise<void> {
  if (!(await isServedByPanel())) return;
  const socket = new WebSocket(`${location.origin.replace(/^http/, "ws")}/panel/phone`);
  const report = (entry: object) => {
    if (socket.readyState === WebSocket.OPEN) socket.send(JSON.stringify({ type: "record", ...entry }));
  };
  socket.onopen = () => {
    records.forEach(report);
    onRecord(report);
  };
  socket.onmessage = ({ data }) => {
    const order = JSON.parse(String(data)) as Order;
    if (order.type === "set") set(order.facility, order.value);
    else send(order.what, order.value);
  };
}

/** Connects the phone's stand-ins to the simulator's panel once the first frame is painted. */
export function connectPanel(phone: Phone): void {
  globalThis.requestAnimationFrame?.(() => setTimeout(() => void connect(phone), 0));
}
