import { createHome, createUser, World } from "../world";

/** Signed up a minute ago: one home, no hub. */
export function newcomer(): World {
  const sora = createUser("user-sora", { nickname: "Sora", email: "sora@example.com" });
  return new World("newcomer", sora, { homes: [createHome("home-sora", "Home", sora)] });
}
