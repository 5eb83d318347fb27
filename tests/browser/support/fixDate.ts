import { shiftDate } from "./clock";

// The simulator's weather, energy and prices follow the calendar, so every file of journeys begins at the same moment.
// JOURNEYS_AT=2027-01-01T00:00+09:00 tries another one.
shiftDate(Date.parse(process.env.JOURNEYS_AT ?? "2026-03-14T12:30+09:00") - Date.now());
