// This file puts the simulator's hubs behind the Bluetooth library's native module.
import { emit, playNativeModule } from "./play";

interface Advertisement {
  id: string;
  name: string;
  services: string[];
  makerData: string;
  record: string;
}

interface Characteristic {
  service: string;
  characteristic: string;
  properties: string[];
}

const long = (uuid: string) => `0000${uuid}-0000-1000-8000-00805f9b34fb`;
const short = (uuid: string) => uuid.slice(4, 8);

export async function playHubRadio() {
  const socket = new WebSocket(`${machine.url.replace(/^http/, "ws")}/hub/air`);
  const waiting = new Map<number, (answer: { value: never; error?: string }) => void>();
  let monitor = "";
  let questions = 0;
  await new Promise((resolve) => (socket.onopen = resolve));

  socket.onmessage = ({ data }) => {
    const message = JSON.parse(String(data));
    if (message.type === "value") emit("BlePlx", "ReadEvent", [null, { value: message.bytes }, monitor]);
    else if (message.type === "disconnected")
      emit("BlePlx", "DisconnectionEvent", [null, { id: message.id }]);
    else {
      waiting.get(message.question)?.(message);
      waiting.delete(message.question);
    }
  };

  const ask = <Answer>(type: string, members: object) =>
    new Promise<Answer>((resolve, reject) => {
      questions += 1;
      waiting.set(questions, ({ value, error }) => (error ? reject(new Error(error)) : resolve(value)));
      socket.send(JSON.stringify({ ...members, type, question: questions }));
    });
  const characteristics = (id: string) => ask<Characteristic[]>("characteristics", { id });

  playNativeModule("BlePlx", {
    async startDeviceScan(uuids: string[] | null) {
      for (const hub of await ask<Advertisement[]>("listen", { services: (uuids ?? []).map(short) })) {
        const advertised = {
          serviceUUIDs: hub.services.map(long),
          manufacturerData: hub.makerData,
          rawScanRecord: hub.record,
        };
        emit("BlePlx", "ScanEvent", [null, { id: hub.id, localName: hub.name, ...advertised }]);
      }
    },
    isDeviceConnected: async () => false,
    connectToDevice: (id: string) => ask("connect", { id }).then(() => ({ id })),
    cancelDeviceConnection: (id: string) => ask("disconnect", { id }).then(() => ({ id })),
    requestMTUForDevice: async (id: string, mtu: number) => ({ id, mtu }),
    discoverAllServicesAndCharacteristicsForDevice: async (id: string) => ({ id }),
    servicesForDevice: async (id: string) =>
      [...new Set((await characteristics(id)).map(({ service }) => long(service)))].map((uuid) => ({ uuid })),
    characteristicsForDevice: async (id: string, serviceUUID: string) =>
      (await characteristics(id))
        .filter(({ service }) => long(service) === serviceUUID)
        .map(({ characteristic, properties }) => ({
          uuid: long(characteristic),
          serviceUUID,
          isReadable: properties.includes("Read"),
          isNotifiable: properties.includes("Notify"),
          isWritableWithResponse: properties.includes("Write"),
        })),
    // The module's promise stays pending for as long as notifications come.
    async monitorCharacteristicForDevice(id: string, _service: string, uuid: string, transaction: string) {
      monitor = transaction;
      await ask("notify", { id, characteristic: short(uuid) });
      await new Promise(() => {});
    },
    writeCharacteristicForDevice: (id: string, _service: string, uuid: string, bytes: string) =>
      ask("write", { id, characteristic: short(uuid), bytes }).then(() => ({})),
  });
  return {
    /** The hubs still owe an answer. */
    isAsked: () => waiting.size > 0,
    stop: () => socket.close(),
  };
}
