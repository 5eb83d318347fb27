import { lazy, Suspense } from "react";

import { logEvent, popUpCloseEvent } from "@/api/analytics";
import { readNews } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

import { useLoading } from "./useLoading";

const NewsModal = lazy(async () => ({ default: (await import("@/app/shared/news")).NewsModal }));

/** Unread news stand over the home until they are closed. */
export function HomeNews() {
  const dispatch = useAppDispatch();
  const news = useAppSelector(({ account }) => account.news);
  const { overlay, during } = useLoading();
  const close = (version: string) =>
    during(async () => {
      await dispatch(readNews());
      await logEvent(popUpCloseEvent(version));
    });
  return (
    <>
      {overlay}
      {news && news.length > 0 && (
        <Suspense fallback={null}>
          <NewsModal news={news} onNewsClosed={(version) => void close(version)} />
        </Suspense>
      )}
    </>
  );
}
