import { isUnanswered } from "@/store/actions/failures";

/** Awaits a linking. If its answer was lost, `isLinked` asks the cloud before the failure is told. */
export async function unlessLinked(
  linking: Promise<unknown>,
  isLinked: () => Promise<boolean>,
): Promise<void> {
  try {
    await linking;
  } catch (failure) {
    if (!isUnanswered(failure) || !(await isLinked().catch(() => false))) throw failure;
  }
}
