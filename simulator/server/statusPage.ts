import type { Reply } from "../cloud/cloud";
import { Refusal } from "./http";

/** The public status page reports that all is well. A fault from the panel can make it report trouble. */
export function statusSummary(path: string): Reply {
  if (path !== "/status-page/api/v2/summary.json") throw new Refusal(404, 404_000, "Not found");
  return {
    status: 200,
    value: {
      page: { name: "Tavelo" },
      components: [
        { name: "tavelo-ovra-tokyo", status: "operational" },
        { name: "help centre", status: "operational" },
      ],
    },
  };
}
