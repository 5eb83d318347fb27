import type { JsonValue } from "@/model/json";

import { asText } from "../../json";
import { Refusal } from "../../server/http";
import { createHome, createUser, newId } from "../../world/world";
import type { Changes } from "./changes";

export const homeChanges: Changes = {
  /** `"pelmoria"` greets the household with the partner utility's screen, `null` ends that. */
  splashScreen: ({ world }, value) => {
    world.splashScreen = asText(value) || undefined;
  },

  /** Somebody else invites the user to a home of that name, and the link is opened on the phone. */
  invitation: ({ world, phones }, name) => {
    const host = createUser(`user-${newId()}`, { nickname: "Sora" });
    const home = createHome(`home-${newId()}`, asText(name), host);
    const token = newId();
    world.users.push(host);
    world.homes.push(home);
    world.invitations.set(token, home);
    const link = `tavelo-ovra://app/1/invites?token=${token}`;
    phones.change({ link });
    return link;
  },

  expireInvitations: ({ world }) => world.invitations.clear(),

  /** A Matter controller of the named maker pairs with every hub that has been opened to one. */
  pairMatterController: ({ world, stream }, maker) => {
    if (world.openToPairing.size === 0)
      throw new Refusal(409, 409_000, "Start the pairing in the application first");
    const name = asText(maker);
    for (const device of world.openToPairing) {
      const fabric = { cfabric: newId(), company_name: name, vendor_name: `${name} Home`, label: "Speaker" };
      device.commissionee_fabrics = [...((device.commissionee_fabrics ?? []) as JsonValue[]), fabric];
      stream.send({ type: "matter.commissionee.fabric.updated", device });
    }
    world.openToPairing.clear();
  },
};
