/*
 * Assembles the gallery: it holds the theme, sets up the providers that the samples rely on, and
 * shows one page of sections at a time. GalleryScreen owns the theme state and passes it down
 * through ThemeProvider. Page reads it back, draws one row of tabs for the theme and one for the
 * pages, and mounts the chosen component below them.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { colorScheme } from "@/platform/colorScheme";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { ActionSheetProvider, TabsHeader } from "@/ui/sheets";
import { type SelectedTheme, type ShownTheme, ThemeProvider, useTheme } from "@/ui/theme";

import { ButtonSections } from "./ButtonSections";
import { CellSections } from "./CellSections";
import { LookSections } from "./LookSections";
import { OverlaySections } from "./OverlaySections";
import { PageSections } from "./PageSections";
import { ValueSections } from "./ValueSections";

/**
 * The keys are the tab captions and their order is the tab order, so a new entry here is enough to
 * add a page.
 */
const pages = {
  Buttons: ButtonSections,
  Cells: CellSections,
  Values: ValueSections,
  Sheets: OverlaySections,
  Pages: PageSections,
  Looks: LookSections,
};
/**
 * Object.keys is typed as plain strings, hence the cast. The position in this list is the number
 * the tabs report: 2 means Values.
 */
const names = Object.keys(pages) as (keyof typeof pages)[];

/** The gallery shows developers the controls of `ui/` in their states. It needs no store. */
export function GalleryScreen() {
  // The initializer runs on the first render only, so the system's scheme is just a starting
  // point. A missing scheme counts as light.
  const [current, setCurrent] = useState<ShownTheme>(() => colorScheme.current() ?? "light");
  const toggleTheme = (selected: SelectedTheme) => setCurrent(selected === "dark" ? "dark" : "light");
  return (
    <SafeAreaProvider>
      <ThemeProvider current={current} selected={current} toggleTheme={toggleTheme}>
        <ActionSheetProvider>
          <NavigationContainer>
            <Page />
          </NavigationContainer>
        </ActionSheetProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

/**
 * Separate from GalleryScreen because its hooks must run below the providers that GalleryScreen
 * renders.
 */
function Page() {
  const { themeColors, currentTheme, toggleTheme } = useTheme();
  const { sizeClasses, window, isDisplayedAsModal } = useSizeClasses();
  const [page, setPage] = useState(0);
  // The capital letter matters, since JSX treats a lower-case tag as a built-in element. Another
  // page means another component type, so React discards the state of the page left behind.
  const Sections = pages[names[page] ?? "Buttons"];
  const column = adaptiveStyle({
    sizeClasses,
    window,
    isDisplayedAsModal,
    baseStyle: { paddingBottom: 48 },
    compactStyle: { paddingHorizontal: 16 },
  });
  return (
    <ScrollView style={{ flex: 1, backgroundColor: themeColors.surface.background }}>
      <View style={column}>
        <TabsHeader
          baseStyle={{ paddingTop: 16 }}
          compactStyle={{}}
          onPress={(index) => toggleTheme(index ? "dark" : "light")}
          selected={currentTheme === "dark" ? 1 : 0}
          tabs={["Light", "Dark"]}
        />
        <TabsHeader
          baseStyle={{ paddingTop: 8 }}
          compactStyle={{}}
          onPress={setPage}
          selected={page}
          tabs={names}
        />
        <Sections />
      </View>
    </ScrollView>
  );
}
