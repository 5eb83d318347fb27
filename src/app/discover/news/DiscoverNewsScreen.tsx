import { FlatList } from "react-native";

import { useAppSelector } from "@/store/hooks";
import { column, ErrorBoundary, Screen, Spinner } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { NewsColumnView, NewsRowView } from "./newsItems";
import { useDiscoverNews } from "./useDiscoverNews";

export function DiscoverNewsScreen() {
  const homeId = useAppSelector(({ account }) => account.home?.id ?? "");
  return (
    <Screen scroll={false}>
      {/* The key makes the list start empty when the home changes. */}
      <NewsList key={homeId} homeId={homeId} />
    </Screen>
  );
}

function NewsList({ homeId }: { homeId: string }) {
  const { themeColors } = useTheme();
  const { news, isLoading, hasMore, loadMore } = useDiscoverNews(homeId);
  if (isLoading && news.length === 0) return <Spinner />;
  return (
    <FlatList
      ListFooterComponent={isLoading && hasMore ? <Spinner /> : null}
      contentContainerStyle={[column, { paddingVertical: 32 }]}
      data={news}
      keyExtractor={(_, index) => String(index)}
      onEndReached={loadMore}
      onEndReachedThreshold={1}
      renderItem={({ item, index }) => {
        const NewsItemView = index % 5 === 0 ? NewsColumnView : NewsRowView;
        return (
          <ErrorBoundary fallback={null} name="Discover news item">
            <NewsItemView index={index} news={item} themeColors={themeColors} />
          </ErrorBoundary>
        );
      }}
    />
  );
}
