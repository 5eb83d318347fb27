interface Named {
  id: string;
  nickname: string;
}

/** A shortcut needs only this much of an air conditioner's settings. */
export interface AirConSettings {
  button?: string;
  toJson(): object;
}

interface Labelled {
  name: string;
  label: string;
}

/** These calls offer what the user just did to the iPhone's voice assistant. Elsewhere they do nothing. */
export interface VoiceShortcuts {
  donateScene(scene: object): Promise<void>;
  donateTV(appliance: object, button: object): Promise<void>;
  donateLight(appliance: object, button: object): Promise<void>;
  donateLightProjector(appliance: object, button: object): Promise<void>;
  donateAC(appliance: object, settings: AirConSettings, labels: unknown): Promise<void>;
  donateIR(appliance: object, signal: object): Promise<void>;
  donateZarovuRoru(appliance: object, control: object, devices: object[]): Promise<void>;
  donateSesameBot(appliance: object): Promise<void>;
  donateSesame5(appliance: object, command: Labelled): Promise<void>;
  donateQrioLock(appliance: object, command: Labelled): Promise<void>;
  deleteScene(scene: object): Promise<void>;
  deleteAppliance(appliance: Named & { type: string }): Promise<void>;
  deleteSignal(signal: object): Promise<void>;
}
