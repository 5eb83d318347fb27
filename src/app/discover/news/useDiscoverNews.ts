import { useEffect, useState } from "react";

import { client } from "@/api/client";
import type { DiscoverItem } from "@/model/values";
import { showAPIAlert } from "@/store/actions/serverStatus";

/** The news of one home, page by page. A page that fails can be asked for again. */
export function useDiscoverNews(homeId: string) {
  const [loaded, setLoaded] = useState<{ news: DiscoverItem[]; cursor: string }>({ news: [], cursor: "" });
  const [request, setRequest] = useState({ cursor: "" });
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    let isOpen = true;
    const load = async () => {
      try {
        const { news, next_cursor } = await client.GetDiscoverNews(homeId, request.cursor);
        if (isOpen) setLoaded((before) => ({ news: before.news.concat(news), cursor: next_cursor }));
      } catch (error) {
        if (isOpen) showAPIAlert(error);
      }
      if (isOpen) setIsLoading(false);
    };
    void load();
    return () => {
      isOpen = false;
    };
  }, [homeId, request]);

  const hasMore = Boolean(loaded.cursor);
  const loadMore = () => {
    if (isLoading || !hasMore) return;
    setIsLoading(true);
    setRequest({ cursor: loaded.cursor });
  };
  return { news: loaded.news, isLoading, hasMore, loadMore };
}
