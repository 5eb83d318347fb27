export { AmazonReviewModal } from "./AmazonReviewModal";
export { showAppReviewRequestIfCan } from "./showAppReviewRequestIfCan";
