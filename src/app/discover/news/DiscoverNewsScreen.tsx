import type { ComponentProps } from "react";
import { FlatList, View } from "react-native";

import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { OutlinedButton } from "@/ui/buttons";
import { ErrorBoundary, NotLoaded, Screen, Spinner, useListStyles } from "@/ui/screen";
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
  const { news, hasMore, loadMore, load } = useDiscoverNews(homeId);
  const listStyles = useListStyles(32);
  if (news.length === 0) return <NotLoaded {...load} />;
  return (
    <FlatList
      {...listStyles}
      ListFooterComponent={hasMore ? <MoreNews {...load} /> : null}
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

/** The list asks for more whenever its height changes at its end, so this keeps its height. */
const MoreNews = ({ isLoading, hasFailed, reload }: ComponentProps<typeof NotLoaded>) => (
  <View style={{ height: 96, justifyContent: "center" }}>
    {isLoading && <Spinner />}
    {hasFailed && <OutlinedButton label={i18n.t("Reload")} onPress={() => void reload()} />}
  </View>
);
