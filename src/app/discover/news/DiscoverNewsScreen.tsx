import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";

import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { CloseButton, HeaderTitle } from "@/ui/header";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

import { NewsColumnView, NewsRowView } from "./newsItems";
import { useDiscoverNews } from "./useDiscoverNews";

export function DiscoverNewsScreen() {
  const navigation = useNavigation();
  const { background } = useTheme().themeColors.surface;
  const homeId = useAppSelector(({ account }) => account.home?.id ?? "");

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderTitle title={i18n.t("Latest news")} />,
      headerLeft: () => <CloseButton onPress={() => navigation.goBack()} />,
    });
  }, [navigation]);

  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      <FocusAwareStatusBar />
      {/* Another home starts with an empty list. */}
      <NewsList key={homeId} homeId={homeId} />
    </View>
  );
}

function NewsList({ homeId }: { homeId: string }) {
  const { themeColors } = useTheme();
  const { news, isLoading, hasMore, loadMore } = useDiscoverNews(homeId);
  if (isLoading && news.length === 0) return <Loading style={{ flex: 1 }} />;
  return (
    <FlatList
      ListFooterComponent={isLoading && hasMore ? <Loading style={{ height: 216 }} /> : null}
      contentContainerStyle={styles.list}
      data={news}
      keyExtractor={(_, index) => String(index)}
      onEndReached={loadMore}
      onEndReachedThreshold={1}
      renderItem={({ item, index }) => {
        const NewsItemView = index % 5 === 0 ? NewsColumnView : NewsRowView;
        return (
          <ErrorBoundary name="Discover news item">
            <NewsItemView index={index} news={item} themeColors={themeColors} />
          </ErrorBoundary>
        );
      }}
    />
  );
}

const Loading = ({ style }: { style: { flex: number } | { height: number } }) => (
  <ActivityIndicator aria-label={i18n.t("Loading")} style={style} />
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 32 },
});
