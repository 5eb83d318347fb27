import { useSizeClasses } from "@/ui/layout";
import { column } from "@/ui/screen";

/** A map is as wide as the content of a `Screen`. It is square on phones and half as high on tablets. */
export function useMapSize(): { width: number; height: number } {
  const { window, isTablet } = useSizeClasses();
  const width = Math.min(window.width, column.maxWidth) - 2 * column.paddingHorizontal;
  return { width, height: isTablet ? width / 2 : width };
}
