import { useState } from "react";

import { client } from "@/api/client";
import type { DiscoverItem } from "@/model/values";
import { useLoad } from "@/ui/bound";

/** Loads a home's news page by page. A page that fails can be requested again. */
export function useDiscoverNews(homeId: string) {
  const [loaded, setLoaded] = useState<{ news: DiscoverItem[]; cursor: string }>({ news: [], cursor: "" });
  const load = useLoad(async () => {
    const { news, next_cursor } = await client.GetDiscoverNews(homeId, loaded.cursor);
    setLoaded({ news: loaded.news.concat(news), cursor: next_cursor });
  });
  const hasMore = Boolean(loaded.cursor);
  const loadMore = () => {
    if (!load.isLoading && hasMore) void load.reload();
  };
  return { news: loaded.news, hasMore, loadMore, load };
}
