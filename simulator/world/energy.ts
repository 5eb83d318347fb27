import { appliancesOf, type Home } from "./world";

// A home's energy at any moment is worked out from a seed, so the same question always gets the same answer.
// Everything is reckoned in Japan time, whatever this machine's time zone.

export const HOUR = 3600;
export const DAY = 24 * HOUR;
const JAPAN = 9 * HOUR;
/** Energy is summed up in steps of this length. */
const STEP = HOUR / 2;

/** The values are kW at one moment; battery and car are positive while charging, the grid while buying. */
export interface Power {
  home: number;
  solar: number;
  fuelCell: number;
  battery: number;
  car: number;
  grid: number;
}

export interface Equipment {
  seed: string;
  solar: boolean;
  battery: boolean;
  car: boolean;
  fuelCell: boolean;
}

const japaneseHour = (time: number) => ((((time + JAPAN) % DAY) + DAY) % DAY) / HOUR;
export const startOfDay = (time: number) => Math.floor((time + JAPAN) / DAY) * DAY - JAPAN;

/** The date is that in Japan, and the month counts from 0. */
export function calendar(time: number) {
  const date = new Date((time + JAPAN) * 1000);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth(),
    day: date.getUTCDate(),
    weekday: date.getUTCDay(),
  };
}

export const startOfMonth = (year: number, month: number) => Date.UTC(year, month, 1) / 1000 - JAPAN;

/** The data begins a year before the current month. */
export function availableFrom(now: number): number {
  const { year, month } = calendar(now);
  return startOfMonth(year - 1, month);
}

