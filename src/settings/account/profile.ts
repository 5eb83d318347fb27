import type { Profile } from "@/api/client";
import type { User } from "@/model/home";
import { isOwnedBy } from "@/model/home";
import type { AccountState } from "@/store/rootState";
import { getUserCountry } from "@/store/selectors";

/** Lists the fields that the cloud keeps of the user, in the order in which they are sent. */
export const profileOf = (user: Partial<User> | undefined) => ({
  nickname: user?.nickname ?? "",
  temp_unit: user?.temp_unit ?? "c",
  distance_unit: user?.distance_unit ?? "metric",
  country: getUserCountry({ user }),
});

export const isSameProfile = (one: Profile, other: Profile): boolean =>
  (Object.keys(one) as (keyof Profile)[]).every((field) => one[field] === other[field]);

/** Only hubs in homes that the user owns count. */
export const hasOwnOvra = ({ homes, user }: Pick<AccountState, "homes" | "user">): boolean =>
  homes.some(({ home, dashboard }) => dashboard.devices.length > 0 && isOwnedBy(home, user?.id));
