import { createHome, createUser, World } from "../world";

/** The newcomer has just signed up and has one home without a hub. */
export function newcomer(): World {
  const sora = createUser("user-sora", { nickname: "Sora", email: "sora@example.com" });
  return new World("newcomer", sora, { homes: [createHome("home-sora", "Home", sora)] });
}
