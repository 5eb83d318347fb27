import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { Balloon, type BalloonProps } from "@/ui/sheets/Balloon";

interface TooltipProps extends Omit<BalloonProps, "onPress"> {
  id: string;
}

/** The tooltip shows until it is tapped. After that no tooltip with this id shows again on any screen. */
export function Tooltip({ id, ...props }: TooltipProps) {
  const dispatch = useAppDispatch();
  const isViewed = useAppSelector((state) => state.account.itemViewed?.[id]);
  return isViewed ? null : <Balloon {...props} onPress={() => void dispatch(updateItemViewed(id))} />;
}