/** The number lies between 0 and 1, and depends only on its key. */
function chance(key: string): number {
  let hash = 0x811c9dc5;
  for (let index = 0; index < key.length; index += 1) {
    hash = Math.imul(hash ^ key.charCodeAt(index), 0x01000193);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32;
}

/** The number glides between 0 and 1, reaching a new random value at every whole step. */
function drift(key: string, step: number): number {
  const whole = Math.floor(step);
  const share = (1 - Math.cos((step - whole) * Math.PI)) / 2;
  return chance(`${key} ${whole}`) * (1 - share) + chance(`${key} ${whole + 1}`) * share;
}

/** Gives 0 in the coldest time of the year (late January) and 1 in the hottest. */
const summer = (time: number) => (1 - Math.cos(((time / DAY - 25) / 365.25) * 2 * Math.PI)) / 2;

const bump = (hour: number, centre: number, width: number) => {
  const distance = Math.min(Math.abs(hour - centre), 24 - Math.abs(hour - centre));
  return Math.exp(-((distance / width) ** 2));
};

interface Weather {
  cloud_cover: number;
  condition_code: string;
  temp: number;
}

export function weatherAt(time: number): Weather {
  const day = startOfDay(time);
  const mood = chance(`sky ${day}`);
  const passing = (drift("cloud", time / (2 * HOUR)) - 0.5) * 0.3;
  const cloud_cover = Math.min(1, Math.max(0, mood * 1.15 - 0.1 + passing));
  const average = 5 + 22 * summer(time) + (chance(`warmth ${day}`) - 0.5) * 6;
  const swing = 4 * (1 - cloud_cover / 2) * Math.cos(((japaneseHour(time) - 14) / 24) * 2 * Math.PI);
  const temp = Math.round((average + swing) * 10) / 10;
  return {
    cloud_cover: Math.round(cloud_cover * 100) / 100,
    condition_code: conditionOf(cloud_cover, temp),
    temp,
  };
}

function conditionOf(cloudCover: number, temp: number) {
  if (cloudCover > 0.93) return temp < 1.5 ? "Snow" : "Rain";
  if (cloudCover > 0.8) return "Cloudy";
  if (cloudCover > 0.5) return "MostlyCloudy";
  return cloudCover > 0.2 ? "PartlyCloudy" : "Clear";
}

function solarAt(time: number): number {
  const daylight = 9.7 + 4.9 * summer(time + 30 * DAY);
  const fromNoon = Math.abs(japaneseHour(time) - 11.8) / (daylight / 2);
  if (fromNoon >= 1) return 0;
  const height = Math.cos((fromNoon * Math.PI) / 2) ** 1.3;
  return 4.6 * height * (0.72 + 0.28 * summer(time)) * (1 - 0.82 * weatherAt(time).cloud_cover);
}

function homeAt(time: number, seed: string): number {
  const hour = japaneseHour(time);
  const { weekday } = calendar(time);
  const weekend = weekday === 0 || weekday === 6;
  const { temp } = weatherAt(time);
  const awake =
    0.15 + bump(hour, 7, 1.5) + 1.3 * bump(hour, 19.5, 2.6) + (weekend ? 0.6 : 0.2) * bump(hour, 13, 3);
  const climate = Math.max(0, 17 - temp) * 0.075 + Math.max(0, temp - 25) * 0.11;
  const cooking = 0.7 * bump(hour, 18.6, 0.7) + 0.3 * bump(hour, 6.8, 0.5);
  const restless = 0.75 + 0.5 * drift(seed, time / 1500);
  return (0.22 + 0.35 * awake + climate * (0.35 + 0.5 * awake) + cooking) * restless;
}

const sourcesAt = (time: number, has: Equipment) => {
  const home = homeAt(time, has.seed);
  const hour = japaneseHour(time);
  const solar = has.solar ? solarAt(time) : 0;
  const fuelCell = has.fuelCell && hour >= 6 && hour < 23 ? Math.min(0.5, home * 0.4) : 0;
  return { home, solar, fuelCell };
};

export function powerAt(time: number, has: Equipment): Power {
  const { home, solar, fuelCell } = sourcesAt(time, has);
  const hour = japaneseHour(time);
  const drivesToday = chance(`${has.seed} drive ${startOfDay(time)}`) < 0.6;
  const battery = has.battery ? batteryAt(time, has) : 0;
  const lacking = home + battery - solar - fuelCell;
  const car = has.car ? carAt(hour, drivesToday, lacking) : 0;
  return { home, solar, fuelCell, battery, car, grid: lacking + car };
}

/** The car is charged in the night before a drive, and helps out in the evening. */
function carAt(hour: number, drivesToday: boolean, lacking: number): number {
  if (hour >= 1 && hour < 4) return drivesToday ? 2.4 : 0;
  return hour >= 17 && hour < 23 && lacking > 0 ? -lacking * 0.4 : 0;
}

/**
 * Gives what a meter shows at this very second. It flickers around the recorded power, and the grid makes up
 * for that.
 */
export function livePowerAt(time: number, has: Equipment): Power {
  const power = powerAt(time, has);
  const flicker = (flow: "home" | "solar") => power[flow] * 0.08 * (chance(`${flow} ${time}`) - 0.5);
  const [home, solar] = [flicker("home"), flicker("solar")];
  return { ...power, home: power.home + home, solar: power.solar + solar, grid: power.grid + home - solar };
}

/** The sun's surplus goes into the battery until the afternoon; what came in goes out again in the evening. */
function batteryAt(time: number, has: Equipment): number {
  const wish = batteryWish(time, has);
  return wish < 0 ? wish * eveningShare(startOfDay(time), has) : wish;
}

function batteryWish(time: number, has: Equipment): number {
  const { home, solar, fuelCell } = sourcesAt(time, has);
  const surplus = solar + fuelCell - home;
  const hour = japaneseHour(time);
  // Without panels it is filled at night, when power is cheap.
  if (!has.solar && hour >= 1 && hour < 5) return 0.9;
  if (hour < 15) return surplus > 0.1 ? Math.min(surplus * 0.8, 2.5) : 0;
  return hour >= 16 && surplus < 0 ? Math.max(surplus * 0.85, -2) : 0;
}

const EFFICIENCY = 0.92;
const shares = new Map<string, number>();

function eveningShare(day: number, has: Equipment): number {
  const key = `${has.seed} ${has.solar} ${has.fuelCell} ${day}`;
  let share = shares.get(key);
  if (share === undefined) {
    const wishes = Array.from({ length: 48 }, (_, index) => batteryWish(day + (index + 0.5) * STEP, has));
    const sum = (list: number[]) => list.reduce((total, wish) => total + Math.abs(wish), 0);
    const [stored, wanted] = [sum(wishes.filter((wish) => wish > 0)), sum(wishes.filter((wish) => wish < 0))];
    share = wanted === 0 ? 0 : Math.min(1, (stored * EFFICIENCY) / wanted);
    if (shares.size > 5000) shares.clear();
    shares.set(key, share);
  }
  return share;
}

/** The values are kWh between two moments, sampled every half hour. */
export interface Energy {
  home_consumed: number;
  from_grid: number;
  to_grid: number;
  from_solar_power: number;
  from_fuel_cell: number;
  to_storage_battery: number;
  from_storage_battery: number;
  to_evcd: number;
  from_evcd: number;
}

const days = new Map<string, Energy>();

export function energyBetween(from: number, to: number, equipment: Equipment): Energy {
  const total: Energy = {
    home_consumed: 0,
    from_grid: 0,
    to_grid: 0,
    from_solar_power: 0,
    from_fuel_cell: 0,
    to_storage_battery: 0,
    from_storage_battery: 0,
    to_evcd: 0,
    from_evcd: 0,
  };
  for (let time = from; time < to; time += STEP) {
    const hours = Math.min(STEP, to - time) / HOUR;
    const { home, solar, fuelCell, battery, car, grid } = powerAt(time + STEP / 2, equipment);
    total.home_consumed += home * hours;
    total.from_solar_power += solar * hours;
    total.from_fuel_cell += fuelCell * hours;
    total[grid > 0 ? "from_grid" : "to_grid"] += Math.abs(grid) * hours;
    total[battery > 0 ? "to_storage_battery" : "from_storage_battery"] += Math.abs(battery) * hours;
    total[car > 0 ? "to_evcd" : "from_evcd"] += Math.abs(car) * hours;
  }
  return total;
}

/** Whole days are cached, since months and years are added up from them. */
export function energyOfDay(day: number, equipment: Equipment): Energy {
  const key = `${day} ${JSON.stringify(equipment)}`;
  let energy = days.get(key);
  if (!energy) {
    energy = energyBetween(day, day + DAY, equipment);
    if (days.size > 5000) days.clear();
    days.set(key, energy);
  }
  return energy;
}

/** Tells what a hub measures, or what the whole home has when no hub is named. */
export function equipmentOf(home: Home, deviceId?: string): Equipment {
  const types = new Set(
    appliancesOf(home)
      .filter(({ device }) => deviceId === undefined || device.id === deviceId)
      .map(({ type }) => type),
  );
  return {
    seed: home.id,
    solar: types.has("EL_SOLAR_POWER"),
    battery: types.has("EL_STORAGE_BATTERY"),
    car: types.has("EL_EVCD"),
    fuelCell: types.has("EL_FUEL_CELL"),
  };
}

/** Each of a day's 48 half hours has a price in yen per kWh: dear in the evening, cheap while the sun shines. */
export function pricesOf(day: number): number[] {
  const tension = 10 + 5 * Math.abs(summer(day) - 0.45) * 2 + 3 * chance(`price ${day}`);
  return Array.from({ length: 48 }, (_, index) => {
    const hour = index / 2;
    const sun = solarAt(day + index * STEP) * 1.3;
    const demand = 4 * bump(hour, 8, 1.8) + 8 * bump(hour, 18.5, 2.5);
    const price = tension + demand - sun + chance(`price ${day} ${index}`);
    return Math.round(Math.max(0.01, price) * 100) / 100;
  });
}
