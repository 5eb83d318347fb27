/** A hub's readings, in its record and in the event stream, are kept under these names. */
export const SENSOR_METRICS = { temperature: "te", humidity: "hu", illumination: "il" } as const;

/** The readings of these sensors are shown, and each of them can fire a trigger at a threshold. */
export type Sensor = keyof typeof SENSOR_METRICS;
