import { describeError } from "@/api/errors";
import { crashReporter } from "@/platform/crashReporter";
import { review } from "@/platform/review";

async function request(): Promise<void> {
  try {
    if (!(await review.isAvailable())) return;
    await review.request();
    console.log("asked for a review in the store");
  } catch (error) {
    console.log("the store's review request failed:", describeError(error));
    crashReporter.captureException(error);
  }
}

/** The system shows its own review dialog, if it has one, and it alone decides whether the user sees it. */
export const showAppReviewRequestIfCan = (): void => void request();
