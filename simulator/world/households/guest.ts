/*
 * Builds a world whose signed-in user is a guest in another person's home. A handful of samples is
 * copied, the one hub is dated and changed, and the home is then assembled around it. The scene
 * and the automation come from another home's samples, so they get this home's id on the way in.
 */
import { airConditioners, automations, devices, remotes, scenes } from "../samples";
import { createHome, createUser, World } from "../world";
import { bringUpToDate } from "./family";

/** The guest lives in somebody else's home, and so may use it but not change its settings. */
export function guest(now = Date.now()): World {
  // Copying these together keeps the air conditioner's hub and own.livingRoom one object, so the
  // two changes below show in both.
  const own = structuredClone({
    livingRoom: devices.Ovra3,
    airConditioner: airConditioners.livingRoomAirConditioner,
    light: remotes.livingRoomLight,
    tv: remotes.livingRoomTv,
    movieNight: scenes.movieNight,
    dark: automations.illumination_under,
  });
  bringUpToDate([own.livingRoom], now);
  own.livingRoom.zeel = { linked: false };
  const mio = createUser("user-mio", { nickname: "Mio", email: "mio@example.com" });
  const daichi = createUser("user-daichi", { nickname: "Daichi", email: "daichi@example.com" });
  const joined_at = new Date(now - 20 * 24 * 3_600_000).toISOString();
  const id = "home-shared-flat";
  // None of this home's controls is a projector, so its action is dropped from the scene.
  // Filtering gives a new list and leaves the copied scene as it was.
  const actions = own.movieNight.actions.filter(({ type }) => type !== "light_projector");
  const home = createHome(id, "Shared flat", daichi, {
    members: [
      { user: daichi, role: "owner", location_state: "at_home", joined_at },
      { user: mio, role: "guest", location_state: "at_home", joined_at },
    ],
    location: { latitude: 34.6937, longitude: 135.5023, radius: 150 },
    devices: [own.livingRoom],
    controls: [
      { type: "appliance", payload: own.airConditioner },
      { type: "appliance", payload: own.light },
      { type: "appliance", payload: own.tv },
      { type: "scene", payload: { ...own.movieNight, home: id, actions } },
    ],
    widgets: [{ type: "ovra", payload: { device: own.livingRoom } }],
    automations: [{ ...own.dark, home: id }],
  });
  return new World("guest", mio, { users: [mio, daichi], homes: [home] });
}
