import { logEvent, popUpCloseEvent } from "@/api/analytics";
import { readNews } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound/useRequest";
import { lazyView } from "@/ui/stack/lazyStack";

const NewsModal = lazyView(async () => (await import("../news/NewsModal")).NewsModal);

/** Unread news covers the home until the user closes it. */
export function HomeNews() {
  const dispatch = useAppDispatch();
  const news = useAppSelector(({ account }) => account.news);
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const close = (version: string) =>
    void run({ write: () => dispatch(readNews()), refresh: () => logEvent(popUpCloseEvent(version)) });
  return news && news.length > 0 ? <NewsModal news={news} onNewsClosed={close} /> : null;
}
