import { IconName } from "@/model/iconNames";
import { useZeel } from "@/store/selectors";
import { Icon } from "@/ui/icons";
import { CommonColors, useTaveloGreen } from "@/ui/theme";

/** Savings carry the partner retailer's mark once a hub is linked with it, and the maker's mark otherwise. */
export function BrandIcon({ size }: { size: number }) {
  const green = useTaveloGreen();
  return useZeel().linked ? (
    <Icon color={CommonColors.voltiq} name={IconName.Voltiq} size={size} />
  ) : (
    <Icon color={green} name={IconName.TaveloGreen} size={size} />
  );
}
